import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BookingPreferences: OnboardingStepParams | undefined;
  }
}

export function OnboardingBookingPreferences() {
  return <NotBuiltYet title="Booking preferences" />;
}
