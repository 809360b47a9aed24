import { CalendarDay } from '#/core/time/CalendarDay';
import { Form } from '#/form/engine/Form';
import { PhoneField, type PhoneNumber } from '#/form/fields/PhoneField';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import { t } from '#/i18n/I18n';

export type ProfileInput = {
  firstName: string;
  lastName: string;
  email: string;
  phone: PhoneNumber;
  /** A stored number may be invalid or unreadable. Left alone, it doesn't stop the rest from being saved. */
  storedPhone: PhoneNumber;
  /** The stored photo's address, the path of a newly picked one, or "" for none. */
  avatarUrl: string;
  groups: readonly Group[];
  kioskPinCode: string | undefined;
  birthday: CalendarDay | undefined;
};

/** Without a number the country says nothing. */
const isSamePhone = (a: PhoneNumber, b: PhoneNumber) =>
  a.rawNumber === b.rawNumber && (a.rawNumber === '' || a.countryCode === b.countryCode);

export const EditUserProfileForm = Form.Make<ProfileInput>()({
  firstName: ({ firstName }) => Form.Validation.String.nonEmpty(firstName.trim(), t('first_name')),
  lastName: undefined,
  email: ({ email }) =>
    email.trim() === '' ? Form.Validation.ok('') : Form.Validation.String.email(email, t('email')),
  phone: ({ phone, storedPhone }) =>
    isSamePhone(phone, storedPhone) ? Form.Validation.ok(phone) : PhoneField.validateOptional(phone),
  storedPhone: undefined,
  avatarUrl: undefined,
  groups: undefined,
  kioskPinCode: undefined,
  birthday: undefined,
});

export function readProfile(profile: UserProfile): ProfileInput {
  const phone = PhoneField.read(profile.phoneNumber);
  return {
    firstName: profile.firstName,
    lastName: profile.lastName ?? '',
    email: profile.email ?? '',
    phone,
    storedPhone: phone,
    avatarUrl: profile.avatarUrl ?? '',
    groups: profile.groups ?? [],
    kioskPinCode: profile.kioskPinCode ?? undefined,
    birthday: profile.birthday ? CalendarDay.fromWire(profile.birthday) : undefined,
  };
}

/** The photo is the caller's. */
export const toSent = ({ firstName, lastName, email, phone, groups, birthday }: ProfileInput) => ({
  firstName,
  lastName,
  // An address can be replaced, but not removed.
  email: email || undefined,
  phoneNumber: PhoneField.write(phone),
  groupIds: groups.map(({ id }) => id),
  birthday: birthday && GraphQLScalars.ISO8601DateTime.serialize(CalendarDay.toWire(birthday)),
});
