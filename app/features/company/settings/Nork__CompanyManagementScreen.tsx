/*
 * Puts the settings of a workspace on one scrolling page, for those whom the policy lets manage
 * the company; others get an error screen. One query loads the workspace, and QueryView hands it
 * to the sections, which save their own changes, so there is no shared form state and no save
 * button here. The main section takes no workspace, as it reads the current one from the session.
 * Pulling down fetches the same query again.
 */
import { StyleSheet } from 'react-native';
import { Nork__CompanyManagementScreen_BreaksSection } from '#/features/company/settings/Nork__CompanyManagementScreen_BreaksSection';
import { Nork__CompanyManagementScreen_ClockInMethodsSection } from '#/features/company/settings/Nork__CompanyManagementScreen_ClockInMethodsSection';
import { Nork__CompanyManagementScreen_GeneralSection } from '#/features/company/settings/Nork__CompanyManagementScreen_GeneralSection';
import { Nork__CompanyManagementScreen_MainSection } from '#/features/company/settings/Nork__CompanyManagementScreen_MainSection';
import { Nork__CompanyManagementScreen_SchedulingSection } from '#/features/company/settings/Nork__CompanyManagementScreen_SchedulingSection';
import { Nork__CompanyManagementScreen_TimesheetsSection } from '#/features/company/settings/Nork__CompanyManagementScreen_TimesheetsSection';
import { WorkspaceOperations } from '#/features/company/WorkspaceOperations';
import { t } from '#/i18n/I18n';
import { PolicyHooks } from '#/session/PolicyHooks';
import { KeyboardScrollView } from '#/ui/keyboard/KeyboardScrollView';
import { Nork__UI_RefreshControl } from '#/ui/lists/Nork__UI_RefreshControl';
import { Nork__UI_ErrorScreen } from '#/ui/status/Nork__UI_ErrorScreen';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';

/** The owner's settings. Every control saves itself. */
export function Nork__CompanyManagementScreen() {
  // Both hooks stand above the early return because React needs the same hooks in the same order
  // on every render, also when the permission changes while the screen is open.
  const can = PolicyHooks.useNorkGeneralPolicy();
  const query = WorkspaceOperations.useWorkspace();
  // Returning here keeps the sections from mounting, so a user without the permission gets none of
  // their controls.
  if (!can('Company_Manage')) return <Nork__UI_ErrorScreen errorType="cannot_load" message="" />;
  // The title and the sections wait for the query inside QueryView. The footer and the refresh
  // control are outside it and do not depend on its result.
  return (
    <KeyboardScrollView
      contentContainerStyle={styles.content}
      refreshControl={
        <Nork__UI_RefreshControl refreshing={query.refetching} onRefresh={() => void query.refetch()} />
      }
    >
      <QueryView query={query}>
        {(workspace) => (
          <>
            <Nork__UI_Text.BigTitle accessibilityRole="header" style={styles.name}>
              {workspace.name}
            </Nork__UI_Text.BigTitle>
            <Nork__CompanyManagementScreen_MainSection />
            <Nork__CompanyManagementScreen_GeneralSection workspace={workspace} />
            <Nork__CompanyManagementScreen_ClockInMethodsSection workspace={workspace} />
            <Nork__CompanyManagementScreen_SchedulingSection workspace={workspace} />
            <Nork__CompanyManagementScreen_BreaksSection workspace={workspace} />
            <Nork__CompanyManagementScreen_TimesheetsSection workspace={workspace} />
          </>
        )}
      </QueryView>
      <Nork__UI_Text.Footnote style={styles.footer}>
        {t('company_management_screen.footer')}
      </Nork__UI_Text.Footnote>
    </KeyboardScrollView>
  );
}

/**
 * flexGrow lets short content, such as a loading state, fill the height of the scroll view.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 40 },
  name: { marginHorizontal: GridMetrics.marginSize, marginVertical: 24 },
  footer: { marginHorizontal: GridMetrics.marginSize, marginTop: 20 },
});
