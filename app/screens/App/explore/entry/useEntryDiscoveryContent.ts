import { useEffect, useState } from 'react';
import type { DiscoveryQuery } from '@/core/graphql/generated';
import { useQuery } from '@/core/graphql/hooks';
import { useLocaleStore } from '@/core/localization/localeStore';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { createUserStore } from '@/core/stores/createUserStore';
import { useSearchStore } from '@/core/stores/searchStore';
import { useFeeTerms } from '@/domain/pricing/useFeeTerms';
import { resolveEntrySpaceTypeSlug } from '@/domain/search/categories/categoriesConstants';
import type { DiscoveryCarousel, DiscoveryCollection } from '@/domain/search/discovery';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { queryDiscovery } from '@/domain/search/searchDocuments';
import { searchCentre } from '@/domain/search/searchPlace';

type Answer = { discovery: DiscoveryQuery['discovery']; feeTerms: string };

// Not in the client's cache: that keeps one record a listing, but price and distance belong to the search.
const useAnswers = createUserStore<Partial<Record<string, Answer>>>(() => ({}));

export function useEntryDiscoveryContent() {
  const { latitude, longitude } = searchCentre(useSearchStore((state) => state.cachedLocation));
  const slug = useListingSearchStore((state) =>
    resolveEntrySpaceTypeSlug(state.searchInput?.input.space_type_slug),
  );
  const region = useLocaleStore((state) => state.region);
  const contentKey = `${region} ${slug} ${latitude} ${longitude}`;
  const feeTerms = useFeeTerms();
  /** With these the question left whose answer is awaited. */
  const [askedTerms, setAskedTerms] = useState(feeTerms);
  const known = useAnswers((answers) => answers[contentKey]);
  const { data, loading, reload } = useQuery(queryDiscovery, {
    variables: { input: { latitude, longitude, space_type_slug: slug } },
    fetchPolicy: 'no-cache',
    // What is known stays while its prices are asked for again.
    skip: known?.feeTerms === askedTerms,
    onCompleted: ({ discovery }) =>
      useAnswers.setState({ [contentKey]: { discovery, feeTerms: askedTerms } }),
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });
  if (!loading && askedTerms !== feeTerms) setAskedTerms(feeTerms);
  useOnReturn(() => known && known.feeTerms !== feeTerms && !loading && reload());

  const discovery = known?.discovery ?? data?.discovery;
  const collections: DiscoveryCollection[] = discovery?.trending_collections ?? [];
  const carousels: DiscoveryCarousel[] = discovery?.carousels ?? [];
  const revealed = useRevealedCount(carousels.length, contentKey);

  return {
    /** Changes with the place and the category. */
    contentKey,
    showingFullSkeleton: loading && !discovery,
    hasFailed: !loading && !discovery,
    retry: reload,
    collections,
    hasListings: carousels.some(({ pools }) => pools.length > 0),
    visibleCarousels: carousels.slice(0, revealed),
    pendingCarouselCount: Math.max(0, carousels.length - revealed),
  };
}

/** One more each frame: all carousels at once would hold up the screen. */
function useRevealedCount(total: number, key: string) {
  const [progress, setProgress] = useState({ key, count: 0 });
  const count = progress.key === key ? progress.count : 0;

  useEffect(() => {
    if (count >= total) return;
    const revealNext = () => setProgress({ key, count: count + 1 });
    const frame = requestAnimationFrame(revealNext);
    return () => cancelAnimationFrame(frame);
  }, [key, count, total]);

  return count;
}
