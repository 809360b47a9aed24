/*
 * Shows a notice about sample data until the user confirms it. Three sources decide together: the
 * workspace's settings, the user's policy and a flag in the store's session state. The button
 * deletes nothing; it dispatches the acknowledgement, and the notice goes once the selector reads
 * the flag as set.
 */
import { StyleSheet, View } from 'react-native';
import { AppAction } from '#/core/store/AppAction';
import type { AppStoreState } from '#/core/store/AppReducer';
import { AppStore } from '#/core/store/AppStore';
import { t } from '#/i18n/I18n';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

const { Headline, Footnote } = Nork__UI_Text;

/**
 * Kept outside the component, so the store is given the same selector on each render.
 */
const acknowledgedSampleDataSelector = (state: AppStoreState) => state.session.acknowledgedSampleData;

/** Says once where the sample data can be deleted, to those who have that page. */
export function DeleteSampleData() {
  const { settings } = CurrentWorkspaceHooks.useCurrentWorkspace();
  const isAcknowledged = AppStore.useSelector(acknowledgedSampleDataSelector);
  const dispatch = AppStore.useDispatch();
  const { indigo, white } = Theme.useColors();
  const canManage = PolicyHooks.useNorkGeneralPolicy()('Company_Manage');
  // This stands after all the hooks, because React needs them called in the same order on every
  // render, also when nothing is shown. Any one of the three conditions is enough to hide the
  // notice.
  if (!canManage || !settings.hasSampleData || isAcknowledged) return null;
  return (
    <View style={[styles.notice, { backgroundColor: ColorTools.withAlpha(indigo, 0.2) }]}>
      <Headline>{t('sample_data')}</Headline>
      <Footnote>{t('home_screen.sample_data')}</Footnote>
      <Nork__UI_Button
        onPress={() => dispatch(AppAction.Session.AcknowledgeSampleData())}
        style={[styles.button, { backgroundColor: white }]}
      >
        <Headline color="indigo">{t('sign_up_employee_congrats_screen.ok')}</Headline>
      </Nork__UI_Button>
    </View>
  );
}

/**
 * A radius of 22 is half the height of 44, which rounds the button's ends fully; a new height
 * needs a new radius.
 */
const styles = StyleSheet.create({
  notice: { paddingHorizontal: GridMetrics.marginSize, paddingVertical: Spacing.s4, gap: Spacing.s2 },
  button: { alignSelf: 'flex-end', height: 44, borderRadius: 22, paddingHorizontal: Spacing.s5 },
});
