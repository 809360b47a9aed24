import { glyph } from '#/ui/icons/drawing';
import { Bell, CalendarDots, ChatsCircle, House, List } from '#/ui/icons/glyphs';

// Two of the tabs' icons are given a smaller size than the others. This box makes all look equally large.
const wide = { box: [-7, -7, 270, 270] } as const;

const Normal = {
  Home: glyph(() => House, wide),
  Schedule: glyph(() => CalendarDots, wide),
  Inbox: glyph(() => ChatsCircle),
  Notification: glyph(() => Bell),
  Menu: glyph(() => List, wide),
};

const Active = {
  ...Normal,
  Home: glyph(() => House, { ...wide, weight: 'fill' }),
  Inbox: glyph(() => ChatsCircle, { weight: 'fill' }),
  Notification: glyph(() => Bell, { weight: 'fill' }),
};

const names = {
  home: 'Home',
  schedule: 'Schedule',
  inbox: 'Inbox',
  notification: 'Notification',
  menu: 'Menu',
} as const;

export type TabIconProps = {
  focused: boolean;
  /** A colour value. */
  color: string;
  size: number;
};

function TabBarIcon({ name, focused, color, size }: TabIconProps & { name: keyof typeof names }) {
  const Drawing = (focused ? Active : Normal)[names[name] ?? 'Home'];
  return <Drawing fill={color} width={size} height={size} />;
}

/** The pictures of the tabs. */
export const Nork__UI_TabBarIcon = Object.assign(TabBarIcon, { Normal, Active });
