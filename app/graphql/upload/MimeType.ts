import mime from 'mime';

/** By the extension, or nothing when it is not a known one. */
const lookup = (fileName: string): string | undefined => mime.getType(fileName) ?? undefined;

export const MimeType = { lookup };
