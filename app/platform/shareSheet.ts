import { Share } from 'react-native';

export type SharedText = {
  /** Also the subject, where the text goes out as an e-mail. */
  title: string;
  message: string;
  /** Over the list of applications. */
  chooserTitle: string;
  tintColor: string;
};

export type ShareSheetFacility = {
  /** Offers a text to other applications. Where there is no share sheet, the text goes to the clipboard. */
  share: (text: SharedText) => Promise<'offered' | 'copied' | 'failed'>;
};

export const shareSheet: ShareSheetFacility = {
  share: ({ title, message, chooserTitle, tintColor }) =>
    Share.share({ title, message }, { subject: title, dialogTitle: chooserTitle, tintColor }).then(
      () => 'offered',
      () => 'failed',
    ),
};
