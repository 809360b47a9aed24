/*
 * Draws tinted pills with a short text, either free ones through BaseLabel or ones for the state
 * of a record. Each state label is made by makeStateLabel from a table that maps a state to a text
 * key and a colour. StateLabel looks the state up there, falls back to a readable form of its
 * name, and hands text and colour value to BaseLabel, which works out a text colour that can be
 * read on the tint.
 */
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SharedUtils } from '#/core/SharedUtils';
import { type PlainTextKey, t } from '#/i18n/I18n';
import { Nork__UI_Text } from '#/ui/text/Nork__UI_Text';
import { ColorTools } from '#/ui/theme/ColorTools';
import { Spacing } from '#/ui/theme/Spacing';
import { Theme, type ThemePalette } from '#/ui/theme/Theme';

type Looks = {
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * Used for the fill and for working out the text colour on it. The two must agree, or the contrast
 * is reckoned against a ground that isn't there.
 */
const tint = 0.1;

const Styles = {
  ...StyleSheet.create({
    container: {
      minHeight: 20,
      minWidth: 76,
      borderRadius: 100,
      paddingVertical: 2,
      paddingHorizontal: Spacing.s2,
      alignItems: 'center',
      justifyContent: 'center',
    },
  }),
  innerContainer: (backgroundColor: string): ViewStyle => ({
    ...StyleSheet.absoluteFill,
    // Opacity would make each label a layer of its own.
    backgroundColor: ColorTools.fade(backgroundColor, tint),
    borderRadius: 100,
  }),
  label: (color: string): TextStyle => ({ color, textAlign: 'center' }),
};

type BaseLabelProps = Looks & {
  text: string;
  /** A colour value, not a name. */
  color?: string;
};

/** The palette's translucent colours are made for text, and stay as they are. */
const textColorOf = (color: string, ground: string) =>
  /^#[\da-f]{6}$/i.test(color) ? ColorTools.readableOn(color, ColorTools.blend(color, tint, ground)) : color;

/**
 * containerStyle goes to the absolute fill behind the text, so it changes how the pill looks but
 * not the room it takes. The text colour is still derived from `color`, whatever background is set
 * there.
 */
function BaseLabel({ text, color, containerStyle, textStyle }: BaseLabelProps) {
  // The label is taken to lie on this ground, wherever it is really placed.
  const { indigo, secondarySystemGroupedBackground: ground } = Theme.useColors();
  const colorValue = color ?? indigo;
  const textColor = useMemo(() => textColorOf(colorValue, ground), [colorValue, ground]);
  return (
    <View style={Styles.container}>
      <View style={[Styles.innerContainer(colorValue), containerStyle]} />
      {/* Several words may stand below each other on a narrow phone. */}
      <Nork__UI_Text.Caption1
        numberOfLines={text.includes(' ') ? 2 : 1}
        style={[Styles.label(textColor), textStyle]}
      >
        {text}
      </Nork__UI_Text.Caption1>
    </View>
  );
}

/**
 * Read by position: the text key first, then the colour.
 */
type States = Record<string, readonly [key: PlainTextKey, color: keyof ThemePalette]>;

type StateLabelProps<State> = Looks & {
  // The server may add states that this version does not know.
  state: State | (string & {});
  /** Replaces the state's own text. */
  text?: string;
};

/**
 * Only own keys count, so a state named like a member of Object.prototype, such as 'constructor',
 * is unknown too.
 */
const find = (states: States, state: string) => (Object.hasOwn(states, state) ? states[state] : undefined);

/**
 * An unknown 'NO_SHOW' becomes 'no show' before it is capitalized, and is not translated.
 */
function textOf(states: States, state: string): string {
  const known = find(states, state);
  return known ? t(known[0]) : SharedUtils.StringEx.capitalize(state.toLowerCase().replaceAll('_', ' '));
}

type DrawingProps = StateLabelProps<string> & { states: States; drawsEmptyText: boolean };

function StateLabel({ states, drawsEmptyText, state, text, ...looks }: DrawingProps) {
  const palette = Theme.useColors();
  // An empty `text` is kept, since only null and undefined fall back to the state's own. With
  // `text` given, the state decides nothing but the colour.
  const shown = text ?? textOf(states, state);
  if (!shown && !drawsEmptyText) return null;
  // The palette gives the value that BaseLabel expects, and an unknown state is drawn in
  // secondaryLabel.
  return <BaseLabel {...looks} text={shown} color={palette[find(states, state)?.[1] ?? 'secondaryLabel']} />;
}

/**
 * The type parameter keeps the table's keys, so an editor can suggest them for `state`. Options
 * and table are spread after the props and can't be overridden by a caller.
 */
function makeStateLabel<Known extends States>(states: Known, options: { drawsEmptyText: boolean }) {
  const draw = (props: StateLabelProps<keyof Known & string>) => (
    <StateLabel {...props} {...options} states={states} />
  );
  return Object.assign(draw, {
    states: Object.keys(states),
    // Bound to its table, so it can be passed to map as it is.
    stateToString: (state: string) => textOf(states, state),
  });
}

/**
 * Keys are the server's states and need not match their texts: SUBMITTED reads as pending.
 */
const LeaveStateLabel = makeStateLabel(
  {
    PROCESSED: ['processed', 'label'],
    DRAFT: ['draft', 'secondaryLabel'],
    APPROVED: ['approved', 'green'],
    REJECTED: ['rejected', 'red'],
    CANCELED: ['canceled', 'red'],
    SUBMITTED: ['pending', 'orange'],
  },
  { drawsEmptyText: true },
);

/**
 * Has no CANCELED, so that state would show its own name in secondaryLabel here, and not in red as
 * for leave.
 */
const TimesheetStateLabel = makeStateLabel(
  {
    PROCESSED: ['processed', 'label'],
    DRAFT: ['draft', 'secondaryLabel'],
    APPROVED: ['approved', 'green'],
    REJECTED: ['rejected', 'red'],
    SUBMITTED: ['pending', 'orange'],
  },
  { drawsEmptyText: true },
);

/**
 * With drawsEmptyText off, an empty `text` leaves no pill at all, where the leave label would draw
 * a blank one.
 */
const TimeCardStateLabel = makeStateLabel(
  {
    CLOCKED_IN: ['on_shift', 'green'],
    READY: ['starting', 'indigo'],
    FINISHED: ['finished', 'label'],
    CLOCKED_OUT: ['on_break', 'orange'],
  },
  { drawsEmptyText: false },
);

const ShiftStateLabel = makeStateLabel(
  {
    OPENING: ['opening', 'blue'],
    CONFIRMED: ['confirmed', 'indigo'],
    READY: ['starting', 'indigo'],
    ON_SHIFT: ['on_shift', 'green'],
    PROCESSED: ['processed', 'label'],
    FINISHED: ['finished', 'label'],
    DRAFT: ['draft', 'secondaryLabel'],
    ASSIGNED: ['pending', 'yellow'],
    ON_BREAK: ['on_break', 'orange'],
    REJECTED: ['rejected', 'red'],
    ABSENT: ['absent', 'red'],
    LATE: ['late', 'pink'],
    UNFINISHED: ['unfinished', 'orange'],
  },
  { drawsEmptyText: false },
);

/**
 * ACCEPTED still waits for approval and says so. CANCELED has the plain label colour here but is
 * red for leave, so the tables can't be merged without changing what shows.
 */
const ShiftRequestStateLabel = makeStateLabel(
  {
    APPROVED: ['approved', 'green'],
    REFUSED: ['refused', 'pink'],
    CANCELED: ['canceled', 'label'],
    REJECTED: ['rejected', 'red'],
    ACCEPTED: ['awaiting_approval', 'indigo'],
    PENDING: ['pending', 'orange'],
  },
  { drawsEmptyText: true },
);

export const Nork__UI_Label = Object.assign(BaseLabel, {
  BaseLabel,
  LeaveStateLabel,
  TimesheetStateLabel,
  TimeCardStateLabel,
  ShiftStateLabel,
  ShiftRequestStateLabel,
  Styles,
});
