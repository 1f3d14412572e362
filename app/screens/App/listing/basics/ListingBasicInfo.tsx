import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

type Props = {
  distance?: number;
  onOpenHostProfile(): void;
  bookingConfig: BookingConfig;
  hostVerificationsLayout?: 'stacked' | 'inline';
  minReviewsToShow?: number;
};

export function ListingBasicInfo(_props: Props) {
  return null;
}
