/** The person closed the dialog without a choice. */
export class PickCancelled extends Error {
  constructor() {
    super('Nothing was chosen.');
  }
}
