import { manageWords } from '../onboarding/manageWords';
import { secondSteps } from '../onboarding/secondSteps';
import type { Words } from '../onboarding/words';
import type { Category } from './Setting';

/** What stands above a category. Those of the second generation are steps, too. */
export const headings: Record<Category, Words> = {
  SpaceDetails: {
    title: 'Tell us about your {space}!',
    subtitle: 'Guests compare these basics first. A good guess is fine.',
  },
  Features: {
    title: 'What makes your {space} special?',
    subtitle: 'Choose everything that your guests can use.',
  },
  Restroom: {
    title: 'What kind of restroom access will your guests have?',
    subtitle: 'It is one of the first things they ask.',
  },
  Privacy: {
    title: 'How private would you say your {space} is?',
    subtitle: 'Be frank: guests like to know what to expect.',
  },
  Parking: manageWords.GuestParking,
  V2ListingPoolType: secondSteps.V2_ListingSubType,
  V2ListingCourtType: secondSteps.V2_ListingSubType,
  V2SpaceDetails: secondSteps.V2_Basics,
  V2Features: secondSteps.V2_SpecialFeatures,
  V2Restroom: secondSteps.V2_RestroomAccess,
  V2Privacy: secondSteps.V2_PrivacyLevel,
  V2Allowed: secondSteps.V2_AllowedActivities,
  V2GuestRules: secondSteps.V2_GuestDemographics,
  V2Availability: secondSteps.V2_AvailabilitySettings,
  V2BookingPreferences: secondSteps.V2_BookingPreferences,
  V2CancellationPolicy: secondSteps.V2_CancellationPolicy,
  V2GuestParking: manageWords.GuestParking,
};
