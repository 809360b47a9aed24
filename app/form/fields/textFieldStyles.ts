import type { TextStyle } from 'react-native';

type Styles = {
  /** Of every text field. */
  field: TextStyle;
  /** Of a field that is as high as its text. */
  multiline: TextStyle;
};

export const textFieldStyles: Styles = { field: {}, multiline: {} };
