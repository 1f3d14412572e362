import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

export type ListingText = 'title' | 'description';
type ListingId = string | number;
type Texts = Readonly<Record<ListingId, Partial<Record<ListingText, string>>>>;
type StoredText = string | null | undefined;

type TextDrafts = {
  drafts: Texts;
  /** What the listing had when each draft was written. Unknown for those of older builds. */
  storedTexts: Texts;
};

/** What a host has written and not saved yet, for the next time that they come by, be it after a restart. */
const textDraftStore = createUserStore<TextDrafts>(() => ({ drafts: {}, storedTexts: {} }));

void persistVersioned(textDraftStore, { key: 'listing-text-drafts' });

/** Nothing if another text has been stored since: it is newer than the draft. */
export function findTextDraft(listingId: ListingId, part: ListingText, stored: StoredText) {
  const { drafts, storedTexts } = textDraftStore.getState();
  const former = storedTexts[listingId]?.[part];
  return former === undefined || isSame(former, stored) ? drafts[listingId]?.[part] : undefined;
}

/** Without `stored`, the draft stays whatever the listing has by then. */
export function keepTextDraft(
  listingId: ListingId,
  part: ListingText,
  written: string | undefined,
  stored?: string,
) {
  const { drafts, storedTexts } = textDraftStore.getState();
  if (drafts[listingId]?.[part] === written && storedTexts[listingId]?.[part] === stored) return;
  textDraftStore.setState({
    drafts: { ...drafts, [listingId]: { ...drafts[listingId], [part]: written } },
    storedTexts: { ...storedTexts, [listingId]: { ...storedTexts[listingId], [part]: stored } },
  });
}

/** Once a text is saved. What the host has written on meanwhile stays, and is newer than that. */
export function settleTextDraft(listingId: ListingId, part: ListingText, saved: string) {
  const draft = textDraftStore.getState().drafts[listingId]?.[part];
  if (draft === undefined) return;
  const isSaved = isSame(draft, saved);
  keepTextDraft(listingId, part, isSaved ? undefined : draft, isSaved ? undefined : saved);
}

/** A server may store a text without the blanks around it. */
const isSame = (text: string, other: StoredText) => text.trim() === (other ?? '').trim();
