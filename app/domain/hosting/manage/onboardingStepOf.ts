import type { TargetScreen } from '@/core/enums/manage';

/** The settings that are changed on the step of the onboarding that first asked for them. */
export const onboardingStepOf = {
  Access: 'Onboarding_V2_GuestAccess',
  Amenities: 'Onboarding_V2_SpecialFeatures',
  Availability: 'Onboarding_V2_AvailabilitySettings',
  BookingRestrictions: 'Onboarding_V2_BookingPreferences',
  BrandingAndSignage: 'Onboarding_V2_WelcomeKit',
  CancellationPolicy: 'Onboarding_V2_CancellationPolicy',
  GuestCheckIn: 'Onboarding_V2_GuestCheckin',
  GuestCheckInFlow: 'Onboarding_V2_GuestParking',
  GuestRules: 'Onboarding_V2_AllowedActivities',
  InstantBookSettings: 'Onboarding_V2_InstantBookingOptIn',
  Parking: 'Onboarding_V2_GuestParking',
  Photos: 'Onboarding_V2_AddPhotos',
  PoolDetails: 'Onboarding_V2_Basics',
  Privacy: 'Onboarding_V2_PrivacyLevel',
  Restroom: 'Onboarding_V2_RestroomAccess',
  Rules: 'Onboarding_V2_AllowedActivities',
  SpaceFeatures: 'Onboarding_V2_Basics',
  StarterKit: 'Onboarding_V2_WelcomeKit',
} as const satisfies { [Target in TargetScreen]?: `Onboarding_${string}` };
