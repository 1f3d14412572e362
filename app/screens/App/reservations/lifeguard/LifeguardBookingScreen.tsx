import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    LifeguardBookingScreen: {
      bookingId: number;
      lifeguardAvailabilityData: unknown;
      openRequestRefundModal?: boolean;
    };
  }
}

export function LifeguardBookingScreen() {
  return <NotBuiltYet title="Add a lifeguard" />;
}
