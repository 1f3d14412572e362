/*
 * Decides what an empty list says: that the search failed, that spaces are coming soon, or that
 * nothing was found. An empty result alone cannot tell the last two apart, so useIsFilteredOut
 * counts the listings around the same centre without the guest's other filters. NothingFound shows
 * a loader until that count answers, then picks the waitlist or the plain notice.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { DotsLoader, ListNotice } from '@/components';
import { useApolloClient } from '@/core/graphql/hooks';
import { useSearchStore } from '@/core/stores/searchStore';
import { NothingHere } from '@/domain/results/NothingHere';
import { DEFAULT_SPACE_TYPE } from '@/domain/search/categories/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import { countListings } from '@/domain/search/count/countListings';
import { FilterSpaceTypeKey } from '@/domain/search/filters/filterKeys';
import { searchCentre } from '@/domain/search/searchPlace';
import { WaitlistCard } from './WaitlistCard';

export const SEARCH_FAILED = "We couldn't load these spaces";

/**
 * The count is asked for only when the search succeeded, since NothingFound is not mounted after a
 * failure.
 */
export const ListEmptyComponent = ({ failed, onRetry }: { failed: boolean; onRetry(): void }) => (
  <BottomSheetScrollView contentContainerStyle={styles.content}>
    {failed ? (
      <ListNotice picture="ErrorNetwork" title={SEARCH_FAILED} action="Try again" onPress={onRetry} />
    ) : (
      <NothingFound />
    )}
  </BottomSheetScrollView>
);

function NothingFound() {
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type);
  const waitlistedUseCase = useCategoryStore((state) => state.waitlistedUseCase?.use_case.slug);
  // The default stands in for the waitlist details alone. The count below gets the slug that was
  // really chosen, or undefined.
  const { slug, waitlist_listing_type } = spaceType ?? DEFAULT_SPACE_TYPE;
  const isFilteredOut = useIsFilteredOut(spaceType?.slug, waitlistedUseCase);
  const hasWaitlist = Boolean(waitlist_listing_type || waitlistedUseCase);

  // Undefined means "not known yet" and must be told apart from false, which would flash the
  // waitlist too early.
  if (isFilteredOut === undefined) return <DotsLoader />;
  // The waitlist says "coming soon", which is wrong for spaces that are only filtered out.
  if (hasWaitlist && !isFilteredOut) return <WaitlistCard key={slug} isEmptyList />;
  return <NothingHere />;
}

/**
 * Whether there are listings around here that only the guest's filters, day or party leave out. Asked once the
 * list has come up empty; undefined until the answer.
 */
function useIsFilteredOut(spaceType?: string, useCase?: string) {
  const client = useApolloClient();
  const { latitude, longitude } = searchCentre(useSearchStore((state) => state.cachedLocation));
  const [answer, setAnswer] = useState<{ for: string; isFilteredOut: boolean }>();
  // The answer is stored with its question, as one string: a slug 'a' without a use case at 1, 2
  // becomes "a,,1,2".
  const question = [spaceType, useCase, latitude, longitude].join();

  // Cleanup marks a running count as late, so that an answer to a former question is dropped when
  // it arrives.
  useEffect(() => {
    let isLate = false;
    const tell = (isFilteredOut: boolean) => {
      if (!isLate) setAnswer({ for: question, isFilteredOut });
    };
    // A total above zero means that only the guest's choices hide listings. A failed count is told
    // as true as well, which ends the loader and avoids promising a waitlist on no evidence.
    countListings(
      client,
      { latitude, longitude },
      { [FilterSpaceTypeKey]: spaceType },
      { spaceType, useCases: useCase ? [useCase] : [] },
    ).then(
      (total) => tell(total > 0),
      () => tell(true),
    );
    return () => {
      isLate = true;
    };
  }, [client, question, spaceType, useCase, latitude, longitude]);

  // Right after a change the old answer is still in state; comparing questions hides it in that
  // render, before the effect has asked again.
  return answer?.for === question ? answer.isFilteredOut : undefined;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: presets[5] },
});
