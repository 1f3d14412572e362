import { type RefObject, useState } from 'react';
import { EditSheet, type SheetHandle } from '@/components';
import { AmenitiesSelector } from '@/domain/amenities/AmenitiesSelector';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf, isOffered } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';

type Props = {
  forwardRef: RefObject<SheetHandle | null>;
  listing: BookedListing;
  /** The amenities of an offer are the host's choice, and only shown. */
  isSpecialOffer: boolean;
};

/** Other extras for the booking that is being paid. */
export function CheckoutAmenitiesSheet({ forwardRef, listing, isSpecialOffer }: Props) {
  const amenities = useCheckoutStore((state) => state.amenities);
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const selectedPass = useCheckoutStore((state) => state.selectedPass);
  const updateAmenities = useCheckoutStore((state) => state.updateAmenities);
  /** None until one is tapped. */
  const [picked, setPicked] = useState<string[]>();
  const ids = picked ?? chosenIdsOf(amenities);

  function save() {
    updateAmenities(ids);
    forwardRef.current?.close();
  }

  return (
    <EditSheet
      forwardRef={forwardRef}
      title={isSpecialOffer ? 'View amenities' : 'Change amenities'}
      height="90%"
      save={isSpecialOffer ? undefined : { text: 'Save amenities', onPress: save }}
      onClose={() => setPicked(undefined)}
    >
      <AmenitiesSelector
        scrollEnabled={false}
        isReviewOnly={isSpecialOffer}
        // What the host no longer offers stays in the list only where it is part of the booking.
        listingAmenities={amenities.filter((amenity) => isOffered(amenity) || amenity.active)}
        selectedAmenities={ids}
        onChange={setPicked}
        guestPass={selectedPass}
        bookingConfig={bookingConfig}
        listingTimezone={listing.time_zone}
        listingCountryCode={listing.country_code}
      />
    </EditSheet>
  );
}
