/*
 * Lets the host choose which of the amenities held in the checkout store an offer includes. Taps
 * gather in local state, and the store changes when the host saves, after which the sheet is
 * closed through the ref that the parent passed. Closing drops the unsaved taps, so the next
 * opening starts from the store again.
 */
import { useState } from 'react';
import { EditSheet } from '@/components';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { checkoutStore, useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import type { OfferSheetProps } from './OfferDateSheet';

/** The extras that the offer's price covers. */
export function OfferAmenitiesSheet({
  forwardRef,
  listing,
}: Pick<OfferSheetProps, 'forwardRef' | 'listing'>) {
  const amenities = useCheckoutStore((state) => state.amenities);
  /** None until one is tapped. */
  const [picked, setPicked] = useState<string[]>();
  // Only undefined falls back to the store. An empty array, left after the last amenity is
  // removed, is kept, so an offer can be saved with none.
  const selected = picked ?? chosenIdsOf(amenities);

  return (
    <EditSheet
      forwardRef={forwardRef}
      title="Amenities"
      subtitle="Tap to add or remove what your offer includes"
      height="90%"
      save={{
        text: 'Save amenities',
        onPress() {
          checkoutStore.getState().updateAmenities(selected);
          forwardRef.current?.close();
        },
      }}
      onClose={() => setPicked(undefined)}
    >
      <AmenitiesSelector
        currentUserIsHost
        scrollEnabled={false}
        listingAmenities={amenities}
        selectedAmenities={selected}
        onChange={setPicked}
        listingTimezone={listing.time_zone}
        listingCountryCode={listing.country_code}
      />
    </EditSheet>
  );
}
