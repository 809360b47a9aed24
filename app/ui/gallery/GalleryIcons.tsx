/*
 * Draws a wall of captioned tiles, one for each icon, with the icon repeated at several sizes.
 * Three groups follow one another: themed icons, which take colour names; plain drawings and
 * particles, which take a colour value; and industry pictures, which take only a width and a
 * height. The first two groups get their sizes by looking up the icon's name in a table of
 * strings, which is parsed on each render. Industry pictures skip the table and appear at 24 and
 * 20.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CodeName } from '#/ui/gallery/Blocks';
import type { Drawing } from '#/ui/icons/drawing';
import { plainDrawings, themedDrawings } from '#/ui/icons/drawings';
import { industries } from '#/ui/icons/industries';
import { Nork__UI_Icon } from '#/ui/icons/Nork__UI_Icon';
import { particles } from '#/ui/icons/particles';
import { NorkStyles } from '#/ui/theme/NorkStyles';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme } from '#/ui/theme/Theme';

/** The sizes the screens draw each icon at. */
const sizes: Partial<Record<string, string>> = {
  AbsentShiftExclamationMarkIcon: '10 6',
  ArrowDownIcon: '28',
  ArrowLeftArrowRightIcon: '20 16x20 60 24',
  ArrowTurnDownRightIcon: '13.45x12',
  ArrowUpArrowDownIcon: '40x32',
  ArrowUturnBackwardIcon: '18 24',
  AssignedShiftQuestionMarkIcon: '10 6',
  BookCloseIcon: '24x20 28x24',
  Bookmark: '16x21',
  BubblePrivateIcon: '26',
  BubblesIcon: '120 26',
  Calendar2Icon: '24x22 24',
  CalendarAddIcon: '20x16 21x17.5',
  CalendarIcon: '24x21.29 21 26',
  CalendarLeaveIcon: '28x24 118x98 21x16',
  CalendarOffIcon: '24',
  CalendarSearchIcon: '21 28x24',
  CalendarShiftIcon: '28',
  CalendarXIcon: '28x24 24 52x44',
  CameraIcon: '20',
  CannotWorkIcon: '24x18',
  ChartBarIcon: '28',
  ChatDotsIcon: '24x22.44',
  Checklist: '28 24 18x16',
  Checkmark: '16 10 14 20 6 24 12 16x14 18',
  CheckmarkShieldIcon: '28x24',
  ChevronDown: '16x8 14x12',
  ClockApprove: '24 20',
  ClockBadgeExclamationMarkIcon: '26',
  ClockOutlineIcon: '24 20 15 20x16 28 14',
  Coffee: '40',
  ConfirmedShiftCheckmarkIcon: '10 6',
  CopyIcon: '21',
  DocOnDocIcon: '20',
  DollarSignCircle: '20x16 15',
  DraftShiftThreeDotsIcon: '10 6',
  ExclamationMarkBubbleIcon: '15 16x15',
  ExclamationMarkTriangleIcon: '16 14 8 24 120',
  Export: '20 24 21',
  FilterIcon: '24x14',
  GlobeIcon: '24',
  HandTapIcon: '72x64',
  ImageIcon: '28 24 21x17.5 24x28',
  InformationIcon: '20 16 24 19x20 21 28x24',
  LeftChevron: '9x16',
  LightBulbIcon: '24 28x24',
  LinkBadgePlus: '24x21.29',
  LockFillIcon: '20x16',
  Logout: '24',
  MapPinIcon: '28 32 118x98',
  MoonIcon: '24',
  Navigation: '24x20',
  NoSignIcon: '24',
  NotificationIcon: '24',
  PaperPlaneFill: '16',
  PauseCircleIcon: '24',
  PencilSquare: '18 24 20 21',
  PeopleIcon: '36',
  PersonBadgePlus: '24 52x44',
  PersonCheckmarkIcon: '90x76',
  PersonQuestionMarkIcon: '28',
  PlusBubbleIcon: '17.11x16 20 80',
  PlusIcon: '24 14 28 20',
  QuestionMarkIcon: '8 24 20 9x15',
  Refresh: '20 16 17.5',
  RejectedShiftXMarkIcon: '10 6',
  ReverseRectangleStackIcon: '20x21',
  RightChevron: '8x14 10x16 6x12 9x16',
  RoundCheckMark: '18 24 20',
  ScheduleIcon: '24 20',
  SchedulingEmptyIcon: '77',
  ScrollIcon: '24',
  Search: '14 24',
  SendMessageFill: '18 24',
  SettingsIcon: '30 20',
  ShieldIcon: '20x24',
  SquareAndArrowUpUltraLightSIcon: '30x50',
  SquareQuestionMarkIcon: '24 26',
  StarCircleIcon: '24',
  StopIcon: '26 20',
  StopWatchIcon: '26',
  SwitchCamera: '24x20',
  ThumbsUpIcon: '18 20 24',
  Trash: '18 16 24 20 20x22 22',
  TrayAndArrowDownFillIcon: '24',
  TrayAndArrowDownIcon: '22x20 24',
  TrayIcon: '118x98',
  TriangleUpFill: '20x28 12x18',
  UserGroupIcon: '28 26x28 36.5x24 52x48 26',
  UserGroupsIcon: '24 28x14 28 16x8',
  UserPlusIcon: '28 24 20',
  UserProfileIcon: '24',
  WarnedShiftExclamationMarkTriangleIcon: '8',
  WifiIcon: '22 18',
  XCircleIcon: '24 28 32',
  XIcon: '12 14 10 24 16 7 18 20',
  ZoomIcon: '24 14.3',
  LeftArrowIcon: '24x20',
  RightArrowIcon: '13x10 24x20',
};

/**
 * Turns a table entry into width and height pairs, with 24 in front. The Set removes a repeated
 * '24', and filter(Boolean) drops empty pieces, so a name without an entry keeps just the 24.
 * CalendarIcon, '24x21.29 21 26', gives 24 by 24, 24 by 21.29, 21 by 21 and 26 by 26. Names are
 * not checked against the drawings: a misspelled key in the table goes unnoticed, and its icon is
 * shown at 24 only.
 */
const sizesOf = (name: string) =>
  [...new Set(['24', ...(sizes[name] ?? '').split(' ')])].filter(Boolean).map((size) => {
    // A single number means a square, because `height` falls back to the `width` just parsed: '28'
    // gives 28 by 28, and '16x8' gives 16 by 8. Duplicates are compared as text before this step,
    // so writing '24x24' in the table would survive beside '24' and produce the same React key
    // twice.
    const [width = 24, height = width] = size.split('x').map(Number);
    return [width, height] as const;
  });

/** Every icon at 24 and at the sizes it is used at. */
export function GalleryIcons() {
  // The plain drawings get this resolved colour as their fill, while the themed icons below are
  // passed the names 'indigo' and 'label'.
  const { indigo } = Theme.useColors();
  // Both sets are joined into one array of siblings keyed by name, so a name may not occur in
  // both. The themed and industry tiles are separate arrays, and their keys cannot clash with
  // these.
  const plain = [...Object.entries(plainDrawings), ...Object.entries(particles)];
  return (
    <View style={styles.tiles}>
      {Object.keys(themedDrawings).map((name) => {
        // Object.keys returns plain strings, so the cast is needed to index the icon set. It also
        // assumes that each themed drawing has a component of the same name there.
        const Icon = Nork__UI_Icon[name as keyof typeof themedDrawings];
        // These two are drawn with an indigo fill and a white stroke, so that both of their
        // colours can be seen. The other themed icons get the label colour and no stroke.
        const twoTone = name === 'CameraIcon' || name === 'XCircleIcon';
        return (
          <Tile key={name} name={name}>
            {sizesOf(name).map(([width, height]) => (
              <Icon
                key={`${width} ${height}`}
                fill={twoTone ? 'indigo' : 'label'}
                stroke={twoTone ? 'white' : 'none'}
                width={width}
                height={height}
              />
            ))}
          </Tile>
        );
      })}
      {plain.map(([name, Shape]: [string, Drawing]) => (
        <Tile key={name} name={name}>
          {sizesOf(name).map(([width, height]) => (
            <Shape key={`${width} ${height}`} fill={indigo} width={width} height={height} />
          ))}
        </Tile>
      ))}
      {Object.entries(industries).map(
        ([name, Shape]: [string, ComponentType<{ width: number; height: number }>]) => (
          <Tile key={name} name={name}>
            <Shape width={24} height={24} />
            <Shape width={20} height={20} />
          </Tile>
        ),
      )}
    </View>
  );
}

/**
 * The children are expected to carry their own keys, since callers pass arrays built with `map`.
 * The caption is the exact name used in code.
 */
function Tile({ name, children }: { name: string; children: ReactNode }) {
  return (
    <View style={styles.tile}>
      <View style={styles.icons}>{children}</View>
      <CodeName>{name}</CodeName>
    </View>
  );
}

/**
 * Two tiles of 50% fill a row exactly, so the space between them comes from padding; a gap on
 * `tiles` would push the second tile onto the next line. Tiles in a row stretch to the tallest
 * one, and 'flex-end' moves the content down so that the captions line up. In `icons` the spread
 * stands last, so its values win over the keys before it.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', padding: Spacing.s2 },
  tile: { width: '50%', padding: Spacing.s2, gap: Spacing.s2, justifyContent: 'flex-end' },
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.s2, ...NorkStyles.center },
});
