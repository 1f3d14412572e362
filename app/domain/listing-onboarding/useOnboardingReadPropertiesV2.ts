import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { listingOnboardingScreenQuery } from './onboardingScreenDocuments';

type Step = {
  /** The words on parking go by a name that is no step's. */
  screenName: OnboardingScreenName | 'V2GuestParking' | undefined;
  listingId: string | number | undefined;
};

/** The server's words for a step of the onboarding. A screen has its own in place of those that are missing. */
export function useOnboardingReadPropertiesV2({ screenName, listingId }: Step) {
  const { data, loading } = useQuery(listingOnboardingScreenQuery, {
    variables: { input: { listingId: listingId ?? '', onboardingScreenName: screenName ?? '' } },
    skip: !listingId || !screenName,
    context: ownErrors.context,
  });

  const answer = data?.listingOnboardingScreen;
  const readProperties =
    answer?.__typename === 'GetListingOnboardingScreenResponse'
      ? answer.listingOnboardingScreen.onboardingScreen.readProperties
      : [];
  const find = (name: string) => readProperties.find(({ fieldName }) => fieldName === name);

  return {
    readProperties,
    title: find('title')?.label ?? undefined,
    subtitle: find('subtitle')?.sublabel ?? undefined,
    loading,
  };
}
