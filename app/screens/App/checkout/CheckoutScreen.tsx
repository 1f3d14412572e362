/*
 * Shows a placeholder with the title "Checkout" and declares which parameters the route
 * BookingDetailsScreen takes; the placeholder itself reads none of them.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingDetailsScreen: BookingParams & {
      mode?: 'special_offer_checkout';
      customPrice?: number;
      messageSentId?: number;
      customOnBack?: () => void;
      isPaidPartnership?: boolean;
      surveyResponse?: unknown;
      submitCaption?: string;
    };
  }
}

export function CheckoutScreen() {
  return <NotBuiltYet title="Checkout" />;
}
