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

/** Some phones' engines can't tell the time of other zones. They get a table of all zones, which others don't load. */
export const timeZones = {
  install() {
    if (knowsZones()) return;
    require('@formatjs/intl-getcanonicallocales/polyfill');
    require('@formatjs/intl-locale/polyfill');
    require('@formatjs/intl-datetimeformat/polyfill-force');
    require('@formatjs/intl-datetimeformat/locale-data/en');
    require('@formatjs/intl-datetimeformat/add-all-tz');
  },
};
