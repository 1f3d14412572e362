/*
 * Adds the params of the `GuestRefund` route to `RootRoutes`; the screen shows a titled
 * `NotBuiltYet` and reads none of them.
 */
import { NotBuiltYet } from '@/components/NotBuiltYet';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    GuestRefund: {
      reservation: unknown;
      isBeingCancelledByGuest?: boolean;
      guestPass?: unknown;
      passInfo?: unknown;
      handleRefresh?: (changed: boolean) => void;
    };
  }
}

export function GuestRefund() {
  return <NotBuiltYet title="Your refund" />;
}
