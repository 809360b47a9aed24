import { Validation, type ValidationResult } from '#/form/engine/Validation';
import { Countries } from '#/form/fields/Countries';
import { inSentence, t } from '#/i18n/I18n';
import { locale } from '#/platform/locale';
import { LibPhoneNumber } from '#/ui/text/LibPhoneNumber';

/** A phone number in a form: a country, and the number as people write it there. */
export type PhoneNumber = { countryCode?: string; rawNumber: string };

const { PhoneNumberUtil, PNF } = LibPhoneNumber;
const util = PhoneNumberUtil.getInstance();

/** Of the device's settings. A browser may name a language only. */
function getDeviceCountry(): string {
  const regions = locale.getPreferredLocales().map(({ regionCode }) => regionCode ?? '');
  return regions.find((region) => Countries.get(region)) ?? 'US';
}

/** Of a stored number: E.164, or in older records region, calling code and national number. */
function read(stored: string | null | undefined): PhoneNumber {
  if (!stored) return { countryCode: getDeviceCountry(), rawNumber: '' };
  if (!stored.includes('__')) {
    const number = util.parse(stored);
    if (!number) return { rawNumber: '' };
    return { countryCode: util.getRegionCodeForNumber(number), rawNumber: util.getNationalNumber(number) };
  }
  const parts = stored.split('__');
  const [region, , nationalNumber = ''] = parts.length === 3 ? parts : [];
  return { countryCode: region || getDeviceCountry(), rawNumber: nationalNumber };
}

const parse = ({ countryCode, rawNumber }: PhoneNumber) => util.parse(rawNumber, countryCode);

/** What the server takes: E.164, "" for no number, and nothing for what is no number. */
function write(phone: PhoneNumber): string | undefined {
  if (phone.rawNumber.trim() === '') return '';
  const number = parse(phone);
  return number && util.format(number, PNF.E164);
}

/** For a number that must be there. */
function validate(phone: PhoneNumber): ValidationResult<PhoneNumber> {
  if (!phone.countryCode) return Validation.error(t('not_supported'));
  if (parse(phone)?.isValid()) return Validation.ok(phone);
  return Validation.error(t('form.validations.string.phone.long', { fieldName: inSentence(t('phone')) }));
}

/** For a number that may be left out, whether or not a country is known. */
function validateOptional(phone: PhoneNumber): ValidationResult<PhoneNumber> {
  return phone.rawNumber.trim() === '' ? Validation.ok(phone) : validate(phone);
}

/** What stands behind a `PhoneNumberInput`. */
export const PhoneField = { getDeviceCountry, read, write, validate, validateOptional };
