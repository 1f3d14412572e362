import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingConfirmationScreen: { booking: ConfirmedBooking };
  }
}

export function BookingConfirmationScreen() {
  return <NotBuiltYet title="Booking confirmation" />;
}
