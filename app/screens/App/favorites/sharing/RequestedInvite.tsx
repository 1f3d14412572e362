import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import type { InviteRequest } from '@/domain/favorites/FavoriteListInviteSheetsService';
import { FavoriteListInvite } from './FavoriteListInvite';

/** Time for the sheet to turn to the new list's first step. */
const PRESENT_DELAY_MS = 100;

/** The invite sheet of the list that was asked for last. Each request opens it anew. */
export function RequestedInvite({ request }: { request: InviteRequest }) {
  const sheet = useRef<SheetHandle>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new request for the same list counts, too
  useEffect(() => {
    const timer = setTimeout(() => sheet.current?.present(), PRESENT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [request]);

  // Whoever asks may not know what the list holds, and "a space" is always true.
  return <FavoriteListInvite hideContent {...request} listingType="other" incomingRef={sheet} />;
}
