import { DevSettings } from 'react-native';

export type DeveloperMenuFacility = {
  /** Does nothing in a build without the menu. */
  add: (title: string, onPress: () => void) => void;
};

export const developerMenu: DeveloperMenuFacility = {
  add: (title, onPress) => DevSettings.addMenuItem(title, onPress),
};
