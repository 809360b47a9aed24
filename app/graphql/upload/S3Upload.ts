import { print } from 'graphql';
import { AppStoreSetup } from '#/core/store/AppStoreSetup';
import { AuthorizationHeader } from '#/graphql/links/AuthorizationHeader';
import { MimeType } from '#/graphql/upload/MimeType';
import { GenerateUploadUrlMutation } from '#/graphql/upload/S3Upload.generated';
import { buildSettings } from '#/platform/buildSettings';
import { crashReports } from '#/platform/crashReports';
import { localFiles } from '#/platform/localFiles';

export type Uploader = 'PHOTO' | 'CHAT_ATTACHMENT' | 'SCHEDULE_PHOTO' | 'AVATAR';

/** The key under which the storage holds the file, or a text that says what went wrong, and whether the file is to blame. */
type UploadResult = { key: string } | { error: string; isFinal?: boolean };

type DirectUploadUrl = NonNullable<NonNullable<GenerateUploadUrlMutation['generateUploadUrl']>['result']>;

/** Each step is tried once more than this. */
const maxRetry = 5;
/** For one request: a large video over a slow connection still gets through. */
const longestWait = 120_000;

const generateUploadUrlMutationQuery = () => print(GenerateUploadUrlMutation);

const tooSmall = 'File too small';
const somethingWrong = 'Something went wrong';

/** An attempt that can't be repeated as it is. A later one, with a new form, may still get through. */
class Refusal extends Error {}

/** The file's own fault, also with a new form. */
class RefusedFile extends Refusal {}

/** What the storage has against a file, or against one request with it. */
function getRefusal({ status }: Response, reason: string): Error {
  if (reason.includes('EntityTooSmall')) return new RefusedFile(tooSmall);
  if (reason.includes('EntityTooLarge')) return new RefusedFile(somethingWrong);
  // Too slow, and too many at once.
  const passes = status >= 500 || [408, 429].includes(status) || reason.includes('RequestTimeout');
  return new (passes ? Error : Refusal)(somethingWrong);
}

async function request(address: string, options: RequestInit, signal?: AbortSignal): Promise<Response> {
  const abort = new AbortController();
  const stop = () => abort.abort();
  signal?.addEventListener('abort', stop);
  const timer = setTimeout(stop, longestWait);
  try {
    return await fetch(address, { ...options, signal: abort.signal });
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', stop);
  }
}

async function retry<Result>(
  run: (attempt: number) => Promise<Result>,
  signal?: AbortSignal,
): Promise<Result> {
  for (let attempt = 0; ; attempt++) {
    try {
      return await run(attempt);
    } catch (error) {
      if (signal?.aborted) throw error;
      crashReports.report(error);
      if (error instanceof Refusal || attempt === maxRetry) throw error;
    }
  }
}

/** Asks the server for a signed form. */
function getS3UploadUrl(uploader: Uploader, signal?: AbortSignal): Promise<DirectUploadUrl> {
  const failure = 'Failed to generateUploadUrl';
  const headers = {
    Authorization: AuthorizationHeader.authorizationHeaderSelector(AppStoreSetup.getAppState()),
    'Content-Type': 'application/json',
  };
  const body = JSON.stringify({
    query: generateUploadUrlMutationQuery(),
    variables: { input: { uploader } },
  });
  return retry(async (attempt) => {
    console.log('getS3UploadUrl retryCount', attempt);
    const options = { method: 'POST', headers, body };
    try {
      const response = await request(buildSettings.API_ENDPOINT ?? '', options, signal);
      const { errors, result } = (await response.json()).data.generateUploadUrl;
      if (errors.length > 0) throw new Error(failure);
      if (result) return result;
    } catch (cause) {
      throw new Error(failure, { cause });
    }
    throw new Refusal(somethingWrong);
  }, signal);
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/**
 * The key is the signed one, unless the new file's address names another. Not every storage gives an address; some put
 * the bucket before the key, or write a blank as "+".
 */
function getKey(location: string | null, signedKey: string): string {
  if (!location?.includes('.com/')) return signedKey;
  const readings = [decode(location), decode(location.replaceAll('+', ' ')), location];
  if (readings.some((address) => address.endsWith(`/${signedKey}`))) return signedKey;
  return decode(location.slice(location.indexOf('.com/') + '.com/'.length)) || signedKey;
}

/** The storage fills in the name as it stands in the form. A phone's forms take it from the file, and escape it. */
function getSignedKey({ key }: DirectUploadUrl, file: Blob | { name: string }, fileName: string): string {
  const sentName = file instanceof Blob ? fileName : encodeURIComponent(file.name);
  return key.replace(/\$\{filename\}/g, () => sentName);
}

/** Posts the form, and gives the key of the new file. */
function uploadToS3(uri: string, form: FormData, signedKey: string, signal?: AbortSignal): Promise<string> {
  return retry(async (attempt) => {
    console.log('uploadToS3 retryCount', attempt);
    const response = await request(uri, { method: 'POST', body: form }, signal);
    if (!response.ok) throw getRefusal(response, await response.text());
    return getKey(response.headers.get('location'), signedKey);
  }, signal);
}

function makeForm(url: DirectUploadUrl, file: Blob, fileName: string, mimeType: string): FormData {
  const form = new FormData();
  // The storage wants them in this order, with the file last.
  form.append('key', url.key);
  if (url.acl) form.append('acl', url.acl);
  form.append('policy', url.policy);
  form.append('x-amz-date', url.xAmzDate);
  form.append('x-amz-credential', url.xAmzCredential);
  form.append('x-amz-algorithm', url.xAmzAlgorithm);
  form.append('x-amz-signature', url.xAmzSignature);
  form.append('Content-Type', mimeType);
  form.append('success_action_status', '200');
  form.append('file', file, fileName);
  return form;
}

/** For so long after its last use, what the storage holds already is not sent again. */
const memory = 5 * 60_000;
const uploaded = new Map<string, { key: string; usedAt: number }>();

function getUploaded(file: string): string | undefined {
  for (const [each, { usedAt }] of uploaded) if (Date.now() - usedAt > memory) uploaded.delete(each);
  const known = uploaded.get(file);
  if (known) known.usedAt = Date.now();
  return known?.key;
}

/**
 * Sends a file of this device straight to the storage. Always gives a result: for a retry of whatever the file belongs
 * to, the same.
 */
async function upload(path: string, uploader: Uploader, signal?: AbortSignal): Promise<UploadResult> {
  const id = `${uploader} ${path}`;
  const known = getUploaded(id);
  if (known) return { key: known };
  try {
    const fileName = path.split('/').at(-1) ?? '';
    const mimeType = MimeType.lookup(fileName);
    const file = mimeType && (await localFiles.read(path, mimeType));
    if (!mimeType || !file) throw new RefusedFile(somethingWrong);
    const url = await getS3UploadUrl(uploader, signal);
    const form = makeForm(url, file, fileName, mimeType);
    const key = await uploadToS3(url.uri, form, getSignedKey(url, file, fileName), signal);
    uploaded.set(id, { key, usedAt: Date.now() });
    return { key };
  } catch (error) {
    const message = error instanceof Error && error.message;
    return { error: message || 'Failed to upload to S3', isFinal: error instanceof RefusedFile };
  }
}

export const S3Upload = {
  maxRetry,
  tooSmall,
  generateUploadUrlMutationQuery,
  getS3UploadUrl,
  uploadToS3,
  upload,
};
