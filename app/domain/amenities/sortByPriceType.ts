import type { CheckoutAmenity } from '@/domain/bookings/checkoutRecords';

/** Sorts behind the name of every price type. */
const LAST = '~';

/** What is paid once stands first, and what is paid by the hour last. */
export function sortByPriceType<Amenity extends CheckoutAmenity>(amenities: readonly Amenity[]) {
  const key = ({ price_type }: CheckoutAmenity) => price_type ?? LAST;
  return [...amenities].sort((one, other) => Number(key(one) > key(other)) - Number(key(one) < key(other)));
}
