/*
 * Holds back the mutation that attaches a photo to a punch until the photo is in the storage, then
 * forwards it with the storage's key in place of the local address. Other operations pass straight
 * through. When the upload fails, its error goes to the subscriber and the mutation is not
 * forwarded.
 */
import { ApolloLink } from '@apollo/client';
import { from, Observable, switchMap } from 'rxjs';
import type { SyncTimeCardPunchAttachmentInput } from '#/graphql/schema.generated';
import { RefusedPhoto } from '#/graphql/upload/RefusedPhoto';
import { S3Upload } from '#/graphql/upload/S3Upload';

async function uploadPhoto(photoKey: string, signal: AbortSignal): Promise<string> {
  const result = await S3Upload.upload(photoKey, 'PHOTO', signal);
  if ('key' in result) {
    console.log('Get S3 photoKey successfully', result.key);
    return result.key;
  }
  console.log('Error getting photoKey', result.error);
  // The class carries the verdict on: RefusedPhoto when the file is to blame, a plain Error when a
  // later attempt may succeed.
  throw result.isFinal ? new RefusedPhoto(result.error) : new Error(result.error);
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

  // The upload starts on subscription, not when the link is called, and each subscription has its
  // own abort signal.
  const uploaded = new Observable<string>((observer) => {
    const abort = new AbortController();
    const subscription = from(uploadPhoto(photoKey, abort.signal)).subscribe(observer);
    // Unsubscribing comes first, so the failure that the abort causes in a running upload reaches
    // nobody.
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
