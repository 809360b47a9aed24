import type { Company } from '#server/core/company';
import { filesPath } from '#server/core/files';

const largestFile = 50_000_000;

const refusal = (status: number, code: string) =>
  new Response(`<?xml version="1.0" encoding="UTF-8"?>\n<Error><Code>${code}</Code></Error>`, {
    status,
    headers: { 'Content-Type': 'application/xml' },
  });

/** Takes a file that comes with a signed form. Its address stands in the answer's `location`. */
export async function receiveFile(
  { db, store, files }: Company,
  contentType: string,
  body: Buffer,
): Promise<Response> {
  let form: { get(name: string): string | File | null };
  try {
    const parts = new Response(new Uint8Array(body), { headers: { 'Content-Type': contentType } });
    form = (await parts.formData()) as unknown as typeof form;
  } catch {
    return refusal(400, 'MalformedPOSTRequest');
  }
  const upload = db.PendingUpload.find({ key: String(form.get('key')) });
  if (!upload || upload.signature !== form.get('x-amz-signature') || upload.expiresAt < store.now()) {
    return refusal(403, 'AccessDenied');
  }
  const file = form.get('file');
  if (!file || typeof file === 'string') return refusal(400, 'InvalidArgument');
  if (file.size === 0) return refusal(400, 'EntityTooSmall');
  if (file.size > largestFile) return refusal(400, 'EntityTooLarge');

  // The name stays as it was sent: whoever gets no address works out the key from it.
  const name = (file.name || 'file').replace(/^.*[/\\]/, '');
  const key = upload.key.replace(/\$\{filename\}/, () => name);
  files.write(key, Buffer.from(await file.arrayBuffer()), String(form.get('Content-Type') || file.type));
  const location = `${files.origin}${filesPath}${encodeURIComponent(key)}`;
  return new Response(null, { status: 200, headers: { Location: location } });
}

export function serveFile(company: Company, path: string): Response {
  const { files } = company;
  const key = decodeURIComponent(path.slice(filesPath.length));
  const made = company.makeFile(key);
  if (made) return new Response(made.content, { headers: { 'Content-Type': made.type } });
  const file = files.find(key);
  const content = file && files.read(file);
  if (!file || !content) return refusal(404, 'NoSuchKey');
  return new Response(new Uint8Array(content), {
    headers: {
      'Content-Type': file.type || 'application/octet-stream',
      // Anybody may have sent it: it must not act as a page of this server.
      'Content-Security-Policy': 'sandbox',
      'X-Content-Type-Options': 'nosniff',
      'Cache-Control': 'private, max-age=3600',
    },
  });
}
