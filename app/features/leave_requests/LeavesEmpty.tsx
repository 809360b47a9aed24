/*
 * Fills the space of an empty leave list, for the team's or one's own. With a filter on, both
 * lists show the same texts and no button, since leave may exist that the filter hides. Otherwise
 * the button starts a new request.
 */
import { openNewLeave } from '#/features/leave_requests/openNewLeave';
import { t } from '#/i18n/I18n';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { EmptyState } from '#/ui/status/EmptyState';

/**
 * The key of the body is spelled out because its ending differs between the lists, unlike
 * `.headline` and `.button`.
 */
const looks = {
  team: { icon: 'TrayIcon', texts: 'leaves_screen.empty', body: 'leaves_screen.empty.information' },
  own: { icon: 'CalendarLeaveIcon', texts: 'myleaves_screen.empty', body: 'myleaves_screen.empty.body' },
} as const;

export function LeavesEmpty({ list, filtering }: { list: keyof typeof looks; filtering: boolean }) {
  const { icon, texts, body } = looks[list];
  const Icon = Nork__UI_Icon[icon];
  return (
    <EmptyState
      picture={<Icon width={118} height={98} fill="tertiaryLabel" stroke="none" />}
      headline={t(filtering ? 'myleaves_screen.filter_empty.headline' : `${texts}.headline`)}
      body={t(filtering ? 'myleaves_screen.filter_empty.body' : body)}
      button={!filtering && { text: t(`${texts}.button`), onPress: () => openNewLeave(list, 'Empty') }}
    />
  );
}
