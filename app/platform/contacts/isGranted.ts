import type { ContactsPermission } from './types';

/** Limited to some of them, the contacts can still be read. */
export const isGranted = (permission: ContactsPermission) =>
  permission === 'granted' || permission === 'limited';
