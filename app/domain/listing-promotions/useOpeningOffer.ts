import { useState } from 'react';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';

type ListingId = string | number;
type Choices = { listings: Readonly<Record<ListingId, boolean | undefined>> };

/** Whether hosts want a discount for a draft's first bookings. The server doesn't tell what it was sent. */
const openingOffers = createUserStore<Choices>(() => ({ listings: {} }));

void persistVersioned(openingOffers, { key: 'opening-offers' });

export function keepOpeningOffer(listingId: ListingId, isOn: boolean | undefined) {
  const { listings } = openingOffers.getState();
  openingOffers.setState({ listings: { ...listings, [listingId]: isOn } });
}

/** Once the listing is live, its host is not asked again. */
export const forgetOpeningOffer = (listingId: ListingId) => keepOpeningOffer(listingId, undefined);

/** Undefined if its host has left the discount as it was. */
export const getOpeningOffer = (listingId: ListingId) => openingOffers.getState().listings[listingId];

/** Whether a draft's first bookings get a discount, which its host can switch off until it is live. */
export function useOpeningOffer(listingId: ListingId | undefined) {
  const [isOn, setIsOn] = useState(() => (listingId ? getOpeningOffer(listingId) : undefined) ?? true);

  function choose(next: boolean) {
    setIsOn(next);
    // Without a listing yet, the next new one would find it.
    if (listingId) keepOpeningOffer(listingId, next);
  }

  return [isOn, choose] as const;
}
