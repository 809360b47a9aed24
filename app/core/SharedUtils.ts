/*
 * Gathers small helpers for texts, lists, optional values, distances, ordinals and the device
 * under one object, `SharedUtils`. Most are pure functions, but titles, ordinals and distances
 * follow the current language at the time of the call. The facts about the device and the window
 * are read once, when the module loads, and stay as they were then.
 */
import isEqual from 'fast-deep-equal';
import type { ReactNode } from 'react';
import { Dimensions, Linking } from 'react-native';
import { ArrayEx } from '#/core/ArrayEx';
import { Constants } from '#/core/Constants';
import { Fun } from '#/core/Fun';
import { Tuple2 } from '#/core/Tuple2';
import { currentLanguage, t } from '#/i18n/I18n';
import { Language } from '#/i18n/Language';
import { crashReports } from '#/platform/crashReports';
import { deviceFacts } from '#/platform/deviceFacts';

/**
 * An empty text stays empty, as `charAt(0)` then gives an empty text too.
 */
const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);
/** "Shift" becomes "shift", but "HR" stays. */
const uncapitalize = (text: string) => text.replace(/^\p{Lu}(?=\p{Ll})/u, (letter) => letter.toLowerCase());

/** Cuts a longer text so that it has `maxLength` characters with the suffix. */
function truncate(text: string, maxLength = 30, suffix = '...'): string {
  // `length` counts UTF-16 units, of which there are never fewer than characters, so a text that
  // is short by this count needs no splitting.
  if (text.length <= maxLength) return text;
  // An emoji is one character.
  const characters = [...text];
  if (characters.length <= maxLength) return text;
  // 31 letters become 27 and three dots. The suffix must not be longer than `maxLength`: a
  // negative end would make `slice` count from the back.
  return characters.slice(0, maxLength - suffix.length).join('') + suffix;
}

const StringEx = {
  truncate,
  /** "Helen Marsh": "HM" */
  initialsOf: (name: string) =>
    name
      .split(' ')
      .filter(Boolean)
      .slice(0, 2)
      .map((word) => [...word][0])
      .join(''),
  /** Only English begins every word of a title with a capital. */
  toTitleCase: (text: string) =>
    currentLanguage() === 'en' ? text.split(' ').map(capitalize).join(' ') : capitalize(text),
  capitalize,
  uncapitalize,
};

type Absent = null | undefined;

const RenderEx = {
  // Only null and undefined render nothing; 0, false and an empty text still reach `render`.
  mapWithRender: <T>(value: T | Absent, render: (value: T) => ReactNode): ReactNode =>
    value == null ? null : render(value),
};

const OptionEx = {
  // `f` runs only when both values are there, and 0 or an empty text counts as there.
  map2: <A, B, C>(a: A | Absent, b: B | Absent, f: (a: A, b: B) => C): C | undefined =>
    a == null || b == null ? undefined : f(a, b),
  or_: <A>(a: A | Absent, b: A | Absent): A | Absent => a ?? b,
};

const AsyncEx = {
  sleep: (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms)),
};

/**
 * Compares each value by content with all that follow it, so the time grows with the square of the
 * length. Of 1, 2, 1, 3 it keeps 2, 1, 3.
 */
const ListEx = {
  /** Of equal values the last one stays, where it stands. */
  uniq: <T>(list: readonly T[]): T[] =>
    list.filter((value, index) => !list.slice(index + 1).some((later) => isEqual(later, value))),
};

/**
 * Taken once: `isLongScreen` does not follow a later change of the window.
 */
const { width, height } = Dimensions.get('window');
const android_version_lollipop = 21;

const PlatformEx = {
  android_version_lollipop,
  version: deviceFacts.osLevel,
  isIOS: deviceFacts.os === 'ios',
  isAndroid: deviceFacts.os === 'android',
  touchableNativeFeedback: deviceFacts.hasTouchRipple && deviceFacts.osLevel >= android_version_lollipop,
  isDevelopment: __DEV__,
  isLongScreen: height / width > 1.8,
};

const Distance = {
  // Nothing is rounded here: 999 stays in metres, 1000 gives 1 and 1234 gives 1.234 kilometres.
  toRelativeString: (metres: number) =>
    metres < 1000
      ? t('relative_distance.meter', { count: metres })
      : t('relative_distance.kilometer', { count: metres / 1000 }),
};

function ordinalIndicator(n: number): string {
  // The remainder of a negative number is negative, and -2 would find nothing in the list below.
  const value = Math.abs(n);
  // The last two digits decide first, so that 11, 12, 13 and also 111 don't become "11st", "12nd"
  // and "13rd".
  if (value % 100 >= 10 && value % 100 <= 20) return 'th';
  // The last digit is the index. 4 to 9 lie past the end of the list and fall back to "th".
  return ['th', 'st', 'nd', 'rd'][value % 10] ?? 'th';
}

/** A day of the month: "21st". */
function ordinal(n: number): string {
  switch (currentLanguage()) {
    case Language.vi:
      return `Ngày ${n}`;
    case Language.de:
      return `${n}.`;
    case Language.fr:
      // Only the first day has an ending: 21 stays "21".
      return n === 1 ? '1er' : `${n}`;
    case Language.es:
      return `${n}`;
    default:
      return `${n}${ordinalIndicator(n)}`;
  }
}

const IntEx = { vi: Language.vi, ordinalIndicator, ordinal };

const Utils = {
  // Nobody waits for the store to open, so a failure is reported here instead of reaching the
  // caller.
  goToStore: () => void Linking.openURL(Constants.playStoreUrl).catch(crashReports.report),
};

/** The application doesn't use `RenderEx`, `Tuple2`, `OptionEx`, `AsyncEx` and `ListEx` yet. */
export const SharedUtils = {
  ArrayEx,
  StringEx,
  RenderEx,
  Fun,
  Tuple2,
  OptionEx,
  AsyncEx,
  ListEx,
  PlatformEx,
  Distance,
  IntEx,
  Utils,
};
