import { Linking } from 'react-native';

export type LinkFacility = {
  /** Addresses of the application's own scheme that the system hands over while it runs. */
  subscribe: (listener: (url: string) => void) => () => void;
};

export const links: LinkFacility = {
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
