/*
 * The words shown when contacts are asked for; mayTextFriends swaps "Deny" for "No".
 */
import type { Rationale } from '@/platform/contacts/types';

export const CONTACTS_RATIONALE: Rationale = {
  title: 'Contacts',
  message: 'This app would like to view your contacts for sending invites.',
  buttonPositive: 'Allow',
  buttonNegative: 'Deny',
};
