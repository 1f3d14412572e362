import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ContactHost: BookingParams & { autoFillMessage?: boolean };
  }
}

export function SendAnInquiryScreen() {
  return <NotBuiltYet title="Contact the host" />;
}
