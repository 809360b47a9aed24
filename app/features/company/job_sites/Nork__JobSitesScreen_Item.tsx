/*
 * Draws one job site as a row that opens its edit screen when pressed and can be swiped away by
 * those whose policy allows 'destroy'. A confirmed swipe runs the delete mutation, and its outcome
 * decides between a success message and bringing the row back. The body is kept apart from the
 * swiping, and works out how the pay rate reads.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FlashMessage } from '#/core/FlashMessage';
import { useDestroyJobSite } from '#/features/company/JobSiteOperations';
import { JobSiteSummary } from '#/form/pickers/JobSiteSummary';
import type { FullJobSite } from '#/graphql/fragments/schedules.generated';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { PolicyHooks } from '#/session/PolicyHooks';
import { Nork__UI_TouchableContainer } from '#/ui/controls/Nork__UI_TouchableContainer';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_SwipeableDeleteRow } from '#/ui/lists/Nork__UI_SwipeableDeleteRow';
import { GridLayout } from '#/ui/theme/GridLayout';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/**
 * Shared by the row's content and the swipeable wrapper, which adds a hairline to it. Change it
 * here so that the two stay in step.
 */
const height = 112;

type Props = { jobSite: FullJobSite };

function JobSiteItemBody({ jobSite }: Props) {
  // When the feature is not enabled, the summary receives undefined for the rate, which differs
  // from the 'not set' text used for a site without one.
  const showsPayRate = CurrentWorkspaceHooks.useFeatureEnabled('CRM') === 'ENABLED';
  // The fraction is cut off, not rounded: 18.5 reads as 18. The stored rate is untouched. The test
  // is on the payRate object, so a rate of 0 still reads as 0.
  const payRate = jobSite.payRate
    ? `${Math.trunc(jobSite.payRate.rate)} ${t('new_job_site_screen.pay_rate_unit')}`
    : t('not_set');
  return (
    <View style={styles.body}>
      <JobSiteSummary jobSite={jobSite} payRate={showsPayRate ? payRate : undefined} nameLines={1} />
    </View>
  );
}

export function Nork__JobSitesScreen_Item({ jobSite }: Props) {
  const backgroundColor = Theme.useColor('systemBackground');
  const canDelete = PolicyHooks.useNorkJobSitePolicy()('destroy');
  const [destroy, deleting] = useDestroyJobSite();
  // The row hands over bringBack, to be called when the deletion doesn't happen. A falsy result,
  // onError and onFailure each lead to it; a new way to fail must do the same, or the row is not
  // told to return.
  const onConfirm = (bringBack: () => void) =>
    destroy({
      variables: { input: { jobSiteId: jobSite.id } },
      // Completing is not yet success: a falsy result shows the default error and restores the
      // row.
      onCompleted(deleted) {
        if (deleted) return FlashMessage.showSuccessMessage('deleted', 1, t('job_site'));
        FlashMessage.showDefaultError();
        bringBack();
      },
      onError: bringBack,
      onFailure: bringBack,
    });
  return (
    <Nork__UI_SwipeableDeleteRow
      height={height + StyleSheet.hairlineWidth}
      swipeable={canDelete}
      loading={deleting}
      confirmationMessage={t('edit_job_site_screen.delete_confirmation', { jobSiteName: jobSite.name })}
      onConfirm={onConfirm}
      renderBody={(style) => (
        <Animated.View style={[styles.clipping, { backgroundColor }, style]}>
          <Nork__UI_TouchableContainer
            touchableType="highlight"
            onPress={() => navigate('EDIT_JOB_SITE_SCREEN', { jobSite })}
          >
            <GridLayout.Row height={height} style={styles.row}>
              <JobSiteItemBody jobSite={jobSite} />
              <View style={styles.chevron}>
                <Nork__UI_Icon.RightChevron width={8} height={14} fill="separator" stroke="none" />
              </View>
            </GridLayout.Row>
          </Nork__UI_TouchableContainer>
        </Animated.View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  clipping: { overflow: 'hidden' },
  row: { alignItems: 'center' },
  body: { flex: 1 },
  chevron: { width: Spacing.s5, marginLeft: Spacing.s2, alignItems: 'flex-end' },
});
