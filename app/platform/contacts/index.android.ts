import { ContactField, Contact as PhoneContact } from 'expo-contacts';
import { PermissionsAndroid } from 'react-native';
import { toContacts } from './toContacts';
import type { Contacts } from './types';

const { PERMISSIONS } = PermissionsAndroid;

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.THUMBNAIL,
  ContactField.PHONES,
] as const;

export const contacts: Contacts = {
  async checkPermission() {
    return (await PermissionsAndroid.check(PERMISSIONS.READ_CONTACTS)) ? 'granted' : 'denied';
  },
  // The contacts kit asks too, but cannot say why.
  async requestPermission(rationale) {
    const answer = await PermissionsAndroid.request(PERMISSIONS.READ_CONTACTS, rationale);
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
  getAll: async () => toContacts(await PhoneContact.getAllDetails(FIELDS)),
};
