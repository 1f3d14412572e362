import { Logger } from '@/core/logging/Logger';
import { contacts } from '@/platform/contacts';
import { isGranted } from '@/platform/contacts/isGranted';
import { device } from '@/platform/device';
import { systemAlert } from '@/platform/systemAlert';
import { CONTACTS_RATIONALE } from './contactsRationale';

/** Asks for the contacts before friends are invited by text. Whoever refuses them hears where to change that. */
export async function mayTextFriends() {
  const isAllowed = await mayReadContacts();
  if (!isAllowed) {
    systemAlert.show(
      'Enable Contacts permissions',
      'Uh oh, we need to access your contacts to share in device settings.',
      [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Open settings', onPress: device.openAppSettings },
      ],
    );
  }
  return isAllowed;
}

/** Yes also where the phone can't say: a text can be written without the contacts. */
async function mayReadContacts() {
  try {
    if (isGranted(await contacts.checkPermission())) return true;
    return isGranted(await contacts.requestPermission({ ...CONTACTS_RATIONALE, buttonNegative: 'No' }));
  } catch (error) {
    Logger.error(error);
    return true;
  }
}
