import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectGuestsScreen: BookingFlowParams;
  }
}

export function SelectGuestsScreen() {
  return <NotBuiltYet title="Who is coming" />;
}
