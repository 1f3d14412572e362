import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { DotsLoader, ListNotice } from '@/components';
import { NothingHere } from '@/domain/results/NothingHere';
import { DEFAULT_SPACE_TYPE } from '@/domain/search/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { useIsFilteredOut } from './useIsFilteredOut';
import { WaitlistCard } from './WaitlistCard';

export const SEARCH_FAILED = "We couldn't load these spaces";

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
  const hasWaitlistedUseCase = useCategoryStore((state) => Boolean(state.waitlistedUseCase));
  const { slug, waitlist_listing_type } = spaceType ?? DEFAULT_SPACE_TYPE;
  const isFilteredOut = useIsFilteredOut(spaceType?.slug);

  if (hasWaitlistedUseCase) return <WaitlistCard key={slug} isEmptyList />;
  if (isFilteredOut === undefined) return <DotsLoader />;
  // What is there but filtered out is not "coming soon".
  if (waitlist_listing_type && !isFilteredOut) return <WaitlistCard key={slug} isEmptyList />;
  return <NothingHere />;
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: presets[5] },
});
