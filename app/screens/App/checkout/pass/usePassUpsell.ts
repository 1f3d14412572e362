import { useEffect, useState } from 'react';
import { useCheckoutStore } from '@/domain/bookings/checkoutStore';
import { chosenIdsOf } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import type { GuestPass, HostPassV2 } from '@/domain/passes/passFragments';
import type { UpsellPassInfo } from '@/domain/passes/upsell/UpsellPassInfo';
import { useFittingTrial } from '@/domain/passes/upsell/useFittingTrial';

/**
 * The pass whose trial begins with the booking. The guest may change to another of the host's. While the booking as it
 * stands is none to begin with, there is no pass, but the reason.
 */
export function usePassUpsell(
  listing: BookedListing,
  received: UpsellPassInfo | undefined,
  guestPass: GuestPass | null | undefined,
) {
  const [chosen, setChosen] = useState(received?.hostPass ? received : undefined);
  const bookingConfig = useCheckoutStore((state) => state.bookingConfig);
  const amenities = useCheckoutStore((state) => state.amenities);
  const promoCodeId = useCheckoutStore((state) => state.promoCode?.id);
  const setHasPassUpsell = useCheckoutStore((state) => state.setHasPassUpsell);

  const { trial, whyNot, check } = useFittingTrial(chosen, guestPass, {
    bookingConfig,
    listingId: listing.id,
    listingTimezone: listing.time_zone,
    amenityIds: chosenIdsOf(amenities),
    promoCodeId,
  });

  const hasPassUpsell = !!trial;
  useEffect(() => setHasPassUpsell(hasPassUpsell), [hasPassUpsell, setHasPassUpsell]);

  const changePass = (hostPass: HostPassV2) =>
    setChosen(
      (info) =>
        info && {
          ...info,
          hostPass,
          passPricing: info.allPassesPricing.find(({ id }) => String(id) === String(hostPass.id)),
        },
    );
  return {
    /** Holds on after a change of the booking that leaves it out. */
    chosen,
    upsellPassInfo: trial,
    whyNot,
    check,
    changePass,
  };
}
