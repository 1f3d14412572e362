import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    ContactHost: BookingFlowParams & { autoFillMessage?: boolean };
  }
}

export function SendAnInquiryScreen() {
  return <NotBuiltYet title="Contact the host" />;
}
