import { BackHandler } from 'react-native';

export type BackFacility = {
  /** The listener added last is asked first; one that answers true has gone back, and no other is asked. */
  subscribe: (goBack: () => boolean) => () => void;
};

export const back: BackFacility = {
  subscribe(goBack) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', goBack);
    return () => subscription.remove();
  },
};
