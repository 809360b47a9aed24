import { Linking } from 'react-native';
import { crashReports } from '#/platform/crashReports';

export type LinkFacility = {
  /** Addresses of the application's own scheme that the system hands over: first the one that started it, if any. */
  subscribe: (listener: (url: string) => void) => () => void;
};

let isStartKnown = false;

export const links: LinkFacility = {
  subscribe(listener) {
    // The system goes on telling it, also to whoever signs in next.
    if (!isStartKnown) Linking.getInitialURL().then((url) => url && listener(url), crashReports.report);
    isStartKnown = true;
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
