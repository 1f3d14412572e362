import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Dips:
      | {
          status?: string;
          bookingId?: string | number | null;
          successfulBookingId?: string | number | null;
          openRequestRefundModal?: boolean | null;
        }
      | undefined;
  }
}

export function DipsScreen() {
  return <NotBuiltYet title="Your bookings" />;
}
