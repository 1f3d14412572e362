/*
 * Ties the names of the onboarding routes to their screens and renders them as one group of a
 * stack. Each entry is a function around a require, so importing the table loads none of these
 * screens; that waits until an entry is called.
 */
import type { RootStack } from '@/core/navigation/routes';
import { stepLayout } from '@/domain/listing-onboarding/steps/stepLayout';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

/**
 * With satisfies the entries are checked, yet the constant's type still lists these exact route
 * names.
 */
export const onboardingScreens = {
  OnboardingIntro: () => require('./intro/OnboardingIntro').OnboardingIntro,
  Onboarding_Location: () => require('./basics/OnboardingLocation').OnboardingLocation,
  Onboarding_Details: () => require('./basics/OnboardingDetails').OnboardingDetails,
  Onboarding_ListingType: () => require('./basics/OnboardingType').OnboardingType,
  Onboarding_GuestCount: () => require('./booking-setup/OnboardingGuests').OnboardingGuests,
  Onboarding_Price: () => require('./booking-setup/OnboardingPrice').OnboardingPrice,
  Onboarding_Title: () => require('./showcase/OnboardingTitle').OnboardingTitle,
  Onboarding_Photos: () => require('./showcase/OnboardingPhotos').OnboardingPhotos,
  Onboarding_StartDate: () => require('./go-live/OnboardingStartDate').OnboardingStartDate,
  Onboarding_Availability: () => require('./booking-setup/OnboardingAvailability').OnboardingAvailability,
  Onboarding_Verification: () => require('./go-live/OnboardingVerification').OnboardingVerification,
  AllSet: () => require('./go-live/OnboardingAllSet').OnboardingAllSet,
} satisfies ScreenTable;

/**
 * Call this inside a navigator rather than rendering it as a component: React Navigation takes
 * only screens, groups and fragments as children.
 */
export function renderOnboardingStack(Stack: RootStack) {
  return (
    <Stack.Group screenOptions={{ gestureEnabled: false }} screenLayout={stepLayout}>
      {renderScreens(Stack, onboardingScreens)}
    </Stack.Group>
  );
}
