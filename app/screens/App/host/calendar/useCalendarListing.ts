import { use, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { usePlace } from '@/core/navigation/places';
import { OuterFocusContext } from '@/core/navigation/useIsScreenFocused';
import { myListings } from '@/domain/hosting/my-listings/hostListingDocuments';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { listingStore, useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';
import { useResumeListing } from '@/domain/hosting/unfinished/useResumeListing';
import { isListingPending } from '@/domain/listings/ListingStatus';
import type { CalendarVisit } from './CalendarRoutes';
import { useCalendarStore, useOwnCalendar } from './calendarStore';

const NO_LISTINGS: HostListing[] = [];

/**
 * The host's listings, and the one that this calendar shows. Its other screens read it from the calendar store. On the
 * tabs, it follows what the host selects elsewhere, unless they have chosen days.
 */
export function useCalendarListing({ poolId, linkHandlingID }: CalendarVisit) {
  // Most visits can start from the cache, as other screens load the same query.
  const { data, loading, error, refetch } = useQuery(myListings, {
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const listings = data?.myPoolsQuery ?? NO_LISTINGS;
  const server = useHostSelectedListing({ skip: listings.length === 0 });
  const { resume, isResuming } = useResumeListing();
  const calendar = useOwnCalendar();
  const shown = useCalendarStore((state) => state.listing);
  const { selectedListing, selectedListingId } = useListingStore();
  // One that is no longer in the list once that has been renewed is gone.
  const known = [...listings, selectedListing, data && !loading && !error ? undefined : shown];
  const find = (id?: string | null) => known.find((listing) => listing?.id === `${id}`) ?? undefined;

  // The listing that a visit was opened for is selected once. After that, the host may pick another.
  const [settled, setSettled] = useState<CalendarVisit>();
  const isAsked = !!poolId && (settled?.poolId !== poolId || settled.linkHandlingID !== linkHandlingID);
  const asked = isAsked ? find(poolId) : undefined;
  const isUnknown = isAsked && !asked && !loading && listings.length > 0;

  function chooseListing() {
    if (data && listings.length === 0) return undefined;
    if (isAsked && !isUnknown) return asked;
    const kept = find(shown?.id ?? selectedListingId);
    // The selected listing may be an unfinished one, which has no calendar yet.
    if (kept && !isListingPending(kept)) return kept;
    if (server.loadingServerSelection) return undefined;
    return find(server.resolveDefaultListingId(listings)) ?? kept ?? listings[0];
  }
  const listing = chooseListing();

  // A layout effect: another listing empties the calendar store, and that has to happen before the month's days are put
  // there.
  useLayoutEffect(() => {
    if (listing) calendar.getState().setListing(listing);
  }, [calendar, listing]);

  const isOnTabs = usePlace().route?.name === 'HostView';
  const isInSight = use(OuterFocusContext);
  const selected = find(selectedListingId);
  const selectedId = selected && !isListingPending(selected) ? selected.id : undefined;

  const agreeWithSelection = useEffectEvent(() => {
    if (!listing) return;
    if (isAsked || (!selectedId && !server.isPicking())) listingStore.getState().setSelectedListing(listing);
    else if (selected && isOnTabs && calendar.getState().selectedDays.length === 0)
      calendar.getState().setListing(selected);
    if (isAsked) setSettled({ poolId, linkHandlingID });
  });
  // Only when something else is selected or the host comes back. Otherwise, giving up the chosen days could bring
  // another listing under the next press.
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the moments
  useLayoutEffect(() => {
    if (isInSight) agreeWithSelection();
  }, [isInSight, selectedId, listing?.id, poolId, linkHandlingID]);

  useEffect(() => {
    if (!isUnknown) return;
    const ids = listings.map(({ id }) => id).join(',');
    Logger.ddReport({
      name: 'DailyCalendar - PoolId not found',
      message: `Pool id ${poolId} not found in listings ${ids}`,
    });
  }, [isUnknown, listings, poolId]);

  return {
    listings,
    listing,
    isResuming,
    isLoading: !listing && (loading || server.loadingServerSelection),
    error: listing ? undefined : error,
    retry: refetch,
    select(id: string) {
      const picked = find(id);
      if (!picked) return;
      if (isListingPending(picked)) {
        void resume(picked);
        return;
      }
      calendar.getState().setListing(picked);
      listingStore.getState().setSelectedListing(picked);
      void server.persistSelectedListing(id, listings);
    },
  };
}
