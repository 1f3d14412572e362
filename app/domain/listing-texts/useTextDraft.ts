import { useState } from 'react';
import { findTextDraft, keepTextDraft, type ListingText, settleTextDraft } from './textDraftStore';

type Options = {
  listingId: string | number | undefined;
  part: ListingText;
  /** The listing's own text, once it has come. */
  storedText: string | null | undefined;
  hasLoaded: boolean;
};

/** A text that waits on the phone until it is saved. */
export function useTextDraft({ listingId, part, storedText, hasLoaded }: Options) {
  const [found, setFound] = useState<{ draft?: string }>();
  const [isSending, setIsSending] = useState(false);
  const [saved, setSaved] = useState<{ text: string; former: typeof storedText }>();
  // Until the listing's own text comes anew, which may be newer.
  const justSaved = saved && saved.former === storedText ? saved.text : undefined;
  const latestText = justSaved ?? storedText;
  if (hasLoaded && !found)
    setFound({ draft: listingId ? findTextDraft(listingId, part, storedText) : undefined });

  return {
    /** As it was found, and then as it was saved. It doesn't follow what is written here. */
    draft: saved ? justSaved : found?.draft,
    /** Blank, or the same as what the field began with, it is nothing to keep. */
    keep(written: string, suggested?: string) {
      if (!listingId) return;
      const start = latestText?.trim() ? latestText : suggested;
      const draft = written.trim() && written !== start ? written : undefined;
      // Which text the listing has during a save is not known, and neither makes the draft outdated.
      keepTextDraft(
        listingId,
        part,
        draft,
        draft === undefined || isSending ? undefined : (latestText ?? ''),
      );
    },
    /** Sends the text, with a function that tells whether it is saved. */
    async save(text: string, send: () => Promise<boolean>) {
      setIsSending(true);
      const isSaved = await send();
      // After a failure it stays unknown.
      if (!isSaved || !listingId) return false;
      settleTextDraft(listingId, part, text);
      setSaved({ text, former: storedText });
      setIsSending(false);
      return true;
    },
  };
}
