/*
 * Turns a checkout extra into a record whose price is split into a flat and an hourly amount, of
 * which at most one differs from 0.
 */
import { PriceTypeEnum } from '@/core/enums/listing';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';

/** Whether the host has made the extra up: the catalogue has one name for all of these. */
export const isCustomAmenity = ({ amenity }: Pick<CheckoutAmenity, 'amenity'>) =>
  amenity?.name === 'Additional Backyard';

export function describeAmenityForTrack(extra: CheckoutAmenity) {
  const { title, description, price_amount, price_type } = extra;
  // A missing price counts as 0, so such an extra is no fee and passes for preselected.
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
    isCustomAmenity: isCustomAmenity(extra),
    isFee: price > 0,
    wasPreSelected: price === 0,
  };
}
