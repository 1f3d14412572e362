/*
 * Registers the screens of this onboarding flow as one group of the root stack. A table maps each
 * route name to a function that returns the screen's component, and `renderScreens` makes stack
 * screens of its entries. The group gives them all the same layout and switches off the swipe
 * back. A step can be reached by navigation only if its route name is in the table.
 */
import type { RootStack } from '@/core/navigation/routes';
import { stepLayout } from '@/domain/listing-onboarding/steps/stepLayout';
import { renderScreens, type ScreenTable } from '@/screens/App/navigation/renderScreens';

/**
 * Each `require` sits inside a function, so importing this table does not load the screens; a
 * module is loaded when its function is called. The paths are plain literals because the bundler
 * has to find them without running the code. `satisfies` checks the entries against `ScreenTable`
 * but keeps the exact route names as the keys of the type.
 */
export const onboardingV2Screens = {
  Onboarding_V2_ListingType: () =>
    require('@/screens/App/host/onboarding/basics/OnboardingType').OnboardingType,
  Onboarding_V2_ListingSubType: () =>
    require('./basics/OnboardingPoolStructureType').OnboardingPoolStructureType,
  Onboarding_V2_BasicsIntro: () => require('./basics/OnboardingV2Intro').OnboardingV2Intro,
  Onboarding_V2_LocationInput: () => require('./basics/OnboardingAddress').OnboardingAddress,
  Onboarding_V2_GuestArrival: () => require('./basics/OnboardingV2Location').OnboardingV2Location,
  // This route and the four after it share one component, so whatever sets them apart has to come
  // from the route, and a change to `OnboardingDetails` reaches all five.
  Onboarding_V2_Basics: () =>
    require('@/screens/App/host/onboarding/basics/OnboardingDetails').OnboardingDetails,
  Onboarding_V2_SpecialFeatures: () =>
    require('@/screens/App/host/onboarding/basics/OnboardingDetails').OnboardingDetails,
  Onboarding_V2_RestroomAccess: () =>
    require('@/screens/App/host/onboarding/basics/OnboardingDetails').OnboardingDetails,
  Onboarding_V2_PrivacyLevel: () =>
    require('@/screens/App/host/onboarding/basics/OnboardingDetails').OnboardingDetails,
  Onboarding_V2_AllowedActivities: () =>
    require('@/screens/App/host/onboarding/basics/OnboardingDetails').OnboardingDetails,
  Onboarding_V2_SpaceShowcaseIntro: () =>
    require('./showcase/OnboardingSpaceShowcaseIntro').OnboardingSpaceShowcaseIntro,
  Onboarding_V2_AddPhotos: () => require('./showcase/OnboardingAddPhotosV2').OnboardingAddPhotosV2,
  Onboarding_V2_VextaBranding: () => require('./showcase/OnboardingVextaBranding').OnboardingVextaBranding,
  Onboarding_V2_ListingTitle: () => require('./showcase/OnboardingListingTitle').OnboardingListingTitle,
  Onboarding_V2_ListingDescription: () =>
    require('./showcase/OnboardingListingDescription').OnboardingListingDescription,
  Onboarding_V2_BookingSetupIntro: () =>
    require('./booking-setup/OnboardingBookingSetupIntro').OnboardingBookingSetupIntro,
  Onboarding_V2_ReadyToContinue: () =>
    require('./milestones/OnboardingReadyToContinue').OnboardingReadyToContinue,
  Onboarding_V2_GuestCapacity: () =>
    require('./booking-setup/OnboardingGuestCapacity').OnboardingGuestCapacity,
  Onboarding_V2_GuestDemographics: () =>
    require('./booking-setup/OnboardingGuestDemographics').OnboardingGuestDemographics,
  Onboarding_V2_VextaPricing: () => require('./pricing/OnboardingVextaPricing').OnboardingVextaPricing,
  Onboarding_V2_BasePrice: () => require('./pricing/OnboardingBasePrice').OnboardingBasePrice,
  Onboarding_V2_FullPriceList: () => require('./pricing/OnboardingFullPriceList').OnboardingFullPriceList,
  Onboarding_V2_OffPeakPricing: () => require('./pricing/OnboardingOffPeakPricing').OnboardingOffPeakPricing,
  Onboarding_V2_AvailabilitySettings: () =>
    require('./booking-setup/OnboardingAvailabilitySettings').OnboardingAvailabilitySettings,
  Onboarding_V2_BookingPreferences: () =>
    require('./booking-setup/OnboardingBookingPreferences').OnboardingBookingPreferences,
  Onboarding_V2_InstantBookingOptIn: () =>
    require('./booking-setup/OnboardingInstantBooking').OnboardingInstantBooking,
  Onboarding_V2_CancellationPolicy: () =>
    require('./booking-setup/OnboardingCancellationPolicy').OnboardingCancellationPolicy,
  Onboarding_V2_ReadyToGoLive: () => require('./go-live/OnboardingAllSetV2').OnboardingAllSetV2,
  Onboarding_V2_YouAreLive: () => require('./go-live/OnboardingLive').OnboardingLive,
  Onboarding_V2_GuestParking: () => require('./arrival/OnboardingGuestParking').OnboardingGuestParking,
  Onboarding_V2_GuestCheckin: () => require('./arrival/OnboardingGuestCheckin').OnboardingGuestCheckin,
  Onboarding_V2_GuestAccess: () => require('./arrival/OnboardingGuestAccess').OnboardingGuestAccess,
  Onboarding_V2_WelcomeKit: () => require('./arrival/OnboardingWelcomeKit').OnboardingWelcomeKit,
} satisfies ScreenTable;

/**
 * Called as a function and not rendered as a component, because a navigator accepts only screens,
 * groups and fragments as its direct children. The disabled gesture covers swiping alone: `goBack`
 * in code still leaves a step.
 */
export function renderOnboardingStackV2(Stack: RootStack) {
  return (
    <Stack.Group screenOptions={{ gestureEnabled: false }} screenLayout={stepLayout}>
      {renderScreens(Stack, onboardingV2Screens)}
    </Stack.Group>
  );
}
