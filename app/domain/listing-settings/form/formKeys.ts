import type { ListingTypePropertiesCategory } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';

/** Names one form of a listing's settings. */
export type FormKey =
  | 'space-details'
  | 'space-features'
  | 'restroom'
  | 'privacy'
  | 'parking'
  | 'pool-type'
  | 'space-basic'
  | 'space-special-features'
  | 'allowed'
  | 'guest-rules'
  | 'availability'
  | 'booking-preferences'
  | 'cancellation-policy';

type ByFormKey<Value> = { [Key in FormKey]?: Value };

const CATEGORY_BY_FORM_KEY: ByFormKey<ListingTypePropertiesCategory> = {
  'space-details': 'SpaceDetails',
  'space-features': 'Features',
  restroom: 'Restroom',
  privacy: 'Privacy',
  parking: 'Parking',
};

const CATEGORY_BY_FORM_KEY_V2: ByFormKey<ListingTypePropertiesCategory> = {
  restroom: 'V2Restroom',
  privacy: 'V2Privacy',
  parking: 'V2GuestParking',
  'pool-type': 'V2ListingPoolType',
  'space-basic': 'V2SpaceDetails',
  'space-special-features': 'V2Features',
  allowed: 'V2Allowed',
  'guest-rules': 'V2GuestRules',
  availability: 'V2Availability',
  'booking-preferences': 'V2BookingPreferences',
  'cancellation-policy': 'V2CancellationPolicy',
};

/** Some forms exist in one generation only, and are then shown in both. */
export const getLoadedCategory = (key: FormKey | undefined, isOnboardingV2: boolean) => {
  if (!key) return undefined;
  const [first, second] = isOnboardingV2
    ? [CATEGORY_BY_FORM_KEY_V2, CATEGORY_BY_FORM_KEY]
    : [CATEGORY_BY_FORM_KEY, CATEGORY_BY_FORM_KEY_V2];
  return first[key] ?? second[key];
};

/**
 * The first onboarding has the one form "space-details". Any other step is of the second, and the hub opens it also
 * where hosts list their spaces by the first.
 */
export const getStepCategory = (key: FormKey | undefined) => getLoadedCategory(key, true);

/** A live listing's settings are saved under their first names, whichever generation loaded them. */
export const getManagedCategory = (key: FormKey) => getLoadedCategory(key, false);

/** The names under which the server keeps a form's texts. The one for parking is not the name of a step. */
export const SCREEN_NAME_BY_FORM_KEY: ByFormKey<OnboardingScreenName | 'V2GuestParking'> = {
  restroom: OnboardingScreenName.V2_RestroomAccess,
  privacy: OnboardingScreenName.V2_PrivacyLevel,
  parking: 'V2GuestParking',
  'pool-type': OnboardingScreenName.V2_ListingSubType,
  'space-basic': OnboardingScreenName.V2_Basics,
  'space-special-features': OnboardingScreenName.V2_SpecialFeatures,
  allowed: OnboardingScreenName.V2_AllowedActivities,
  'guest-rules': OnboardingScreenName.V2_GuestDemographics,
  availability: OnboardingScreenName.V2_AvailabilitySettings,
  'booking-preferences': OnboardingScreenName.V2_BookingPreferences,
  'cancellation-policy': OnboardingScreenName.V2_CancellationPolicy,
};

type FormHeader = {
  title?: string;
  /** What the button saves: it reads "Save" and then this. */
  buttonLabel: string;
};

/** What a form is called where the server has no words for it. */
export const FORM_HEADERS: ByFormKey<FormHeader> = {
  'space-details': { title: 'Tell us about your space!', buttonLabel: 'details' },
  'space-features': { title: 'What makes your space special?', buttonLabel: 'features' },
  restroom: {
    title: 'What kind of restroom access will your guests have?',
    buttonLabel: 'restroom settings',
  },
  privacy: { title: 'How private would you say your space is?', buttonLabel: 'privacy setting' },
  parking: { buttonLabel: 'parking settings' },
  // The server has no texts for a listing that doesn't exist yet.
  'pool-type': { title: 'Tell us about your pool', buttonLabel: 'kind of pool' },
};
