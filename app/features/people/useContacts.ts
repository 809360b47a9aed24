/*
 * Reads the contacts on mount, and again when the app becomes active after a visit to the
 * settings.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { appState } from '#/platform/appState';
import { type Contact, contacts } from '#/platform/contacts';
import { permissions } from '#/platform/permissions';

type Book = { all: readonly Contact[]; reading: boolean; refused: boolean };

const unread: Book = { all: [], reading: true, refused: false };

/** The phone's address book, and the way to the settings in which a refused permission can be given. */
export function useContacts() {
  const [book, setBook] = useState(unread);
  const isInSettings = useRef(false);

  const read = useCallback(async () => {
    setBook(unread);
    // Any failure counts as a refusal. An empty address book doesn't, because an empty array is
    // truthy.
    const all = await contacts.getAll().catch(() => undefined);
    setBook({ all: all ?? [], reading: false, refused: !all });
  }, []);

  useEffect(() => {
    void read();
    return appState.subscribe((state) => {
      // Other returns to the app don't read again. Clearing the flag first gives one reading per
      // visit.
      if (state !== 'active' || !isInSettings.current) return;
      isInSettings.current = false;
      void read();
    });
  }, [read]);

  const openSettings = () => {
    isInSettings.current = true;
    void permissions.openSettings();
  };
  return { ...book, openSettings };
}
