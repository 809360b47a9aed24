import { navigate } from '#/navigation/api/navigate';
import type { RouteTable } from '#/navigation/api/RouteTable';
import { developerMenu } from '#/platform/developerMenu';

type Params = { GALLERY_SCREEN: { part?: string } };

declare module '#/navigation/api/RouteParams' {
  interface RouteParams extends Params {}
}

/** For those who work on the application: other builds hold neither the screen nor what it shows. */
export const developerScreens: Partial<RouteTable<Params>> =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY === 'true'
    ? {
        GALLERY_SCREEN: {
          stacks: ['app'],
          // Required here, so that other builds drop it with this branch.
          screen: () => (require('#/shell/Gallery') as typeof import('#/shell/Gallery')).Gallery,
          options: ({ part }) => ({ title: part || 'Gallery' }),
        },
      }
    : {};

// It begins anew when one of its parts is open.
const open = () => navigate('GALLERY_SCREEN', { part: undefined });
if (developerScreens.GALLERY_SCREEN) developerMenu.add('Gallery', open);
