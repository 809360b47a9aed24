import { documents } from '#/platform/documents';
import { PickCancelled } from '#/platform/PickCancelled';

/** Both give a list. Choosing nothing is a failure that `isCancel` recognises. */
export const DocumentPicker = {
  pickSingle: (types?: string[]) => documents.pick({ multiple: false, types }),
  pickMultiple: (types?: string[]) => documents.pick({ multiple: true, types }),
  isCancel: (error: unknown) => error instanceof PickCancelled,
};
