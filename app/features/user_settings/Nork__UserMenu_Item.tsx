import type { ReactNode } from 'react';
import { Nork__UI_TableView } from '#/ui/lists/Nork__UI_TableView';

type Props = {
  imageView: ReactNode;
  title: string;
  /** At the right. */
  value?: string;
  renderValue?: (value: string) => ReactNode;
  onPress?: () => void;
};

const nothing = () => {};

/** A row of a menu that leads to another screen. */
export function Nork__UserMenu_Item({ onPress = nothing, ...props }: Props) {
  return <Nork__UI_TableView.NavigationRow {...props} content="labelOnly" size="M" onPress={onPress} />;
}
