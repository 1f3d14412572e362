/*
 * Introduces the last of the three parts of onboarding and leads on to the guest capacity step. It
 * needs no listing, keeps no state and saves nothing, so it isn't wrapped in forListing.
 */
import { openStep } from '@/core/onboarding/openStep';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';
import { PartIntro } from '@/screens/App/host/onboarding-v2/milestones/PartIntro';

declare module '@/core/navigation/routes' {
  interface RootRoutes {
    Onboarding_V2_BookingSetupIntro: OnboardingStepParams | undefined;
  }
}

export function OnboardingBookingSetupIntro() {
  return (
    <PartIntro
      caption="Step 3 of 3"
      title="Finally, let’s set you up for bookings!"
      description="Set your pricing, availability & house rules. we’ll take care of the rest."
      onContinue={() => openStep('Onboarding_V2_GuestCapacity')}
    />
  );
}
