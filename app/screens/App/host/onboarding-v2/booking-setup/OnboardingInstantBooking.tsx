import { NotBuiltYet } from '@/components/NotBuiltYet';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_InstantBookingOptIn: OnboardingStepParams | undefined;
  }
}

export function OnboardingInstantBooking() {
  return <NotBuiltYet title="Instant booking" />;
}
