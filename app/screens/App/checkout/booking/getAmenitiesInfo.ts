/*
 * Sums up the chosen amenities as counts and as a short line of text.
 */
import pluralize from 'pluralize';
import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';
import { chosenOf } from '@/domain/bookings/chosenAmenities';

type Amenity = Pick<CheckoutAmenity, 'id' | 'active'> & { price_amount?: number | null };

/** Counts what is chosen. What the guest's pass covers is free. */
export function getAmenitiesInfo(amenities: readonly Amenity[], coveredIds: readonly string[] = []) {
  const chosen = chosenOf(amenities);
  const total = chosen.length;
  // With three chosen at 20, 15 and no price, and the first covered by the pass, one is paid and
  // two are free: "3 amenities (1 paid)".
  const totalPaid = chosen.filter(
    ({ id, price_amount }) => (price_amount ?? 0) > 0 && !coveredIds.includes(id),
  ).length;
  const paid = totalPaid > 0 ? ` (${totalPaid} paid)` : '';
  return {
    total,
    totalPaid,
    totalFree: total - totalPaid,
    subtitle: `${pluralize('amenity', total, true)}${paid}`,
  };
}
