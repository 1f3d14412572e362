import type { Contact } from '@/platform/contacts/types';

/** One way to reach a contact. */
export type ContactRow = Contact &
  (
    | { phoneNumber: Contact['phoneNumbers'][number]; emailAddress?: undefined }
    | { emailAddress: { email: string }; phoneNumber?: undefined }
  );

/** The number or e-mail address, as it is saved. */
export const contactValue = ({ phoneNumber, emailAddress }: ContactRow) =>
  phoneNumber ? phoneNumber.number : emailAddress.email;

export const contactName = ({ givenName, familyName }: Contact) => `${givenName} ${familyName}`;
