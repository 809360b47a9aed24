/*
 * Serves the device's contacts in the shape of Expo's contacts module, once reading them is
 * granted.
 */
import { device } from './device';
import { EventEmitter, SharedObject } from './events';
import { nativeModule } from './nativeModule';
import { expoPermission, isGranted, requestExpoPermission } from './permissions';

const permission = 'READ_CONTACTS';

class Contact extends SharedObject {
  static async getAllDetails() {
    // Being async, it rejects rather than throws at the call.
    if (!isGranted(permission)) throw new Error('Missing read contacts permission.');
    // The first word is the given name and the rest the family name: "Anna Maria Berg" gives
    // "Anna" and "Maria Berg", a single word an empty family name. Ids are positions in the list,
    // so they shift when it changes.
    return device.contacts.map(({ name, phone, email }, index) => ({
      id: String(index),
      givenName: name.split(' ')[0],
      familyName: name.split(' ').slice(1).join(' '),
      emails: email ? [{ address: email }] : [],
      phones: phone ? [{ number: phone }] : [],
      thumbnail: null,
      dates: [],
    }));
  }
}

export const contactModules = {
  ExpoContactsNext: nativeModule(
    'ExpoContactsNext',
    Object.assign(new EventEmitter(), {
      Contact,
      Group: SharedObject,
      Container: SharedObject,
      getPermissionsAsync: async () => expoPermission(permission),
      requestPermissionsAsync: () => requestExpoPermission(permission),
    }),
  ),
};
