import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectBookingOptionScreen: BookingParams;
  }
}

export function SelectBookingOptionScreen() {
  return <NotBuiltYet title="Booking options" />;
}
