import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { BookingParams } from '@/screens/App/booking/BookingParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    SurveyScreen: BookingParams;
  }
}

export function SurveyScreen() {
  return <NotBuiltYet title="A few questions" />;
}
