/*
 * Ties the generated document operations to the app's query and mutation helpers, for screens to
 * use through their hooks.
 */
import {
  AcknowledgeDocumentMutation,
  DestroyDocumentMutation,
  DocumentCommentsQuery,
  DocumentQuery,
  UnacknowledgeDocumentMutation,
} from '#/features/documents/DocumentOperations.generated';
import { MutationPayload } from '#/graphql/MutationPayload';
import { NorkMutation } from '#/graphql/NorkMutation';
import { NorkQuery } from '#/graphql/NorkQuery';

/**
 * Shared by the three mutations, so that they judge a payload by the same rule.
 */
const getErrors = MutationPayload.requireResult;

export const DocumentNorkQuery = NorkQuery.Make({ Query: DocumentQuery });
/**
 * Made as a connection: the detail screen reads its `totalCount` and hands the whole query to the
 * comment thread.
 */
export const DocumentCommentsNorkQuery = NorkQuery.MakeConnection({ Query: DocumentCommentsQuery });

export const AcknowledgeDocumentNorkMutation = NorkMutation.Make({
  Mutation: AcknowledgeDocumentMutation,
  getErrors,
});
export const UnacknowledgeDocumentNorkMutation = NorkMutation.Make({
  Mutation: UnacknowledgeDocumentMutation,
  getErrors,
});
export const DestroyDocumentNorkMutation = NorkMutation.Make({
  Mutation: DestroyDocumentMutation,
  getErrors,
});
