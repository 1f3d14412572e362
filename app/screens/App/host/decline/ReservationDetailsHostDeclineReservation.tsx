import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ReservationDetailsHostDeclineReservation: {
      reservation: unknown;
      guestPass?: unknown;
      afterChange?: () => void;
    };
  }
}

export function ReservationDetailsHostDeclineReservation() {
  return <NotBuiltYet title="Decline request" />;
}
