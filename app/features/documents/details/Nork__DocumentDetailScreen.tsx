/*
 * Shows one document's title, acknowledgements and comments as a single comment thread. The screen
 * loads the document by the id in the route, and the content mounts with the loaded record, loads
 * the comments by itself and puts the menu into the header. Two policies decide what the user
 * gets: one for deleting the document, one for seeing the others' answers.
 */
import { StyleSheet } from 'react-native';
import {
  DestroyDocumentNorkMutation,
  DocumentCommentsNorkQuery,
  DocumentNorkQuery,
} from '#/features/documents/DocumentOperations';
import { useDocumentAcknowledgement } from '#/features/documents/useDocumentAcknowledgement';
import { Acknowledgements } from '#/features/message_boards/acknowledgements/Acknowledgements';
import { useDeleteItem } from '#/features/message_boards/useDeleteItem';
import { CommentThread } from '#/features/messaging/comments/CommentThread';
import type { FullDocument } from '#/graphql/fragments/documents.generated';
import { t } from '#/i18n/I18n';
import { useHeader } from '#/navigation/api/useHeader';
import { useRouteParams } from '#/navigation/api/useRouteParams';
import { PolicyHooks } from '#/session/PolicyHooks';
import { MoreMenu } from '#/ui/overlays/MoreMenu';
import { QueryView } from '#/ui/status/QueryView';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { GridMetrics } from '#/ui/theme/GridMetrics';
import { Spacing } from '#/ui/theme/Spacing';

function Nork__DocumentDetailScreen_HeaderRightButton({ document }: { document: FullDocument }) {
  const canDestroy = PolicyHooks.useNorkDocumentPolicy(document, 'destroy');
  // The first argument names the item in the menu, so the entry reads "Delete Message" for a
  // document too.
  const deleteItem = useDeleteItem('message', DestroyDocumentNorkMutation.use(), { documentId: document.id });
  // Without the permission the list holds just `false`, and the menu button doesn't show.
  return <MoreMenu items={[canDestroy && deleteItem]} />;
}

/**
 * Document and comments are separate queries. `refetch` loads the document again when the thread
 * is refreshed, while the thread gets the comments' query as a whole.
 */
function DocumentContent({ document, refetch }: { document: FullDocument; refetch: () => Promise<void> }) {
  const comments = DocumentCommentsNorkQuery.use({ documentId: document.id });
  // Undefined until the comments have arrived, which keeps their heading away. The check below is
  // against null, so a count of 0 still gets its heading.
  const count = comments.result.data?.comments?.totalCount;
  const actions = useDocumentAcknowledgement(document.id);
  const canSeeResults = PolicyHooks.useNorkDocumentPolicy(document, 'viewAcknowlegementsResult');
  // Set from here and not from the screen, as the menu needs the loaded document for its policy
  // and its id.
  useHeader({ right: <Nork__DocumentDetailScreen_HeaderRightButton document={document} /> });

  return (
    <CommentThread
      commentableType="DOCUMENT"
      commentableId={document.id}
      query={comments}
      onRefresh={refetch}
      placeholder={t('message_board_post_screen.comment_placeholder')}
      header={
        <>
          <Nork__UI_Text.BigTitle accessibilityRole="header" style={styles.title}>
            {document.name.trim() || t('message_board_post_screen.no_title')}
          </Nork__UI_Text.BigTitle>
          <Acknowledgements record={document} canSeeResults={canSeeResults} {...actions} />
          {count != null && <CommentThread.Title>{t('commentWithCount', { count })}</CommentThread.Title>}
        </>
      }
    />
  );
}

/** A document's acknowledgements and comments. Its file shows in the preview. */
export function Nork__DocumentDetailScreen() {
  const { documentId = '' } = useRouteParams<'DOCUMENT_DETAILS_SCREEN'>();
  const query = DocumentNorkQuery.use({ id: documentId });
  return (
    <QueryView query={query}>
      {(document) => <DocumentContent document={document} refetch={query.refetch} />}
    </QueryView>
  );
}

const styles = StyleSheet.create({
  title: { textAlign: 'center', marginHorizontal: GridMetrics.marginSize, marginVertical: Spacing.s5 },
});
