/*
 * Leads to the lists of schedules, positions and job sites and to access management, and offers to
 * delete the sample data while the workspace has any. The deletion runs from a question to the
 * mutation and, once that succeeds, to a message, a reset of the Apollo cache and leaving the
 * screen. Whether there is sample data is read from the current workspace of the session, not from
 * a prop.
 */
import { useApolloClient } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { DeviceHooks } from '#/core/DeviceHooks';
import { FlashMessage } from '#/core/FlashMessage';
import { SharedUtils } from '#/core/SharedUtils';
import { SampleDataOperations } from '#/features/company/settings/SampleDataOperations';
import { Nork__UserMenu_Item } from '#/features/user_settings/Nork__UserMenu_Item';
import { Nork__UserMenu_RoundIcon } from '#/features/user_settings/Nork__UserMenu_RoundIcon';
import { t } from '#/i18n/I18n';
import { navigate } from '#/navigation/api/navigate';
import { useLeave } from '#/navigation/api/useLeave';
import { CurrentWorkspaceHooks } from '#/session/CurrentWorkspaceHooks';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Theme } from '#/ui/theme/Theme';

/**
 * The deletion row passes a colour of its own; the other rows leave it undefined.
 */
const inCircle = (icon: ReactNode, backgroundColor?: string) => (
  <Nork__UserMenu_RoundIcon backgroundColor={backgroundColor}>{icon}</Nork__UserMenu_RoundIcon>
);

/**
 * Returns the function that asks, not the one that deletes, so a caller cannot skip the question.
 * The loading flag covers the mutation, not the time the question is open.
 */
function useDeleteSampleData() {
  const client = useApolloClient();
  const confirmDeletion = DeviceHooks.useDeleteConfirmation();
  const leave = useLeave();
  const [destroy, loading] = SampleDataOperations.useDeleteWorkspaceSampleData();
  // Runs after a successful deletion only. After a refusal the user stays on the screen, the row
  // is still there, and the deletion can be tried again.
  const onCompleted = () => {
    // Gives the text "Sample data deleted" in English.
    FlashMessage.showSuccessMessage('deleted', 1, t('sample_data'));
    // Sample records may be in any list. Queries in flight end with an error, and are sent again.
    client.resetStore().catch(() => undefined);
    // The reset above is not awaited, so the screen is left while active queries are still being
    // fetched again.
    leave();
  };
  const ask = () =>
    confirmDeletion({
      message: t('workspace_screen.delete_sample_data_confirmation'),
      // The input is empty: no workspace id is sent from here.
      onConfirm: () => destroy({ variables: { input: {} }, onCompleted }),
    });
  // As a constant tuple, the pair keeps a type for each position when it is taken apart.
  return [ask, loading] as const;
}

/** The ways to the company's lists, and the deletion of its sample data. */
export function Nork__CompanyManagementScreen_MainSection() {
  const { blood, white } = Theme.useColors();
  // The row is bound to this flag and goes away when the session's workspace no longer has it set.
  const { hasSampleData } = CurrentWorkspaceHooks.useCurrentWorkspace().settings;
  const [deleteSampleData, deleting] = useDeleteSampleData();
  return (
    <Nork__UI_TableView.Section
      showHeaderSeparator={false}
      showFooterSeparator={false}
      separatorMarginLeft={Nork__UserMenu_RoundIcon.separatorMarginLeft}
    >
      <Nork__UserMenu_Item
        imageView={inCircle(<Nork__UI_Icon.CalendarIcon width={26} height={26} fill="white" stroke="none" />)}
        title={t('company_management_schedules_screen.title')}
        onPress={() => navigate('COMPANY_MANAGEMENT_SCHEDULES_SCREEN')}
      />
      <Nork__UserMenu_Item
        imageView={inCircle(
          <Nork__UI_Icon.UserGroupsIcon width={28} height={14} fill="white" stroke="none" />,
        )}
        title={t('company_management_screen.positions')}
        onPress={() => navigate('COMPANY_MANAGEMENT_GROUPS_SCREEN')}
      />
      <Nork__UserMenu_Item
        imageView={inCircle(<Nork__UI_Icon.MapPinIcon width={28} height={28} fill="none" stroke="white" />)}
        title={SharedUtils.StringEx.toTitleCase(t('job_site_plural'))}
        onPress={() => navigate('COMPANY_MANAGEMENT_JOB_SITES_SCREEN')}
      />
      <Nork__UserMenu_Item
        imageView={inCircle(<Nork__UI_Icon.ShieldIcon width={20} height={24} fill="white" stroke="none" />)}
        title={t('company_management_screen.access_management')}
        onPress={() => navigate('COMPANY_MANAGEMENT_ACCESS_MANAGEMENT_SCREEN')}
      />
      {hasSampleData && (
        <Nork__UI_TableView.Row
          content="labelOnly"
          size="M"
          imageView={inCircle(
            deleting ? (
              <Nork__UI_LoadingSpinner color={white} />
            ) : (
              <Nork__UI_Icon.Trash width={20} height={22} fill="white" stroke="none" />
            ),
            blood,
          )}
          title={t('workspace_screen.delete_sample_data')}
          onPress={deleteSampleData}
        />
      )}
    </Nork__UI_TableView.Section>
  );
}
