import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectMembershipScreen: BookingParams;
  }
}

export function SelectMembershipScreen() {
  return <NotBuiltYet title="Choose a membership" />;
}
