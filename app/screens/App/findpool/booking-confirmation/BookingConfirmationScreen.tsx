import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    BookingConfirmationScreen: { booking: unknown };
  }
}

export function BookingConfirmationScreen() {
  return <NotBuiltYet title="Booking confirmation" />;
}
