import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingDetailsScreen: BookingFlowParams & {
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

export function BookingDetailsScreen() {
  return <NotBuiltYet title="Checkout" />;
}
