import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

type Props = { listingId: string; bookingConfig: BookingConfig };

export function ListingHostInfo(_props: Props) {
  return null;
}
