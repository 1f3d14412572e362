import { PurchaseSource } from '@/core/enums/membership';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlags } from '@/core/flags/useFeatureFlags';
import type { PremiumInfoInput } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { getEntryCopy, getOfferCopies } from './offerCopy';
import { premiumInfoQuery } from './premiumInfoQuery';

type Options = { input?: PremiumInfoInput; entryPoint?: PurchaseSource; skip?: boolean };

/** The membership offers, ready to show. A refetch is quiet: `loading` stays false and the copy stays. */
export function useSummerPass({ input = {}, entryPoint = PurchaseSource.OTHER, skip = false }: Options = {}) {
  const flags = useFeatureFlags();
  const isAsked = flags.getFeatureFlag(FeatureFlags.SUMMER_PASS) && !skip;
  const { data, loading, refetch } = useQuery(premiumInfoQuery, {
    variables: { input },
    fetchPolicy: 'cache-first',
    skip: !isAsked,
  });
  const info = isAsked ? data?.premiumInfo : undefined;
  const summerPassProps = getOfferCopies(info);

  return {
    ...getEntryCopy(entryPoint, info),
    summerPassProps,
    shouldShowSummerPass: !!(summerPassProps.passCopy ?? summerPassProps.monthlyCopy),
    mobileBanner: !!info?.mobileBanner,
    loading: flags.loading || loading,
    /** Never rejects. */
    async refetch() {
      // The client would send even a skipped query.
      if (isAsked) await refetch().catch(() => {});
    },
  };
}
