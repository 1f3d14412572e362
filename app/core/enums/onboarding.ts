/*
 * Supplies the vocabularies for listing a space: the state of a server job, the steps before and
 * after going live, and the verdict on a photo.
 */
import { enumOf } from './enumOf';

/** The state of a job on the server. */
export const LoadingState = enumOf('COMPLETED', 'NOT_PROCESSING', 'PROCESSING');
export type LoadingState = keyof typeof LoadingState;

/** The steps of listing a space, in both generations. The route of each is "Onboarding_" and its name. */
export const OnboardingScreenName = enumOf(
  'Availability',
  'Details',
  'GuestCount',
  'ListingType',
  'Location',
  'Photos',
  'Price',
  'StartDate',
  'Title',
  'Verification',
  'V2_AddPhotos',
  'V2_AllowedActivities',
  'V2_AvailabilitySettings',
  'V2_BasePrice',
  'V2_Basics',
  'V2_BasicsIntro',
  'V2_BookingPreferences',
  'V2_BookingSetupIntro',
  'V2_CancellationPolicy',
  'V2_VextaBranding',
  'V2_VextaPricing',
  'V2_FullPriceList',
  'V2_GuestArrival',
  'V2_GuestCapacity',
  'V2_GuestDemographics',
  'V2_InstantBookingOptIn',
  'V2_ListingDescription',
  'V2_ListingSubType',
  'V2_ListingTitle',
  'V2_LocationInput',
  'V2_OffPeakPricing',
  'V2_PrivacyLevel',
  'V2_ReadyToGoLive',
  'V2_RestroomAccess',
  'V2_SpaceShowcaseIntro',
  'V2_SpecialFeatures',
  'V2_YouAreLive',
);
/**
 * These texts end up in route names: 'V2_BasePrice' belongs to the route
 * "Onboarding_V2_BasePrice", so renaming a step means renaming its route too.
 */
export type OnboardingScreenName = keyof typeof OnboardingScreenName;

export const PhotoResponseStatus = enumOf('BAD', 'GOOD', 'NEEDS_IMPROVEMENT');
export type PhotoResponseStatus = keyof typeof PhotoResponseStatus;

/**
 * Each of these names is also in `TargetScreen` of manage.ts, so a step can be passed as a target
 * without a mapping. A name added here alone would break that.
 */
export const PostOnboardingStepName = enumOf(
  'Access',
  'Amenities',
  'Availability',
  'Calendar',
  'Description',
  'GuestRules',
  'Membership',
  'Parking',
  'Payments',
  'Photos',
  'Privacy',
  'Rules',
  'SpaceFeatures',
  'StarterKit',
  'Videos',
);
export type PostOnboardingStepName = keyof typeof PostOnboardingStepName;
