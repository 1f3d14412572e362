import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SendMessageToHost: BookingParams;
  }
}

export function SendMessageToHost() {
  return <NotBuiltYet title="Message to the host" />;
}
