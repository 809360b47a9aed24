import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TopMenu, type TopMenuItem } from '#/ui/overlays/Nork__UI_TopMenu';

export type MoreMenuItem = Omit<TopMenuItem, 'onPress'> & {
  onPress: (close: () => void) => void;
  /** The menu stays, under a confirmation or with a spinner as the icon, until the item calls `close`. */
  keepsOpen?: boolean;
  /** A band above it in place of the line. */
  startsGroup?: boolean;
};

type Props = {
  /** `canEdit && { … }` leaves an item out. Without any there is no button. */
  items: readonly (MoreMenuItem | false | null | undefined)[];
  /** A colour value, for a header over a photo. */
  dotColor?: string;
  /** Of the button. */
  style?: StyleProp<ViewStyle>;
};

/** The three dots in a header with their menu: `useHeader({ right: <MoreMenu items={…} /> })`. */
export function MoreMenu({ items, dotColor, style }: Props) {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const data = items
    .filter((item) => !!item)
    .flatMap(({ onPress, keepsOpen, startsGroup, ...look }, index) => {
      const press = () => {
        if (!keepsOpen) close();
        onPress(close);
      };
      const item = { ...look, onPress: press };
      return index === 0 ? [item] : [startsGroup ? ('SeparatorBig' as const) : ('Separator' as const), item];
    });

  if (data.length === 0) {
    // It must not spring open when an item applies again.
    if (isOpen) close();
    return null;
  }
  return (
    <>
      <Nork__UI_Button.MoreButton dotColor={dotColor} style={style} onPress={() => setOpen(true)} />
      <Nork__UI_TopMenu
        visible={isOpen}
        toggleVisible={close}
        data={data}
        toggleVisibleOnItemPressed={false}
      />
    </>
  );
}
