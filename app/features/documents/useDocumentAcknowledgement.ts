import {
  AcknowledgeDocumentNorkMutation,
  UnacknowledgeDocumentNorkMutation,
} from '#/features/documents/DocumentOperations';

/** Each answer holds the whole document, so the screen follows by itself. */
export function useDocumentAcknowledgement(documentId: string) {
  const [acknowledge, acknowledging] = AcknowledgeDocumentNorkMutation.use();
  const [unacknowledge, undoing] = UnacknowledgeDocumentNorkMutation.use();
  const variables = { input: { documentId } };
  return {
    onAcknowledge: () => void acknowledge({ variables }),
    acknowledging,
    onUndo: () => void unacknowledge({ variables }),
    undoing,
  };
}
