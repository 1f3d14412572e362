import { useState } from 'react';
import { findTextDraft, keepTextDraft, type ListingText } from './textDraftStore';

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
  const [isSent, setIsSent] = useState(false);
  if (hasLoaded && !found)
    setFound({ draft: listingId ? findTextDraft(listingId, part, storedText) : undefined });

  return {
    /** As it was found. It doesn't follow what is written here. */
    draft: found?.draft,
    /** Blank, or the same as the field's `start`, it is nothing to keep. */
    keep(written: string, start = storedText) {
      if (!listingId) return;
      const draft = written.trim() && written !== start ? written : undefined;
      // From the first save on, the listing's text changes from here, which makes no draft outdated.
      keepTextDraft(listingId, part, draft, draft === undefined || isSent ? undefined : (storedText ?? ''));
    },
    /** Before each save. */
    expectSave: () => setIsSent(true),
  };
}
