import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Nork__UI_Button } from '#/ui/controls/Nork__UI_Button';
import { Nork__UI_TopMenu, type TopMenuItem } from '#/ui/overlays/Nork__UI_TopMenu';
import { Nork__UI_LoadingSpinner } from '#/ui/status/Nork__UI_LoadingSpinner';
import { Theme } from '#/ui/theme/Theme';

export type MoreMenuItem = Omit<TopMenuItem, 'onPress'> & {
  onPress: (close: () => void) => void;
  /** The menu stays, as under a confirmation, until the item calls `close`. */
  keepsOpen?: boolean;
  /** A spinner stands in place of the icon, and a press does nothing. */
  loading?: boolean;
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
  const { red, indigo } = Theme.useColors();
  const data = items
    .filter((item) => !!item)
    .flatMap(({ onPress, keepsOpen, loading, startsGroup, ...look }, index) => {
      const press = () => {
        if (loading) return;
        if (!keepsOpen) close();
        onPress(close);
      };
      const item = { ...look, onPress: press };
      if (loading) item.icon = <Nork__UI_LoadingSpinner color={look.type_ === 'danger' ? red : indigo} />;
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
