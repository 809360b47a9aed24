/*
 * Serves the panel's entries as the address book, and fails when the panel denies them.
 */
import type { ContactsFacility } from '#/platform/contacts';
import { panel } from '#/platform/panel.web';

export const contacts: ContactsFacility = {
  async getAll() {
    const entries = panel.get('contacts');
    if (entries === 'denied') throw new Error('The panel refuses the contacts');
    return entries.map(({ name, ...entry }, index) => {
      // 'Ana de Souza' gives 'Ana' and 'de Souza'; a single word leaves the family name empty, not
      // undefined.
      const [givenName, ...others] = name.split(' ');
      return { ...entry, id: String(index), givenName, familyName: others.join(' ') };
    });
  },
};
