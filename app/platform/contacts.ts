import { ContactField, Contact as DeviceContact, requestPermissionsAsync } from 'expo-contacts';
import { Platform } from 'react-native';

export type Contact = {
  /** The same for as long as the application runs. */
  id: string;
  givenName?: string;
  familyName?: string;
  emails: readonly string[];
  phoneNumbers: readonly string[];
  /** The address of a small picture on this device. */
  thumbnail?: string;
  /** Address books also know birthdays without a year. */
  birthday?: { day: number; month: number; year?: number };
};

export type ContactsFacility = {
  /** The whole address book. Asks for the permission first, and fails without it. */
  getAll: () => Promise<Contact[]>;
};

const { GIVEN_NAME, FAMILY_NAME, EMAILS, PHONES, THUMBNAIL, DATES, BIRTHDAY } = ContactField;
const fields = [GIVEN_NAME, FAMILY_NAME, EMAILS, PHONES, THUMBNAIL] as const;

const present = (texts: readonly (string | undefined)[]) => texts.filter((text) => text !== undefined);

/** Android keeps the birthday among a contact's other dates, and knows no field of that name. */
const readBook = () =>
  Platform.OS === 'ios'
    ? DeviceContact.getAllDetails([...fields, BIRTHDAY])
    : DeviceContact.getAllDetails([...fields, DATES]);

export const contacts: ContactsFacility = {
  async getAll() {
    const { granted } = await requestPermissionsAsync();
    if (!granted) throw new Error('The contacts may not be read.');
    return (await readBook()).map((entry) => ({
      id: entry.id,
      givenName: entry.givenName ?? undefined,
      familyName: entry.familyName ?? undefined,
      emails: present(entry.emails.map(({ address }) => address)),
      phoneNumbers: present(entry.phones.map(({ number }) => number)),
      thumbnail: entry.thumbnail ?? undefined,
      birthday:
        ('dates' in entry ? entry.dates.find(({ label }) => label === 'birthday')?.date : entry.birthday) ??
        undefined,
    }));
  },
};
