import {
  type CountryCode,
  isSupportedCountry,
  type NumberFormat,
  type PhoneNumber,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/max';
import { typedText } from '#/core/typedText';

export type ParsedNumber = PhoneNumber;

/** The number formats. The server gets E.164. */
const PNF = {
  E164: 'E.164',
  INTERNATIONAL: 'INTERNATIONAL',
  NATIONAL: 'NATIONAL',
} as const satisfies Record<string, NumberFormat>;

const utility = {
  parse(text: string, regionCode?: string): ParsedNumber | undefined {
    const region = regionCode?.toUpperCase();
    const defaultCountry = region && isSupportedCountry(region) ? (region as CountryCode) : undefined;
    return parsePhoneNumberFromString(typedText(text), { defaultCountry, extract: false });
  },
  format: (number: ParsedNumber, format: (typeof PNF)[keyof typeof PNF]) => number.format(format),
  /** As the people of the number's country write it. */
  formatInOriginalFormat: (number: ParsedNumber) => number.formatNational(),
  getRegionCodeForNumber: (number: ParsedNumber): string | undefined => number.country,
  getNationalNumber: (number: ParsedNumber): string => number.nationalNumber,
};

/** The one place where phone numbers are parsed: a text that is no number gives nothing, never a failure. */
const PhoneNumberUtil = {
  getInstance: () => utility,
  parse: (instance: typeof utility, text: string) => instance.parse(text),
  /** The region counts for numbers without a country calling code. */
  parseWithCountryCode: (instance: typeof utility, text: string, regionCode: string) =>
    instance.parse(text, regionCode),
};

export const LibPhoneNumber = { PhoneNumberUtil, PNF };
