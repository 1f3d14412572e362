import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectBookingOptionScreen: BookingFlowParams;
  }
}

export function SelectBookingOptionScreen() {
  return <NotBuiltYet title="Booking options" />;
}
