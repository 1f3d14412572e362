import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectMembershipScreen: BookingFlowParams;
  }
}

export function SelectMembershipScreen() {
  return <NotBuiltYet title="Choose a membership" />;
}
