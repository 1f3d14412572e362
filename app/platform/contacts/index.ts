import { simulator } from '@/platform/simulator';
import { createAddressBook } from './addressBook';
import { isGranted } from './isGranted';
import { type SavedContact, toContacts } from './toContacts';
import type { Contacts, ContactsPermission } from './types';

declare module '@/platform/simulator' {
  interface SimulatorSettings {
    /** Unset, it was not asked for yet. */
    contactsPermission: ContactsPermission;
    /** What the person answers when asked; they agree unless told otherwise. */
    contactsAnswer: ContactsPermission;
    /** In place of some 80 made-up people; "unreadable" fails. */
    addressBook: SavedContact[] | 'unreadable';
  }
}

const permission = () => simulator.get('contactsPermission') ?? 'denied';

// Who is in the address book stays out of the simulator's record, as it stays out of every log.
export const contacts: Contacts = {
  checkPermission: async () => permission(),
  async requestPermission() {
    if (permission() === 'denied') {
      simulator.record('contacts', 'requestPermission');
      simulator.set({ contactsPermission: simulator.get('contactsAnswer') ?? 'granted' });
    }
    return permission();
  },
  async getAll() {
    const book = simulator.get('addressBook') ?? createAddressBook();
    if (book === 'unreadable' || !isGranted(permission())) {
      throw new Error('The contacts cannot be read');
    }
    return toContacts(book);
  },
};
