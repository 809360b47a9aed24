/** A photo that did not reach the storage. */
export class UploadFailure extends Error {
  override name = 'UploadFailure';

  constructor(
    message: string,
    /** No further attempt can help: the file is gone, or is none that can be uploaded. */
    readonly isFinal: boolean,
  ) {
    super(message);
  }
}
