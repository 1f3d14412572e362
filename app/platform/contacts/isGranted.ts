import type { ContactsPermission } from './types';

/** A permission for some of the contacts is enough to read. */
export const isGranted = (permission: ContactsPermission) =>
  permission === 'granted' || permission === 'limited';
