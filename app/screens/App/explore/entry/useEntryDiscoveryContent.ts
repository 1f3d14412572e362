import { useEffect, useState } from 'react';
import { useQuery } from '@/core/graphql/hooks';
import { useSearchStore } from '@/core/stores/searchStore';
import { resolveEntrySpaceTypeSlug } from '@/domain/search/categoriesConstants';
import type { DiscoveryCarousel, DiscoveryCollection } from '@/domain/search/discovery';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { queryDiscovery } from '@/domain/search/searchDocuments';
import { discoveryPosition } from './discoveryPosition';

export function useEntryDiscoveryContent() {
  const { latitude, longitude } = discoveryPosition(useSearchStore((state) => state.cachedLocation));
  const slug = useListingSearchStore((state) =>
    resolveEntrySpaceTypeSlug(state.searchInput?.input.space_type_slug),
  );
  const { data, loading, refetch } = useQuery(queryDiscovery, {
    variables: { input: { latitude, longitude, space_type_slug: slug } },
    notifyOnNetworkStatusChange: true,
    context: { skipGenericErrorHandler: true },
  });

  const discovery = data?.discovery;
  const collections: DiscoveryCollection[] = discovery?.trending_collections ?? [];
  const carousels: DiscoveryCarousel[] = discovery?.carousels ?? [];
  const contentKey = `${slug} ${latitude} ${longitude}`;
  const revealed = useRevealedCount(carousels.length, contentKey);

  return {
    /** Changes with the place and the category. */
    contentKey,
    showingFullSkeleton: loading && !discovery,
    hasFailed: !loading && !discovery,
    retry: () => void refetch().catch(() => {}),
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
