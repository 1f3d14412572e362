/*
 * Supplies the entry screen with suggestions for the current place, category and region, and tells
 * it which state to show. Answers are kept in a store by that key, so a known one appears at once,
 * even while it is being refreshed. A change of key, fee terms or day starts a request, and its
 * result flows back through the store. Loaded carousels are then let through one per frame.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { askServer } from '@/core/graphql/askServer';
import type { DiscoveryQuery } from '@/core/graphql/generated';
import { useApolloClient } from '@/core/graphql/hooks';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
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

/**
 * The fee terms and the day are stored with the answer, to tell later whether it still holds.
 */
type Answer = { discovery: DiscoveryQuery['discovery']; feeTerms: string; today: string };

// Not in the client's cache: that keeps one record a listing, but price and distance belong to the search.
const useAnswers = createUserStore<Partial<Record<string, Answer>>>(() => ({}));

export function useEntryDiscoveryContent() {
  const { latitude, longitude } = searchCentre(useSearchStore((state) => state.cachedLocation));
  const slug = useListingSearchStore((state) =>
    resolveEntrySpaceTypeSlug(state.searchInput?.input.space_type_slug),
  );
  const region = useLocaleStore((state) => state.region);
  // Identifies the content, not its freshness: new fee terms or a new day leave the key alone, so
  // the page keeps its scroll position.
  const contentKey = `${region} ${slug} ${latitude} ${longitude}`;
  const feeTerms = useFeeTerms();
  const today = useToday(DEVICE_ZONE);
  const known = useAnswers((answers) => answers[contentKey]);
  const client = useApolloClient();
  const request = useLatestRequest(contentKey);
  const [failedKey, setFailedKey] = useState<string>();
  // The failure is remembered with its key, so moving to another place clears it without a reset.
  const hasFailed = failedKey === contentKey;
  const discovery = known?.discovery;
  const isCurrent = known?.feeTerms === feeTerms && known.today === today;
  // What is known stays while its prices, or what is free today, are asked for again.
  const due = isCurrent ? undefined : `${contentKey} ${feeTerms} ${today}`;

  // Fee terms and day are those of the render that started the request. Should they change
  // meanwhile, the answer is stored under the old ones and does not pass for current. A late
  // answer is dropped before it can set either the store or the failure.
  async function load() {
    const isLate = request.begin();
    setFailedKey(undefined);
    const input = { latitude, longitude, space_type_slug: slug };
    const answer = await askServer(client, queryDiscovery, { input }, 'no-cache');
    if (isLate()) return;
    if (answer) useAnswers.setState({ [contentKey]: { discovery: answer.discovery, feeTerms, today } });
    else setFailedKey(contentKey);
  }

  // Lets the effect run the newest load while depending on nothing but what is due.
  const onDue = useEffectEvent(load);
  // A failure leaves due unchanged, so this does not repeat by itself; another attempt comes from
  // the button or from returning to the screen.
  useEffect(() => {
    if (due) void onDue();
  }, [due]);
  // Uses the plain flag and not the returned one, so a failed refresh is also tried again when
  // older content is still on show.
  useOnReturn(() => hasFailed && load());

  const collections: DiscoveryCollection[] = discovery?.trending_collections ?? [];
  const carousels: DiscoveryCarousel[] = discovery?.carousels ?? [];
  const revealed = useRevealedCount(carousels.length, contentKey);

  // A failure is reported just when there is nothing to show instead. Listings are looked for in
  // all carousels, revealed or not, or the empty notice would flash before the first one. With 5
  // carousels and 2 revealed, 2 are visible and 3 pending; if a refresh brings fewer than are
  // revealed, pending stops at 0.
  return {
    /** Changes with the place and the category. */
    contentKey,
    showingFullSkeleton: !hasFailed && !discovery,
    hasFailed: hasFailed && !discovery,
    retry: load,
    collections,
    hasListings: carousels.some(({ pools }) => pools.length > 0),
    visibleCarousels: carousels.slice(0, revealed),
    pendingCarouselCount: Math.max(0, carousels.length - revealed),
  };
}

/** One more each frame: all carousels at once would hold up the screen. */
function useRevealedCount(total: number, key: string) {
  const [progress, setProgress] = useState({ key, count: 0 });
  // Progress made under another key counts as 0 in the very same render, so new content does not
  // start out with the old number revealed.
  const count = progress.key === key ? progress.count : 0;

  // Each new count runs this again and asks for the next frame, until the total is reached. The
  // cleanup cancels a frame that is still outstanding when the key changes or the screen goes
  // away.
  useEffect(() => {
    if (count >= total) return;
    const revealNext = () => setProgress({ key, count: count + 1 });
    const frame = requestAnimationFrame(revealNext);
    return () => cancelAnimationFrame(frame);
  }, [key, count, total]);

  return count;
}
