import { navigate } from '#/navigation/api/navigate';
import type { ScreenTable } from '#/navigation/stacks/StackOfScreens';
import { developerMenu } from '#/platform/developerMenu';

/** For those who work on the application: other builds hold neither the screen nor what it shows. */
export const developerScreens: ScreenTable =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY === 'true'
    ? {
        GALLERY_SCREEN: {
          screen: function GalleryScreen() {
            // Loaded when it opens, since it brings every component with it.
            const { Gallery } = require('#/shell/Gallery') as typeof import('#/shell/Gallery');
            return <Gallery />;
          },
          options: ({ part }) => ({ title: part ? String(part) : 'Gallery' }),
        },
      }
    : {};

// It begins anew when one of its parts is open.
const open = () => navigate('GALLERY_SCREEN', { part: undefined });
if (developerScreens.GALLERY_SCREEN) developerMenu.add('Gallery', open);
