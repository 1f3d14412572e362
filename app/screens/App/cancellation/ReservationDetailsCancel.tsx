/*
 * Registers the route for cancelling a booking, with the parameters that callers may pass, and
 * shows a placeholder screen.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetailsCancel: {
      bookingData: unknown;
      guestPass?: unknown;
      afterChange?: () => void;
      isRequestInstead?: boolean;
      klarnaFee?: number;
      paidWithKlarna?: boolean;
    };
  }
}

export function ReservationDetailsCancel() {
  return <NotBuiltYet title="Cancel booking" />;
}
