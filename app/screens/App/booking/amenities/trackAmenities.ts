import { SegmentService } from '@/core/analytics/SegmentService';
import { PriceTypeEnum } from '@/core/enums/listing';
import { Localization } from '@/core/localization/Localization';
import { getCheckoutId } from '@/core/session/storedValues';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import type { ListingRecord } from '@/domain/listing-detail/ListingRecord';

type Visit = { listing: ListingRecord; searchId: string; fromScreen?: string };

const describe = ({ description, title, amenity, price_amount, price_type }: CheckoutAmenity) => {
  const isFlatFee = price_type === PriceTypeEnum.Flat;
  const isHourlyFee = price_type === PriceTypeEnum.PerHour;
  return {
    amenityDescription: description,
    amenityFeeDetails: {
      hourlyFeeAmount: isHourlyFee ? price_amount : 0,
      flatFeeAmount: isFlatFee ? price_amount : 0,
      isFlatFee,
      isHourlyFee,
    },
    amenityName: title,
    isCustomAmenity: amenity?.name === 'Additional Backyard',
    isFee: price_amount > 0,
    wasPreSelected: price_amount === 0,
  };
};

export async function trackAmenities(
  chosen: readonly CheckoutAmenity[],
  { listing, searchId, fromScreen }: Visit,
) {
  const checkoutId = await getCheckoutId();
  SegmentService.client?.userSubmittedAmenity({
    currency: Localization(listing.country_code).getCurrency(),
    checkoutId,
    listingId: listing.id,
    isMultiDip: false,
    searchId,
    enteredFromReservationEdit: fromScreen === 'Summary',
    amenities: chosen.map(describe),
  });
}
