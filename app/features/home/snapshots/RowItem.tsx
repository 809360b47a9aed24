/*
 * Maps a single active flag to the three colours of an IconRow, which callers therefore cannot set
 * themselves.
 */
import { IconRow, type IconRowProps } from '#/features/home/IconRow';
import type { ThemeColor } from '#/ui/theme/Theme';

type Props = Omit<IconRowProps, 'iconColor' | 'titleColor' | 'valueColor'> & {
  active?: boolean;
  activeColor?: ThemeColor;
};

/** A count, which opens the list behind it. */
export function RowItem({ active = false, activeColor = 'label', ...row }: Props) {
  // Inactive rows ignore activeColor and dim only their value. An active row without an
  // activeColor differs from them just by its value, which turns from secondaryLabel to label.
  const color = active ? activeColor : 'label';
  return (
    <IconRow {...row} iconColor={color} titleColor={color} valueColor={active ? color : 'secondaryLabel'} />
  );
}
