/*
 * Lists the company's job sites with a search bar above them, and puts a plus button in the header
 * when useAddJobSite gives a callback. Typed text passes through useKeyword, is trimmed, and
 * becomes the filter of the query. The query's items then feed the list, while the untrimmed text
 * goes to the empty state.
 */
import { StyleSheet, View } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { FullJobSitesNorkQuery } from '#/features/company/JobSiteOperations';
import { Nork__JobSitesScreen_Item } from '#/features/company/job_sites/Nork__JobSitesScreen_Item';
import { Nork__JobSitesScreen_Empty } from '#/form/pickers/Nork__JobSitesScreen_Empty';
import { useKeyword } from '#/form/pickers/useKeyword';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { SearchBar } from '#/ui/controls/SearchBar';
import { List } from '#/ui/lists/List';
import { AnimatedProgressBinding } from '#/ui/status/AnimatedProgressBinding';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

const { Title2, Caption1 } = Nork__UI_Text;

export function Nork__JobSitesScreen() {
  const add = Nork__JobSitesScreen_Empty.useAddJobSite();
  // Without a callback the header gets an empty options object, so no button is drawn.
  useHeader(add ? { right: <Nork__UI_Button.PlusButton onPress={add} /> } : {});
  const [typed, search] = useKeyword();
  const keyword = typed?.trim();
  // Blank input leaves the filter out altogether: two spaces trim to an empty string, which is
  // falsy, so the variables are {}. Typing ' 12 harbour ' asks for '12 harbour'.
  const query = FullJobSitesNorkQuery.use(keyword ? { filter: { keyword } } : {});
  return (
    <>
      {/* Over job sites, the list has a bar of its own. */}
      <AnimatedProgressBinding.NorkProgressBar loading={query.initialLoading && query.items.length === 0} />
      <View style={styles.top}>
        <Title2 accessibilityRole="header">{SharedUtils.StringEx.toTitleCase(t('job_site_plural'))}</Title2>
        <SearchBar onChangeText={search} autoFocus={false} />
      </View>
      <List
        query={query}
        items={query.items}
        renderItem={(jobSite) => <Nork__JobSitesScreen_Item jobSite={jobSite} />}
        header={
          <Caption1 color="secondaryLabel" style={styles.description}>
            {t('new_job_site_screen.description')}
          </Caption1>
        }
        empty={<Nork__JobSitesScreen_Empty searchKeyword={typed} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  top: {
    gap: Spacing.s4,
    marginTop: Spacing.s6,
    marginBottom: Spacing.s4,
    marginHorizontal: GridMetrics.marginSize,
  },
  description: { marginHorizontal: GridMetrics.marginSize, marginBottom: Spacing.s6 },
});
