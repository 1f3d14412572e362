import { ListingPoolPassPurchaseSuccessOverlay } from '@/domain/booking-entry/ListingPoolPassPurchaseSuccessOverlay';
import { useCheckoutNavigation } from '@/domain/booking-entry/useCheckoutNavigation';
import type { BookingConfig } from '@/domain/bookings/checkoutRecords';

type Props = { bookingConfig: BookingConfig; distance?: number; lfl?: string };

/** For the guest who returns to the page with a pass: its button begins their first booking. */
export function NewPassGreeting(booking: Props) {
  const { handleBookingOnPress } = useCheckoutNavigation(booking);
  return <ListingPoolPassPurchaseSuccessOverlay onRedeem={() => handleBookingOnPress()} />;
}
