/*
 * Holds the month and day names of the month calendar for the languages of the application and
 * hands out those of the current one. The lists go by position, so their order and length carry
 * the meaning. Two small helpers build them: one splits a line of names at its spaces, the other
 * numbers a word from 1 to 12.
 */
import { currentLanguage } from '#/i18n/I18n';
import type { LanguageCode } from '#/i18n/Language';

/**
 * The types check neither length nor order: the month lists need twelve names from January on, the
 * day lists seven.
 */
type CalendarNames = {
  monthNames: string[];
  monthNamesShort: string[];
  /** Sunday first, whatever day the workspace's week starts on. */
  dayNames: string[];
  /**
   * In the same order as `dayNames`, so that one index fits both.
   */
  dayNamesShort: string[];
  today: string;
};

/**
 * Splits at each single space, so it suits only names of one word. "Chủ nhật" would fall into two
 * entries and shift the days after it, which is why the Vietnamese day names are written as an
 * array.
 */
const words = (text: string) => text.split(' ');
/**
 * The index runs from 0 to 11 and the names from 1 to 12: 'Tháng' gives 'Tháng 1' up to 'Tháng
 * 12'.
 */
const numbered = (word: string) => Array.from({ length: 12 }, (_, month) => `${word} ${month + 1}`);

/**
 * The Record asks for an entry for each language code, so a language added to the codes without
 * its names here does not compile.
 */
const locales: Record<LanguageCode, CalendarNames> = {
  en: {
    monthNames: words(
      'January February March April May June July August September October November December',
    ),
    monthNamesShort: words('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'),
    dayNames: words('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
    dayNamesShort: words('Sun Mon Tue Wed Thu Fri Sat'),
    today: 'Today',
  },
  fr: {
    monthNames: words('janvier février mars avril mai juin juillet août septembre octobre novembre décembre'),
    monthNamesShort: words('janv. févr. mars avr. mai juin juil. août sept. oct. nov. déc.'),
    dayNames: words('dimanche lundi mardi mercredi jeudi vendredi samedi'),
    dayNamesShort: words('dim. lun. mar. mer. jeu. ven. sam.'),
    today: "Aujourd'hui",
  },
  vi: {
    monthNames: numbered('Tháng'),
    monthNamesShort: numbered('Thg'),
    dayNames: ['Chủ nhật', 'Thứ hai', 'Thứ ba', 'Thứ tư', 'Thứ năm', 'Thứ sáu', 'Thứ bảy'],
    dayNamesShort: words('CN T2 T3 T4 T5 T6 T7'),
    today: 'Hôm nay',
  },
  es: {
    monthNames: words(
      'Enero Febrero Marzo Abril Mayo Junio Julio Agosto Septiembre Octubre Noviembre Diciembre',
    ),
    monthNamesShort: words('En Feb Mar Abr May Jun Jul Ago Sep Oct Nov Dic'),
    dayNames: words('Domingo Lunes Martes Miércoles Jueves Viernes Sábado'),
    dayNamesShort: words('Dom Lun Mar Mié Jue Vie Sáb'),
    today: 'Hoy',
  },
  de: {
    monthNames: words('Januar Februar März April Mai Juni Juli August September Oktober November Dezember'),
    monthNamesShort: words('Jan. Feb. März Apr. Mai Juni Juli Aug. Sept. Okt. Nov. Dez.'),
    dayNames: words('Sonntag Montag Dienstag Mittwoch Donnerstag Freitag Samstag'),
    dayNamesShort: words('So. Mo. Di. Mi. Do. Fr. Sa.'),
    today: 'Heute',
  },
};

/** The names that the month calendar shows; the date helpers and the week strip have their own in the texts. */
export const CalendarLocales = {
  locales,
  // A function, so that the language is read at the time of the call. A value taken once would
  // keep its names after a change of language.
  current: (): CalendarNames => locales[currentLanguage()],
};
