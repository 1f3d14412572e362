import { sumGuests } from '@/components/utils/sumGuests';
import { SegmentService } from '@/core/analytics/SegmentService';
import { PriceTypeEnum } from '@/core/enums/listing';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { partyOf } from '@/domain/bookings/guests/partyOf';

const CUSTOM_AMENITY = 'Additional Backyard';

function describeAmenity({ title, description, price_amount, price_type, amenity }: CheckoutAmenity) {
  const price = price_amount ?? 0;
  const isFlatFee = price_type === PriceTypeEnum.Flat;
  const isHourlyFee = price_type === PriceTypeEnum.PerHour;
  return {
    amenityDescription: description,
    amenityName: title,
    amenityFeeDetails: {
      flatFeeAmount: isFlatFee ? price : 0,
      hourlyFeeAmount: isHourlyFee ? price : 0,
      isFlatFee,
      isHourlyFee,
    },
    wasPreSelected: price === 0,
    isCustomAmenity: amenity?.name === CUSTOM_AMENITY,
    isFee: price > 0,
  };
}

/** Tells what the booking was before the guest changes a part of it. */
export async function trackEdit(part: 'date' | 'guests' | 'amenities', listingId: string, searchId: string) {
  const { bookingConfig, amenities } = checkoutStore.getState();
  const { adults, children, infants, pets } = partyOf(bookingConfig);
  const originalAmenities = amenities.map(describeAmenity);
  const checkoutId = await getCheckoutId();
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
    client?.userPressedEditAmenitiesOnCheckoutConfirmation({ ...visit, originalAmenities });
  }
}
