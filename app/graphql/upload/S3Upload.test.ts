/*
 * Runs S3Upload.upload against a fake fetch that notes each request in asked and answers as either
 * the server that signs forms or the storage that takes them. The tests read the posted form,
 * follow the key through different location headers, and count the requests that failures cost.
 * S3Upload remembers finished uploads across tests, so paths must differ wherever new requests are
 * expected.
 */
import { convertFormDataAsync } from 'expo/src/winter/fetch/convertFormData';
import { S3Upload } from '#/graphql/upload/S3Upload';
import { crashReports } from '#/platform/crashReports';
import { localFiles } from '#/platform/localFiles';

jest.mock('#/platform/localFiles', () => ({ localFiles: { read: jest.fn() } }));

/** The phone's forms are a list of parts, to which Expo adds the methods. */
class PhoneFormData {
  _parts = [];
}
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(PhoneFormData);

const report = jest.spyOn(crashReports, 'report').mockImplementation(() => {});
/** A file as the phone's file system gives it. */
const selfie = {
  name: 'selfie.jpg',
  type: 'image/jpeg',
  bytes: async () => new TextEncoder().encode('a face'),
};
const form = {
  ...{ acl: null, key: 'photos/1.jpg', policy: 'p', uri: 'http://storage/upload' },
  ...{ xAmzAlgorithm: 'a', xAmzCredential: 'c', xAmzDate: 'd', xAmzSignature: 's' },
};
const location = 'http://storage.com/photos%2F1.jpg';
const asked: [address: string, body: unknown][] = [];
let files = 0;

const answer = (result: object | null, errors: object[] = []) =>
  Response.json({ data: { generateUploadUrl: { result, errors } } });

/**
 * Takes functions, not responses: a body can be read only once, and each attempt of a retry needs
 * a fresh one.
 */
function answerWith(address: () => Response, upload: () => Response) {
  globalThis.fetch = (async (to: string, { body }: RequestInit) => {
    asked.push([to, body]);
    return to === form.uri ? upload() : address();
  }) as typeof fetch;
}

beforeEach(() => {
  // makeForm takes FormData from the global scope, so the phone's kind has to be there before an
  // upload starts.
  globalThis.FormData = PhoneFormData as never;
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.mocked(localFiles.read).mockResolvedValue(selfie as never);
  asked.length = 0;
  report.mockClear();
});

test('a photo of this phone goes to the storage in a signed form', async () => {
  answerWith(
    () => answer(form),
    () => new Response('', { headers: { location } }),
  );
  const upload = () => S3Upload.upload('file:///selfie.jpg', 'PHOTO');
  expect(await upload()).toEqual({ key: 'photos/1.jpg' });
  const { body } = await convertFormDataAsync(asked[1]?.[1] as FormData);
  const text = new TextDecoder().decode(body);
  // The acl is null, so it sends no field. The blank before name keeps filename out of the
  // matches.
  expect([...text.matchAll(/ name="([^"]+)"/g)].map(([, name]) => name)).toEqual([
    'key',
    'policy',
    'x-amz-date',
    'x-amz-credential',
    'x-amz-algorithm',
    'x-amz-signature',
    'Content-Type',
    'success_action_status',
    'file',
  ]);
  expect(text).toContain('filename="selfie.jpg"\r\ncontent-type: image/jpeg\r\n\r\na face\r\n');

  // For a retry of what the photo belongs to.
  expect(await upload()).toEqual({ key: 'photos/1.jpg' });
  // Still the two requests of the first upload, for the form and for the file: the second call
  // found its key in memory.
  expect(asked).toHaveLength(2);
});

// Without a fourth value the signed key is expected. Zoë 1.jpg is sent as Zo%C3%AB%201.jpg: an
// address that escapes this once more matches after one decoding, the other as it stands. Only the
// last address ends with another key, which then wins.
test.each<[store: string, name: string, location: string | undefined, key?: string]>([
  ['gives no address', 'a.jpg', undefined],
  ['is on another host', 'a.jpg', 'http://10.0.0.5:9000/bucket/photos/7/a.jpg'],
  ['puts the bucket first', 'a.jpg', 'https://store.com/bucket/photos/7/a.jpg'],
  ['gives no address', 'Zoë & me $& 100%.jpg', undefined],
  ['escapes the key', 'Zoë 1.jpg', 'https://bucket.store.com/photos%2F7%2FZo%25C3%25AB%25201.jpg'],
  ['does not escape the key', 'Zoë 1.jpg', 'https://store.com/bucket/photos/7/Zo%C3%AB%201.jpg'],
  ['renames the file', 'a.jpg', 'https://bucket.store.com/photos%2F7%2Fb.jpg', 'photos/7/b.jpg'],
])('the key is right when the storage %s (%s)', async (...[, name, location, key]) => {
  jest.mocked(localFiles.read).mockResolvedValue({ ...selfie, name } as never);
  answerWith(
    () => answer({ ...form, key: `photos/7/\${filename}` }),
    () => new Response('', { headers: location ? { location } : {} }),
  );
  const result = await S3Upload.upload(`file:///${++files}/${encodeURI(name)}`, 'PHOTO');
  const { body } = await convertFormDataAsync(asked[1]?.[1] as FormData);
  const sentName = /filename="(.*)"/.exec(new TextDecoder().decode(body))?.[1];
  expect(result).toEqual({ key: key ?? `photos/7/${sentName}` });
  expect(asked).toHaveLength(2);
});

// With maxRetry at 5 a step gets six attempts. A form that is never given costs 6 requests, a
// storage that keeps failing 1 + 6 = 7, a refusal by the storage 1 + 1 = 2. An unknown extension
// fails before the first request.
test.each<
  [string, string, () => Response, () => Response, requests: number, error: string, isFinal: boolean]
>([
  [
    'no form',
    'a.jpg',
    () => answer(null, [{ type: 'x' }]),
    () => new Response(),
    6,
    'Failed to generateUploadUrl',
    false,
  ],
  ['an empty answer', 'a.jpg', () => answer(null), () => new Response(), 1, 'Something went wrong', false],
  [
    'a broken storage',
    'a.jpg',
    () => answer(form),
    () => new Response('', { status: 500 }),
    7,
    'Something went wrong',
    false,
  ],
  [
    'a storage that is asked too often',
    'a.jpg',
    () => answer(form),
    () => new Response('', { status: 429 }),
    7,
    'Something went wrong',
    false,
  ],
  [
    'a slow phone',
    'a.jpg',
    () => answer(form),
    () => new Response('<Code>RequestTimeout</Code>', { status: 400 }),
    7,
    'Something went wrong',
    false,
  ],
  [
    'an old form',
    'a.jpg',
    () => answer(form),
    () => new Response('Policy expired', { status: 403 }),
    2,
    'Something went wrong',
    false,
  ],
  [
    'a refused file',
    'a.jpg',
    () => answer(form),
    () => new Response('<Code>EntityTooLarge</Code>', { status: 400 }),
    2,
    'Something went wrong',
    true,
  ],
  [
    'an empty file',
    'a.jpg',
    () => answer(form),
    () => new Response('<Code>EntityTooSmall</Code>', { status: 400 }),
    2,
    'File too small',
    true,
  ],
  [
    'an unknown kind of file',
    'a.xyzzy',
    () => answer(form),
    () => new Response(),
    0,
    'Something went wrong',
    true,
  ],
])('%s ends with a message', async (_, name, address, upload, requests, error, isFinal) => {
  answerWith(address, upload);
  expect(await S3Upload.upload(`file:///${++files}/${name}`, 'PHOTO')).toEqual({ error, isFinal });
  expect(asked).toHaveLength(requests);
});
