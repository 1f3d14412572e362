import { useState } from 'react';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

type ListingId = string | number;
type Refusals = { listings: Readonly<Record<ListingId, boolean | undefined>> };

/** The listings whose hosts want no discount for the first bookings. The server doesn't tell what it was sent. */
const refusedOffers = createUserStore<Refusals>(() => ({ listings: {} }));

void persistVersioned(refusedOffers, { key: 'refused-opening-offers' });

export function keepOpeningOffer(listingId: ListingId, isOn: boolean) {
  const { listings } = refusedOffers.getState();
  refusedOffers.setState({ listings: { ...listings, [listingId]: isOn ? undefined : true } });
}

/** Once the listing is live, its host is not asked again. */
export const forgetOpeningOffer = (listingId: ListingId) => keepOpeningOffer(listingId, true);

export const isOpeningOfferRefused = (listingId: ListingId) => !!refusedOffers.getState().listings[listingId];

/** Whether a draft's first bookings get a discount, which its host can switch off until it is live. */
export function useOpeningOffer(listingId: ListingId | undefined) {
  const [isOn, setIsOn] = useState(() => !listingId || !isOpeningOfferRefused(listingId));

  function choose(next: boolean) {
    setIsOn(next);
    // Without a listing yet, the next new one would find it.
    if (listingId) keepOpeningOffer(listingId, next);
  }

  return [isOn, choose] as const;
}
