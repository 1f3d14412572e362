import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingFlowParams } from '@/domain/booking-entry/BookingFlowParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectPremiumAmenitiesScreen: BookingFlowParams;
  }
}

export function SelectPremiumAmenitiesScreen() {
  return <NotBuiltYet title="Premium amenities" />;
}
