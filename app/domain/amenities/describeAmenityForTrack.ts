import { PriceTypeEnum } from '@/core/enums/listing';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';

/** What the catalogue calls an extra that the host has made up. */
const CUSTOM_AMENITY = 'Additional Backyard';

export function describeAmenityForTrack(extra: CheckoutAmenity) {
  const { title, description, price_amount, price_type, amenity } = extra;
  const price = price_amount ?? 0;
  const isFlatFee = price_type === PriceTypeEnum.Flat;
  const isHourlyFee = price_type === PriceTypeEnum.PerHour;
  return {
    amenityDescription: description,
    amenityFeeDetails: {
      flatFeeAmount: isFlatFee ? price : 0,
      hourlyFeeAmount: isHourlyFee ? price : 0,
      isFlatFee,
      isHourlyFee,
    },
    amenityName: title,
    isCustomAmenity: amenity?.name === CUSTOM_AMENITY,
    isFee: price > 0,
    wasPreSelected: price === 0,
  };
}
