import { OnboardingScreenName } from '@/core/enums/onboarding';
import { askServer } from '@/core/graphql/askServer';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { getListingOnboardingScreens } from '@/domain/listing-onboarding/onboardingScreenDocuments';

/** Whether a host may have been through this step before, and have saved more than the server tells. */
export async function mayBeAnswered(client: GraphQLClient, listingId: string | number) {
  const input = {
    listingId,
    onboardingV2: true,
    requestAvailabilityScreen: true,
    requestVerificationScreen: true,
  };
  const answer = await askServer(client, getListingOnboardingScreens, { input }, 'no-cache');
  const steps = answer?.listingOnboardingScreens.listingOnboardingScreens;
  const step = steps?.find(
    ({ onboardingScreen }) => onboardingScreen.name === OnboardingScreenName.V2_InstantBookingOptIn,
  );
  return step?.isCompleted !== false;
}
