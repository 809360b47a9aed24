import { HeaderButtons } from '#/navigation/api/HeaderButtons';
import { type ScreenTable, StackOfScreens } from '#/navigation/stacks/StackOfScreens';
import { useSideStackOptions } from '#/navigation/stacks/useSideStackOptions';
import { Theme } from '#/ui/theme/Theme';

const screens: ScreenTable = {
  CANNOT_WORK_SCREEN: {
    header: 'without line',
    options: {
      // The ground of the drawing below it, which has one colour in both themes.
      headerStyle: { backgroundColor: '#F7F4EF' },
      headerTintColor: Theme.Palette.light.label,
      headerLeft: HeaderButtons.HeaderBackOrCancelButton,
    },
  },
  OFFER_SHIFT_SCREEN: { title: 'offer_shift_screen.title' },
  OFFER_SHIFT_CONFIRMATION_SCREEN: { title: 'offer_shift_screen.confirmation' },
  SWAP_SHIFT_SCREEN: { title: 'swap_shift_screen.title' },
  SWAP_SHIFT_CONFIRMATION_SCREEN: { title: 'swap_shift_screen.confirmation' },
};

/** How somebody who can't work gives a shift away. */
export function TradeShiftStack() {
  return <StackOfScreens screens={screens} options={useSideStackOptions()} />;
}
