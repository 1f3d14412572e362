import { toDialable } from './toDialable';
import type { Contact } from './types';

/** As it stands in a phone's address book, where any field may be missing. */
export type SavedContact = {
  givenName?: string | null;
  familyName?: string | null;
  thumbnail?: string | null;
  phones?: readonly { number?: string | null }[] | null;
};

/** Where several accounts know a person, the phone lists their number once for each, in each one's spelling. */
function distinctNumbers(phones: SavedContact['phones']) {
  const numbers = new Map<string, string>();
  for (const { number } of phones ?? []) {
    const saved = number?.trim();
    const key = saved && (toDialable(saved) || saved);
    if (key && !numbers.has(key)) numbers.set(key, saved);
  }
  return [...numbers.values()].map((number) => ({ number }));
}

export const toContacts = (saved: readonly SavedContact[]): Contact[] =>
  saved.map(({ givenName, familyName, thumbnail, phones }) => ({
    givenName: givenName?.trim() ?? '',
    familyName: familyName?.trim() ?? '',
    thumbnailPath: thumbnail ?? '',
    phoneNumbers: distinctNumbers(phones),
  }));
