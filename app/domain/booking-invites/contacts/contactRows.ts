import type { Contact } from '@/platform/contacts/types';
import { matchLiterally } from './matchLiterally';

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

type SectionHeader = { header: true; letter: string };
export type ContactListItem = SectionHeader | (ContactRow & { header?: undefined; lastInGroup: boolean });

/** The section of contacts without a name. */
const NAMELESS = '#';

/** The name that a contact is sorted by: the given one, or without one the family name. */
const placeOf = ({ givenName, familyName }: Contact) => givenName || familyName || NAMELESS;

const byCode = (one: string, other: string) => (one < other ? -1 : Number(one > other));

/** In alphabetical order, a row for each number. */
export const toContactRows = (contacts: readonly Contact[]): ContactRow[] =>
  [...contacts]
    .sort((one, other) => byCode(placeOf(one), placeOf(other)))
    .flatMap((contact) => contact.phoneNumbers.map((phoneNumber) => ({ ...contact, phoneNumber })));

/** The rows whose name or number contains what was typed, brackets and inner blanks included. */
export function searchContacts(rows: ContactRow[], search: string) {
  if (!search) return rows;
  const wanted = matchLiterally(search);
  return rows.filter((row) => wanted.test(contactName(row)) || wanted.test(contactValue(row)));
}

/** Rows in their order, each letter's under a header. */
export function toSections(rows: readonly ContactRow[]): ContactListItem[] {
  const letters = rows.map((row) => Array.from(placeOf(row))[0] ?? NAMELESS);
  return rows.flatMap((row, index) => {
    const letter = letters[index] as string;
    const item = { ...row, lastInGroup: letters[index + 1] !== letter };
    return letters[index - 1] === letter ? [item] : [{ header: true, letter } as const, item];
  });
}
