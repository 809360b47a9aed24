import { type DocumentPickerAsset, getDocumentAsync } from 'expo-document-picker';
import { PickCancelled } from '#/platform/PickCancelled';

export type PickedDocument = DocumentPickerAsset;

/** The same on the phone and in the browser. */
export const documents = {
  /** Fails with `PickCancelled` when the person chooses nothing. */
  async pick({ multiple, types }: { multiple: boolean; types?: string[] }): Promise<PickedDocument[]> {
    const { canceled, assets } = await getDocumentAsync({ multiple, type: types, base64: false });
    if (canceled) throw new PickCancelled();
    return assets;
  },
};
