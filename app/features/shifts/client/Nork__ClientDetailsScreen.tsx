/*
 * Shows the notes on one client as a comment thread with its own texts and empty state. The
 * client's id comes from the route and serves twice: it selects the comments to load, and it names
 * the object that the thread belongs to. The `cache-first` policy takes a complete cached answer
 * as it is and goes to the network only without one.
 */
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import { ClientCommentsNorkQuery } from '#/features/shifts/ClientCommentsOperations';
import { t } from '#/i18n/I18n';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { EmptyState } from '#/ui/status/EmptyState';

function NoComments() {
  return (
    <EmptyState
      picture={<Nork__UI_Icon.PlusBubbleIcon width={80} height={80} fill="tertiaryLabel" stroke="none" />}
      headline={t('client_details_screen.notes.empty.headline')}
      body={t('client_details_screen.notes.empty.body')}
    />
  );
}

export function Nork__ClientDetailsScreen() {
  const { clientId } = useRouteParams<'CLIENT_DETAILS_SCREEN'>();
  // The shift's page has just loaded them, for their number.
  const query = ClientCommentsNorkQuery.use({ clientId }, { fetchPolicy: 'cache-first' });
  return (
    <CommentThread
      commentableType="CLIENT"
      commentableId={clientId}
      query={query}
      empty={<NoComments />}
      buttonText={t('client_details_screen.notes.button')}
      placeholder={t('client_details_screen.notes.placeholder')}
    />
  );
}
