import { appStore } from '@/core/stores/appStore';

/** What both generations of the onboarding ask for: the step in the first, and in the second. */
const STEPS = {
  photos: ['Onboarding_Photos', 'Onboarding_V2_AddPhotos'],
  title: ['Onboarding_Title', 'Onboarding_V2_ListingTitle'],
  price: ['Onboarding_Price', 'Onboarding_V2_BasePrice'],
  guests: ['Onboarding_GuestCount', 'Onboarding_V2_GuestCapacity'],
  address: ['Onboarding_Location', 'Onboarding_V2_LocationInput'],
} as const;

/** The step on which a host is asked for it while they list a space. */
export const stepFor = <Asked extends keyof typeof STEPS>(asked: Asked) =>
  STEPS[asked][appStore.getState().onboardingV2 ? 1 : 0];
