/** A photo that no further attempt brings to the storage: it was refused, or is gone. */
export class RefusedPhoto extends Error {
  override name = 'RefusedPhoto';
}
