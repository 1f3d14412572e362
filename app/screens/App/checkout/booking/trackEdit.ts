/*
 * Reports which part of the booking the guest is about to edit, along with its original values.
 * The booking comes from the checkout store, not from the caller, and each part has its own event.
 */
import { sumGuests } from '@/components/utils/sumGuests';
import { SegmentService } from '@/core/analytics/SegmentService';
import { getCheckoutId } from '@/core/session/storedValues';
import { describeAmenityForTrack } from '@/domain/amenities/describeAmenityForTrack';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';

/** Tells what the booking was before the guest changes a part of it. */
export async function trackEdit(part: 'date' | 'guests' | 'amenities', listingId: string, searchId: string) {
  // Taken before the wait for the checkout id, so a save made in the meantime cannot change the
  // originals.
  const { bookingConfig, amenities } = checkoutStore.getState();
  const { adults, children, infants, pets } = partyOf(bookingConfig);
  const originalAmenities = amenities.map(describeAmenityForTrack);
  const checkoutId = await getCheckoutId();
  // These three ids go with each of the events, whichever part is edited.
  const visit = { checkoutId, searchId, listingId };
  const { client } = SegmentService;

  if (part === 'date') {
    client?.userPressedEditDateOnCheckoutConfirmation({
      ...visit,
      isMultiDip: false,
      originalDate: bookingConfig.selectedDate,
      originalStartTime: bookingConfig.startTime,
      originalEndTime: bookingConfig.endTime,
    });
  } else if (part === 'guests') {
    // The total is summed from the booking itself, while the separate counts come from partyOf.
    client?.userPressedEditGuestsOnCheckoutConfirmation({
      ...visit,
      isMultiDip: false,
      originalAdults: adults,
      originalChildren: children,
      originalInfants: infants,
      originalPets: pets,
      originalTotalGuests: sumGuests(bookingConfig),
    });
  } else {
    // Reached for amenities, the last of the three parts.
    client?.userPressedEditAmenitiesOnCheckoutConfirmation({ ...visit, originalAmenities });
  }
}
