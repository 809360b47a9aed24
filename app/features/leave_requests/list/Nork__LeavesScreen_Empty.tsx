/*
 * Fills the team's leave list when it has no rows, with one set of texts for a filter that matches
 * nothing and another for a list that is really empty.
 */
import { openNewLeave } from '#/features/leave_requests/openNewLeave';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { EmptyState } from '#/ui/status/EmptyState';

export function Nork__LeavesScreen_Empty({ filtering }: { filtering: boolean }) {
  // The button to add leave is offered only without a filter; with one, the button prop is false.
  // The filter texts are shared with the user's own list.
  return (
    <EmptyState
      picture={<Nork__UI_Icon.TrayIcon width={118} height={98} fill="tertiaryLabel" stroke="none" />}
      headline={t(filtering ? 'myleaves_screen.filter_empty.headline' : 'leaves_screen.empty.headline')}
      body={t(filtering ? 'myleaves_screen.filter_empty.body' : 'leaves_screen.empty.information')}
      button={
        !filtering && { text: t('leaves_screen.empty.button'), onPress: () => openNewLeave('team', 'Empty') }
      }
    />
  );
}
