/*
 * Works out what an hour costs on a given date. getHourlyPrice is the way in that looks at the
 * day; getDiscountPrice takes the percentage off whatever the day is.
 */
import { WEEK_DAYS } from '@/core/constants';

type DiscountDay = { day_number: number; discount_percentage: number };
type Discounts = { discount_days?: readonly DiscountDay[] | null };
type PricedListing = Discounts & { hourly_price: number };

/** A listing's weekday discount. It has one percentage, the first entry's, on all of its days. */
export const PaymentService = {
  isDiscountEnabled: (listing: Discounts) => !!listing.discount_days?.length,

  isDiscountEnabledOnDate(listing: Discounts, date: Date) {
    // getDay gives 0 for Sunday, which the listing's days count as 7. The weekday is that of the
    // device's time zone.
    const weekday = date.getDay() || WEEK_DAYS.Sun;
    return listing.discount_days?.some(({ day_number }) => day_number === weekday) ?? false;
  },

  getDiscountPercentage: (listing: Discounts) => listing.discount_days?.[0]?.discount_percentage ?? 0,

  // 50 at 10 percent is 50 - 0.5 * 10 = 45. Nothing is rounded, and without discount days the
  // price stays whole.
  getDiscountPrice: (listing: PricedListing): number =>
    listing.hourly_price - (listing.hourly_price / 100) * PaymentService.getDiscountPercentage(listing),

  getHourlyPrice: (listing: PricedListing, date?: Date | null): number =>
    date && PaymentService.isDiscountEnabledOnDate(listing, date)
      ? PaymentService.getDiscountPrice(listing)
      : listing.hourly_price,
};
