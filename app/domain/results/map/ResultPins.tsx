/*
 * Turns the results into price pins on the map. spreadPins gives each listing its coordinate and
 * position, SteadyPin skips those that stayed the same, and the selection goes through the listing
 * store instead of props.
 */
import { memo } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchPool } from '@/domain/search/SearchPool';
import type { LatLng } from '@/platform/maps/types';
import { PricePin } from './PricePin';
import { spreadPins } from './spreadPins';

type ResultPinProps = { listing: SearchPool; position: number; coordinate: LatLng };

/** Each pin watches the selection itself, so that a new one redraws two pins and not the map. */
function ResultPin({ listing, position, coordinate }: ResultPinProps) {
  const isSelected = useListingSearchStore((state) => state.selectedListing?.listing.id === listing.id);
  const select = () => useListingSearchStore.getState().setSelectedListing({ listing, position });
  return <PricePin listing={listing} coordinate={coordinate} isSelected={isSelected} onPress={select} />;
}

/**
 * Coordinates are compared by value, so a new object with equal numbers redraws nothing. A listing
 * has to be the same object.
 */
const SteadyPin = memo(
  ResultPin,
  (a, b) => a.listing === b.listing && a.position === b.position && isDeepEqual(a.coordinate, b.coordinate),
);

export function ResultPins({ listings }: { listings: readonly SearchPool[] }) {
  // Keyed by id, so a pin survives a change of order.
  return spreadPins(listings).map((pin) => <SteadyPin key={pin.listing.id} {...pin} />);
}
