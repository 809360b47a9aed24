import { typedText } from '#/core/typedText';
import { Validation } from '#/form/engine/Validation';
import { PhoneField } from '#/form/fields/PhoneField';
import type { User } from '#/graphql/fragments/users.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { UserInput } from '#/graphql/schema.generated';
import type { Contact } from '#/platform/contacts';
import { crashReports } from '#/platform/crashReports';

const isValid = (email: string) => Validation.String.email(email).ok;
const normalize = (email: string) => typedText(email).toLowerCase();

/** The first valid one, where there is one. */
const getFirstEmail = ({ emails }: Contact): string | undefined =>
  typedText(emails.find(isValid) ?? emails[0] ?? '') || undefined;
const getFirstPhoneNumber = ({ phoneNumbers }: Contact): string | undefined => phoneNumbers[0];
const getThumbnailPath = ({ thumbnail }: Contact): string | undefined => thumbnail;

const getFullName = ({ givenName = '', familyName = '' }: Contact): string =>
  [givenName.trim(), familyName.trim()].filter((part) => part !== '').join(' ');

/** In the form that the server keeps. A number without a country code is one of the phone's own country. */
function formatPhoneNumber(number: string | undefined): string | undefined {
  if (number === undefined) return undefined;
  return PhoneField.write({ countryCode: PhoneField.getDeviceCountry(), rawNumber: number }) || undefined;
}

/** A contact is compared with every member. */
const formatted = new WeakMap<Contact, readonly (string | undefined)[]>();

function getFormattedNumbers(contact: Contact) {
  const numbers = formatted.get(contact) ?? contact.phoneNumbers.map(formatPhoneNumber);
  formatted.set(contact, numbers);
  return numbers;
}

/** Whether the contact is this member. */
const compare = (contact: Contact, { email, phoneNumber }: Pick<User, 'email' | 'phoneNumber'>): boolean =>
  (!!email && contact.emails.some((own) => normalize(own) === normalize(email))) ||
  (!!phoneNumber && getFormattedNumbers(contact).includes(phoneNumber));

/** Whether an import made this member of the contact. One without address and number is known by name only. */
const isImportedAs = (contact: Contact, user: Pick<User, 'name' | 'email' | 'phoneNumber'>): boolean =>
  getFirstEmail(contact) || formatPhoneNumber(getFirstPhoneNumber(contact))
    ? compare(contact, user)
    : !user.email && !user.phoneNumber && user.name === getFullName(contact);

function getBirthday({ birthday }: Contact): string | undefined {
  if (!birthday) return undefined;
  const { year, month, day } = birthday;
  const date = new Date(Date.UTC(year ?? Number.NaN, month - 1, day));
  // Many know a birthday without its year, and some a 31st of February.
  if (date.getUTCDate() === day) return GraphQLScalars.ISO8601DateTime.serialize(date);
  crashReports.report(new Error('A contact has a birthday that is no date'));
  return undefined;
}

const toUserInput = (contact: Contact, timezone: string): UserInput => ({
  firstName: contact.givenName,
  lastName: contact.familyName,
  email: getFirstEmail(contact) ?? '',
  phoneNumber: formatPhoneNumber(getFirstPhoneNumber(contact)),
  birthday: getBirthday(contact),
  timezone,
});

/** The server refuses a whole import for one address that is invalid or comes twice: those are left out. */
function splitForImport(chosen: readonly Contact[]) {
  const addresses = chosen.map((contact) => normalize(getFirstEmail(contact) ?? ''));
  const fits = addresses.map(
    (email, index) => !email || (isValid(email) && addresses.indexOf(email) === index),
  );
  return {
    accepted: chosen.filter((_, index) => fits[index]),
    skipped: chosen.filter((_, index) => !fits[index]),
  };
}

/** The people of the phone's address book, and what they are to the workspace. */
export const ContactHelpers = {
  getFirstEmail,
  getFirstPhoneNumber,
  getFullName,
  getThumbnailPath,
  formatPhoneNumber,
  compare,
  isImportedAs,
  toUserInput,
  splitForImport,
};
