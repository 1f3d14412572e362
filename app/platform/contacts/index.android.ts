/*
 * Reads the phone's contacts and asks for the permission to do so. A request first finds out
 * whether Android wants a reason shown, gives it in an alert, and goes on to the system's question
 * only after a yes. `getAll` goes straight to the address book and leaves the permission to its
 * caller.
 */
import { ContactField, Contact as PhoneContact } from 'expo-contacts';
import { PermissionsAndroid, type TurboModule, TurboModuleRegistry } from 'react-native';
import { systemAlert } from '@/platform/systemAlert';
import { toContacts } from './toContacts';
import type { Contacts, Rationale } from './types';

const { READ_CONTACTS } = PermissionsAndroid.PERMISSIONS;

const FIELDS = [
  ContactField.GIVEN_NAME,
  ContactField.FAMILY_NAME,
  ContactField.THUMBNAIL,
  ContactField.PHONES,
] as const;

interface PermissionsModule extends TurboModule {
  /** Yes once the person has refused, until they do so for good. */
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

const agreesTo = ({ title, message, buttonPositive, buttonNegative }: Rationale) =>
  new Promise<boolean>((resolve) => {
    // Shared by the negative button and a dismissal, so that closing the alert without an answer
    // still settles the promise. A second `resolve` would change nothing.
    const refuse = () => resolve(false);
    systemAlert.show(
      title,
      message,
      [
        { text: buttonNegative, style: 'cancel', onPress: refuse },
        { text: buttonPositive, onPress: () => resolve(true) },
      ],
      { cancelable: true, onDismiss: refuse },
    );
  });

export const contacts: Contacts = {
  async checkPermission() {
    return (await PermissionsAndroid.check(READ_CONTACTS)) ? 'granted' : 'denied';
  },
  async requestPermission(rationale) {
    // React Native can say why too, but then asks whatever is answered.
    const kit = TurboModuleRegistry.get<PermissionsModule>('PermissionsAndroid');
    const hasToSayWhy = await kit?.shouldShowRequestPermissionRationale(READ_CONTACTS);
    // Without the native module `hasToSayWhy` is undefined, and Android is asked at once. A no
    // gives 'denied', not 'blocked', since Android wasn't asked and still can be.
    if (hasToSayWhy && !(await agreesTo(rationale))) return 'denied';
    const answer = await PermissionsAndroid.request(READ_CONTACTS);
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
  getAll: async () => toContacts(await PhoneContact.getAllDetails(FIELDS)),
};
