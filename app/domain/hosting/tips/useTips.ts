/*
 * Loads the tips of one type together with the listing's details, and leaves out those that the
 * app can't open. Both tip queries are declared on each render, as hooks must be, but the one of
 * the other type is skipped.
 */
import { useEffect, useEffectEvent } from 'react';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import type { TipType } from './TipCard';
import { SUPPORTED_TIPS } from './tipDestinations';
import { listingDetailsForTipsAndPerformance, marketingTips, performanceTips } from './tipDocuments';

/** The tips of one type for a listing, asked for anew whenever their screen comes back to the front. */
export function useTips(type: TipType, listingId: string | null) {
  const { context } = ownErrors;
  // Null becomes 0 here, but it is never sent: without a listing, all three queries are skipped.
  const id = Number(listingId);
  const options = (isAsked: boolean) =>
    ({ variables: { data: { listing_id: id } }, skip: !listingId || !isAsked, context }) as const;

  const marketing = useQuery(marketingTips, options(type === 'Marketing'));
  const performance = useQuery(performanceTips, options(type === 'Performance'));
  const details = useQuery(listingDetailsForTipsAndPerformance, {
    variables: { id },
    skip: !listingId,
    context,
  });
  // The details count too, so tips appear only once their buttons can be given the listing.
  const loading = marketing.loading || performance.loading || details.loading;

  const isFocused = useIsScreenFocused();
  // Reads the latest type, listing and loading state without making the effect depend on them.
  // While the first request is on its way, gaining focus asks for nothing more.
  const renew = useEffectEvent(() => {
    if (!listingId || loading) return;
    (type === 'Marketing' ? marketing : performance).reload();
  });
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused]);

  const sellsMemberships = useFeatureFlag(FeatureFlags.MEMBERSHIPS, { onlyProd: true });
  const tips = marketing.data?.marketingTips ?? performance.data?.performanceTips ?? [];

  // `hasDetails` is also true after an error, so whoever waits for the details doesn't wait for
  // ever.
  return {
    loading,
    hasDetails: !!(details.data || details.error),
    listing: details.data?.myPool,
    tips: loading
      ? []
      : tips.filter(
          ({ slug }) =>
            SUPPORTED_TIPS.includes(slug) && (sellsMemberships || slug !== 'start-selling-memberships'),
        ),
  };
}
