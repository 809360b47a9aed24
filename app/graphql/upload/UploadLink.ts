import { ApolloLink } from '@apollo/client';
import { from, Observable, switchMap, tap } from 'rxjs';
import { MutationPayload } from '#/graphql/MutationPayload';
import type { SyncTimeCardPunchAttachmentInput } from '#/graphql/schema.generated';
import { MimeType } from '#/graphql/upload/MimeType';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { UploadFailure } from '#/graphql/upload/UploadFailure';
import { localFiles } from '#/platform/localFiles';

/** Photos that the storage holds already, so that another attempt of their mutation doesn't send them again. */
const uploadedKeys = new Map<string, string>();

async function uploadPhoto(photoKey: string, signal: AbortSignal): Promise<string> {
  const known = uploadedKeys.get(photoKey);
  if (known) return known;
  const result = await S3Upload.upload(photoKey, 'PHOTO', signal);
  if ('key' in result) {
    console.log('Get S3 photoKey successfully', result.key);
    uploadedKeys.set(photoKey, result.key);
    return result.key;
  }
  console.log('Error getting photoKey', result.error);
  const mimeType = MimeType.lookup(photoKey);
  const isThere = mimeType !== undefined && (await localFiles.read(photoKey, mimeType)) !== undefined;
  throw new UploadFailure(result.error, !isThere || result.error === 'File too small');
}

function updateOperationVariable(operation: ApolloLink.Operation, variables: object): void {
  operation.variables = variables as ApolloLink.Operation['variables'];
}

/** The server never learns an address on this phone: without its photo the mutation fails, and can be repeated. */
function syncTimeCardPunchAttachmentMutationHandler(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
): Observable<ApolloLink.Result> {
  const { input } = operation.variables as { input: SyncTimeCardPunchAttachmentInput };
  const { photoKey } = input;
  if (!photoKey || photoKey.includes('http')) return forward(operation);

  const uploaded = new Observable<string>((observer) => {
    const abort = new AbortController();
    const subscription = from(uploadPhoto(photoKey, abort.signal)).subscribe(observer);
    return () => {
      subscription.unsubscribe();
      abort.abort();
    };
  });
  return uploaded.pipe(
    switchMap((key) => {
      updateOperationVariable(operation, { input: { ...input, photoKey: key } });
      return forward(operation);
    }),
    tap(({ data }) => {
      const errors = MutationPayload.get(data)?.errors;
      if (!Array.isArray(errors) || errors.length > 0) return;
      uploadedKeys.delete(photoKey);
    }),
  );
}

/** Sends the photo of a punch to the storage before its mutation goes out. */
const make = () =>
  new ApolloLink((operation, forward) =>
    operation.operationName === 'SyncTimeCardPunchAttachmentMutation'
      ? syncTimeCardPunchAttachmentMutationHandler(operation, forward)
      : forward(operation),
  );

export const UploadLink = { make, syncTimeCardPunchAttachmentMutationHandler, updateOperationVariable };
