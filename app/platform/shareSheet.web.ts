import { clipboard } from '#/platform/clipboard';
import type { ShareSheetFacility } from '#/platform/shareSheet';

export const shareSheet: ShareSheetFacility = {
  async share({ title, message }) {
    try {
      await navigator.share({ title, text: message });
      return 'offered';
    } catch (error) {
      // The person has closed the sheet. Any other error is a browser that has none, or doesn't allow it.
      if (error instanceof DOMException && error.name === 'AbortError') return 'offered';
      return (await clipboard.copy(message)) ? 'copied' : 'failed';
    }
  },
};
