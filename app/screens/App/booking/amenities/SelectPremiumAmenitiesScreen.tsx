import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SelectPremiumAmenitiesScreen: BookingParams;
  }
}

export function SelectPremiumAmenitiesScreen() {
  return <NotBuiltYet title="Premium amenities" />;
}
