import { Localization } from '@/core/localization/Localization';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';
import { formatRoundedDisplayCurrency } from '@/domain/pricing/roundedPrices';

export type FooterPrice = {
  bookingConfig: Partial<BookingConfig>;
  totalGuests: number;
  /** Of the whole booking, absent until it is known. A pass may pay for all of it. */
  subtotal?: number | null;
  /** Of an hour or a day. */
  modifiedPrice?: number | null;
};

/**
 * One guest is what the page starts from, so the party counts as chosen from two. What costs nothing for one has no
 * price by the hour either.
 */
export const isBookingPriced = ({ bookingConfig, totalGuests, subtotal }: FooterPrice) =>
  !!(bookingConfig.selectedDate && bookingConfig.startTime && bookingConfig.endTime) &&
  subtotal != null &&
  (totalGuests > 1 || subtotal === 0);

export function getDisplayPrice({ countryCode, ...price }: FooterPrice & { countryCode?: string | null }) {
  const amount = isBookingPriced(price) ? price.subtotal : price.modifiedPrice;
  return formatRoundedDisplayCurrency(Localization(countryCode).formatCurrency, amount);
}
