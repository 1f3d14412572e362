import { useState } from 'react';
import type { HostBookingsInputStatus } from '@/core/graphql/generated';
import { useMyPools } from '@/domain/hosting/my-listings/useMyPools';
import { useHostBookingEvents } from '@/domain/hosting/reservations/useHostBookingEvents';
import { useMyReservations } from '@/domain/hosting/reservations/useMyReservations';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';
import { useHostSelectedListing } from '@/domain/hosting/selected-listing/useHostSelectedListing';

type Options = {
  /** How many reservations are shown. */
  count: number;
  /** Renews what else depends on the bookings. */
  onRefresh?(): unknown;
};

export type HostHome = ReturnType<typeof useHostHome>;

/** What every generation of the host's home tells, kept up with what happens to the bookings. */
export function useHostHome({ count, onRefresh }: Options) {
  const [status, setStatus] = useState<HostBookingsInputStatus>('Upcoming');
  const reservations = useMyReservations({ asHost: true, status, count });
  const listings = useMyPools({ filterActiveOnly: true, fetchPolicy: 'cache-and-network' });
  const { serverListingId } = useHostSelectedListing({ skip: false });
  // Until the host picks a listing on this phone, it is the one that they picked last elsewhere.
  const selectedId = useListingStore((state) => state.selectedListingId) ?? serverListingId;

  const refresh = async () => {
    // The host's first listing may have gone live since.
    const awaitsListing = !listings.loading && listings.data.length === 0;
    await Promise.all([reservations.fetch(), awaitsListing && listings.refetch(), onRefresh?.()]);
  };
  useHostBookingEvents(refresh);

  return {
    status,
    setStatus,
    reservations,
    refresh,
    firstLiveListing: listings.data.at(0),
    /** The listing that the host works on, if guests can book it. */
    listing: listings.data.find(({ id }) => id === selectedId) ?? listings.data.at(0),
  };
}
