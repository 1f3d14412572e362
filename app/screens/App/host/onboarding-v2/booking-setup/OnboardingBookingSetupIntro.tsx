import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BookingSetupIntro: OnboardingStepParams | undefined;
  }
}

export function OnboardingBookingSetupIntro() {
  return <NotBuiltYet title="Set up bookings" />;
}
