import { Linking } from 'react-native';
import { crashReports } from '#/platform/crashReports';

export type LinkFacility = {
  /** Addresses of the application's own scheme that the system hands over: first the one that started it, if any. */
  subscribe: (listener: (url: string) => void) => () => void;
};

/** Android can end the screens and keep the process, so there may be several starts. */
let lastStart: string | null = null;

export const links: LinkFacility = {
  subscribe(listener) {
    // The system goes on telling it, also to whoever signs in next.
    Linking.getInitialURL().then((url) => {
      const isNew = url !== lastStart;
      lastStart = url;
      if (url && isNew) listener(url);
    }, crashReports.report);
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
