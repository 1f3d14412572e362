/*
 * Opens a listing's page at once and reports the press 750 ms later. The timer sits in a ref,
 * which openListing and dropPendingEvent share, so that a further press or the caller can call off
 * a report that has not gone out yet.
 */
import { useRef } from 'react';
import { useSearchAnalytics } from '@/core/analytics/SearchAnalyticsContext';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { getPlpParams } from '@/domain/search/categories/categoriesUtils';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { trackListingPressed } from '@/domain/search/searchTracking';
import type { SearchPool } from '@/domain/search-records/SearchPool';

/** The page opens first; the event can wait. */
const TRACKING_DELAY_MS = 750;

type Press = {
  listing: SearchPool;
  position: number;
  distance?: number;
  /** A list of favourites has a day and a party of its own. */
  collectionId?: string | number;
};

export function useOpenListing() {
  const { searchId } = useSearchAnalytics();
  const pendingEvent = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Harmless at any time: clearTimeout ignores undefined and a timer that has already fired.
  const dropPendingEvent = () => clearTimeout(pendingEvent.current);

  function openListing({ listing, position, distance, collectionId }: Press) {
    // A double press is one press.
    dropPendingEvent();
    // searchId.current is read when the timer fires, so the event carries the search id of that
    // moment and not of the press.
    pendingEvent.current = setTimeout(
      () => trackListingPressed({ listing, searchId: searchId.current, orderInSearchResults: position }),
      TRACKING_DELAY_MS,
    );

    RootNavigation.navigate('PoolDetailsLong', {
      distance,
      poolId: listing.id,
      ...(collectionId ? useFindSpaceStore.getState().plpParams : getPlpParams(listing)),
      fromScreen: 'FindPool',
      isSearched: true,
      prefer: 'onetime',
    });
  }

  return { openListing, dropPendingEvent };
}
