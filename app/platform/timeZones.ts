// Asked of the engine itself: date-fns would remember a wrong answer.
function knowsZones(): boolean {
  try {
    const options = { timeZone: 'Asia/Tokyo', timeZoneName: 'longOffset' } as const;
    // Taken off its object, as date-fns takes it.
    const { format } = new Intl.DateTimeFormat('en-US', options);
    return format(new Date()).endsWith('GMT+09:00');
  } catch {
    return false;
  }
}

type Packed = { zones: string[]; abbrvs: string; offsets: string };
type Transitions = [number, string, number, boolean][];

/** Unpacks a zone when it is first asked for. All of them take a fifth of a second. */
function zonesOf(packed: Packed, unpack: (packed: Packed) => Record<string, Transitions>) {
  const zones: Record<string, Transitions> = {};
  for (const line of packed.zones) {
    const name = line.slice(0, line.indexOf('|'));
    let unpacked: Transitions | undefined;
    const get = () => {
      unpacked ??= unpack({ ...packed, zones: [line] })[name];
      return unpacked;
    };
    Object.defineProperty(zones, name, { get, enumerable: true });
  }
  return zones;
}

type Taught = typeof Intl.DateTimeFormat & { __setDefaultTimeZone: (name: string) => void };

function learnZones() {
  const { timeZone } = new Intl.DateTimeFormat().resolvedOptions();
  require('@formatjs/intl-getcanonicallocales/polyfill');
  require('@formatjs/intl-locale/polyfill');
  require('@formatjs/intl-datetimeformat/polyfill-force');
  require('@formatjs/intl-datetimeformat/locale-data/en');
  const { default: packed } = require('@formatjs/intl-datetimeformat/src/data/all-tz');
  const { unpack } = require('@formatjs/intl-datetimeformat/src/packer');
  const taught = Object.assign(Intl.DateTimeFormat as Taught, { tzData: zonesOf(packed, unpack) });
  try {
    // It takes the phone to be in UTC until it is told.
    taught.__setDefaultTimeZone(timeZone);
  } catch {
    // The phone's zone is younger than the table.
  }
}

/**
 * Some phones' engines can't tell the time of other zones. They get a table of all zones, which others don't load. What
 * the engine knows is found out when the first time is formatted, and not before the first screen.
 */
export const timeZones = {
  install() {
    const own = Intl.DateTimeFormat;
    const set = (value: typeof own) =>
      Object.defineProperty(Intl, 'DateTimeFormat', { value, writable: true, configurable: true });
    const get = () => {
      set(own);
      if (!knowsZones()) learnZones();
      return Intl.DateTimeFormat;
    };
    Object.defineProperty(Intl, 'DateTimeFormat', { get, set, configurable: true });
  },
};
