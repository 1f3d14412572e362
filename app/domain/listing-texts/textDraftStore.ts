import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

export type ListingText = 'title' | 'description';
type ListingId = string | number;
type Drafts = Record<ListingId, Partial<Record<ListingText, string>>>;

/** What a host has written and not saved yet, for the next time that they come by, be it after a restart. */
const textDraftStore = createUserStore<{ drafts: Drafts }>(() => ({ drafts: {} }));

void persistVersioned(textDraftStore, { key: 'listing-text-drafts' });

export const findTextDraft = (listingId: ListingId, part: ListingText) =>
  textDraftStore.getState().drafts[listingId]?.[part];

/** Blank, or the same as the field's `start`, it is nothing to keep. */
export function keepTextDraft(
  listingId: ListingId,
  part: ListingText,
  written: string,
  start: string | null | undefined,
) {
  setDraft(listingId, part, written.trim() && written !== start ? written : undefined);
}

/** Once it is saved. What the host has written on meanwhile stays. */
export function dropTextDraft(listingId: ListingId, part: ListingText, saved: string) {
  if (findTextDraft(listingId, part) === saved) setDraft(listingId, part, undefined);
}

function setDraft(listingId: ListingId, part: ListingText, text: string | undefined) {
  if (findTextDraft(listingId, part) === text) return;
  const { drafts } = textDraftStore.getState();
  textDraftStore.setState({ drafts: { ...drafts, [listingId]: { ...drafts[listingId], [part]: text } } });
}
