/*
 * Stands in for an empty list of job sites, with different words for a search that found nothing
 * and for a list that has none yet. Only the second case offers a button for adding one. The
 * permission check and the navigation live in a hook that is also exported, so a screen's header
 * can offer the same action under the same condition. The schedule passes through both, to the
 * policy and to the new form.
 */
import { StyleSheet, View } from 'react-native';
import type { Schedule } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { Routes } from '#/navigation/api/Routes';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridLayout } from '#/ui/theme/GridLayout';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Body, Footnote, Headline } = Nork__UI_Text;

/** Opens the form for a new job site, unless the person may not add one. */
function useAddJobSite(schedule?: Schedule): (() => void) | undefined {
  // The hook returns a checking function, which is called at once; without a schedule the
  // permission is asked for with an undefined id.
  const mayAdd = PolicyHooks.useNorkGeneralPolicy()('Schedule_Manage_JobSites', schedule?.id);
  // Undefined, rather than a function that does nothing, lets callers leave out the button
  // altogether.
  if (!mayAdd) return undefined;
  return () => navigate(Routes.newJobSiteScreen, { schedule });
}

function AddButton({ text, onPress }: { text: string; onPress: () => void }) {
  // The colour comes from a hook and is known only during render, so it is laid over the static
  // button style below.
  const { indigo } = Theme.useColors();
  return (
    <Nork__UI_Button.RectButton
      onPress={onPress}
      containerStyle={styles.buttonShape}
      style={[styles.button, { backgroundColor: indigo }]}
    >
      <View style={styles.plus}>
        <Nork__UI_Icon.PlusIcon width={24} height={24} fill="none" stroke="white" />
      </View>
      <Headline color="white">{text}</Headline>
    </Nork__UI_Button.RectButton>
  );
}

type Props = {
  searchKeyword?: string;
  /** Of which the job sites are listed, and to which a new one will belong. */
  schedule?: Schedule;
};

/** In place of a list without job sites. */
function JobSitesEmpty({ searchKeyword = '', schedule }: Props) {
  // Called before the early return, so that the hooks run in the same order whether or not there
  // is a keyword.
  const add = useAddJobSite(schedule);
  if (searchKeyword !== '') {
    return (
      <GridLayout.Row style={styles.noMatch}>
        <Body style={NorkStyles.flex}>{t('new_job_site_screen.no_search_results')}</Body>
      </GridLayout.Row>
    );
  }
  // Without permission add is undefined, and the texts stand without a button.
  return (
    <View style={styles.container}>
      <Headline style={NorkStyles.textCenter}>{t('new_job_site_screen.empty')}</Headline>
      <Footnote color="secondaryLabel" style={styles.description}>
        {t('new_job_site_screen.description')}
      </Footnote>
      {add && <AddButton text={t('new_job_site_screen.add_button')} onPress={add} />}
    </View>
  );
}

/**
 * Declared after the components that use it, which works because they read it only when they
 * render, once the module has been evaluated.
 */
const styles = StyleSheet.create({
  noMatch: { marginTop: 24 },
  container: { flexGrow: 1, ...NorkStyles.center, paddingHorizontal: 40, paddingVertical: Spacing.s6 },
  description: { ...NorkStyles.textCenter, marginTop: 16 },
  buttonShape: { marginTop: 32, borderRadius: 22 },
  button: {
    flexDirection: 'row',
    justifyContent: 'flex-start',
    height: 44,
    minWidth: 168,
    paddingLeft: Spacing.s3,
    paddingRight: Spacing.s4,
  },
  plus: { marginRight: Spacing.s2, opacity: 0.6 },
});

export const Nork__JobSitesScreen_Empty = Object.assign(JobSitesEmpty, { useAddJobSite, AddButton });
