import type { RootStack } from '@/core/navigation/routes';
import { StepWhenReached } from '@/domain/listing-onboarding/steps/StepWhenReached';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

export const onboardingScreens = {
  OnboardingIntro: () => require('./OnboardingIntro').OnboardingIntro,
  Onboarding_Location: () => require('./OnboardingLocation').OnboardingLocation,
  Onboarding_Details: () => require('./OnboardingDetails').OnboardingDetails,
  Onboarding_ListingType: () => require('./OnboardingType').OnboardingType,
  Onboarding_GuestCount: () => require('./OnboardingGuests').OnboardingGuests,
  Onboarding_Price: () => require('./OnboardingPrice').OnboardingPrice,
  Onboarding_Title: () => require('./OnboardingTitle').OnboardingTitle,
  Onboarding_Photos: () => require('./OnboardingPhotos').OnboardingPhotos,
  Onboarding_StartDate: () => require('./OnboardingStartDate').OnboardingStartDate,
  Onboarding_Availability: () => require('./OnboardingAvailability').OnboardingAvailability,
  Onboarding_Verification: () => require('./OnboardingVerification').OnboardingVerification,
  AllSet: () => require('./OnboardingAllSet').OnboardingAllSet,
} satisfies ScreenTable;

export function renderOnboardingStack(Stack: RootStack) {
  return (
    <Stack.Group
      screenOptions={{ gestureEnabled: false }}
      screenLayout={({ route, children }) => (
        <StepWhenReached routeName={route.name}>{children}</StepWhenReached>
      )}
    >
      {renderScreens(Stack, onboardingScreens)}
    </Stack.Group>
  );
}
