import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

export type ListingText = 'title' | 'description';
type ListingId = string | number;
type Drafts = Record<ListingId, Partial<Record<ListingText, string>>>;

/** What a host has written and not saved yet, for the next time that they come by, be it after a restart. */
export const textDraftStore = createUserStore<{ drafts: Drafts }>(() => ({ drafts: {} }));

void persistVersioned(textDraftStore, { key: 'listing-text-drafts' });

export const findTextDraft = (listingId: ListingId, part: ListingText) =>
  textDraftStore.getState().drafts[listingId]?.[part];

/** Without a text, the draft goes. */
export function keepTextDraft(listingId: ListingId, part: ListingText, text?: string) {
  if (findTextDraft(listingId, part) === text) return;
  const { drafts } = textDraftStore.getState();
  textDraftStore.setState({ drafts: { ...drafts, [listingId]: { ...drafts[listingId], [part]: text } } });
}
