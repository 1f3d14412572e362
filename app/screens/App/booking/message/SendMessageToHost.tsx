import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SendMessageToHost: BookingFlowParams;
  }
}

export function SendMessageToHost() {
  return <NotBuiltYet title="Message to the host" />;
}
