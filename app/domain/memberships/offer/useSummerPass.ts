import { PurchaseSource } from '@/core/enums/membership';
import { FeatureFlags, getFeatureFlagFromList } from '@/core/flags/FeatureFlags';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import type { PremiumInfoInput } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getEntryCopy, getOfferCopies } from './offerCopy';
import { premiumInfoQuery } from './premiumInfoQuery';

type Options = {
  input?: PremiumInfoInput;
  entryPoint?: PurchaseSource;
  /** Of the listing that is being booked. */
  countryCode?: string;
  skip?: boolean;
};

/** The way to the membership offers: whether there is one, and what its card says. */
export function useSummerPassEntry({
  input = {},
  entryPoint = PurchaseSource.OTHER,
  countryCode,
  skip = false,
}: Options = {}) {
  // The app has loaded the flags at its start. Asking anew would hold up the offer, and with it Home.
  const flags = useQuery(featureFlagsQuery, {
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  const isOn = getFeatureFlagFromList(flags.data?.featureFlagsForUser, FeatureFlags.SUMMER_PASS);
  const isAsked = isOn && !skip;
  const { data, loading, refetch } = useQuery(premiumInfoQuery, {
    variables: { input },
    fetchPolicy: 'cache-first',
    skip: !isAsked,
    context: ownErrors.context,
  });
  const info = isAsked ? data?.premiumInfo : undefined;

  return {
    ...getEntryCopy(entryPoint, info, countryCode),
    info,
    mobileBanner: !!info?.mobileBanner,
    loading: flags.loading || loading,
    /** Never rejects. */
    async refetch() {
      // The client would send even a skipped query.
      if (isAsked) await refetch().catch(() => {});
    },
  };
}

/** The membership offers, ready to show. A refetch is quiet: `loading` stays false and the copy stays. */
export function useSummerPass(options?: Options) {
  const { info, ...entry } = useSummerPassEntry(options);
  const summerPassProps = getOfferCopies(info);
  const shouldShowSummerPass = !!(summerPassProps.passCopy ?? summerPassProps.monthlyCopy);
  return { ...entry, summerPassProps, shouldShowSummerPass };
}
