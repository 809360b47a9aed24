import { CalendarDay } from '#/core/time/CalendarDay';
import { Form } from '#/form/engine/Form';
import { PhoneField, type PhoneNumber } from '#/form/fields/PhoneField';
import type { Group } from '#/graphql/fragments/groups.generated';
import type { UserProfile } from '#/graphql/fragments/profiles.generated';
import { GraphQLScalars } from '#/graphql/GraphQLScalars';
import type { UpdateUserInput } from '#/graphql/schema.generated';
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

const idsOf = (groups: readonly Group[]) => groups.map(({ id }) => id);

/** Only what differs, so that nothing changed elsewhere meanwhile is written back. The photo is the caller's. */
export function toChanges(before: ProfileInput, after: ProfileInput): Omit<UpdateUserInput, 'userId'> {
  const changed = <Field extends keyof ProfileInput>(field: Field) =>
    after[field] === before[field] ? undefined : after[field];
  const birthday = changed('birthday');
  const isSameGroups = idsOf(before.groups).sort().join() === idsOf(after.groups).sort().join();
  return {
    firstName: changed('firstName'),
    lastName: changed('lastName'),
    // An address can be replaced, but not removed.
    email: changed('email') || undefined,
    phoneNumber: isSamePhone(before.phone, after.phone) ? undefined : PhoneField.write(after.phone),
    groupIds: isSameGroups ? undefined : idsOf(after.groups),
    birthday: birthday && GraphQLScalars.ISO8601DateTime.serialize(CalendarDay.toWire(birthday)),
  };
}
