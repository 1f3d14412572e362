import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectGuestsScreen: BookingParams;
  }
}

export function SelectGuestsScreen() {
  return <NotBuiltYet title="Who is coming" />;
}
