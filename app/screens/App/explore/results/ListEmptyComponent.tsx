import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets } from 'korvane';
import { StyleSheet } from 'react-native';
import { DEFAULT_SPACE_TYPE } from '@/domain/search/categoriesConstants';
import { useCategoryStore } from '@/domain/search/categoryStore';
import { Notice } from '@/screens/App/explore/Notice';
import { WaitlistCard } from './WaitlistCard';

export const NOTHING_HERE = 'Nothing in this area';
export const SEARCH_FAILED = "We couldn't load these spaces";

export function ListEmptyComponent({ failed, onRetry }: { failed: boolean; onRetry(): void }) {
  const spaceType = useCategoryStore((state) => state.selectedSpaceType?.space_type) ?? DEFAULT_SPACE_TYPE;
  const hasWaitlistedUseCase = useCategoryStore((state) => Boolean(state.waitlistedUseCase));

  return (
    <BottomSheetScrollView contentContainerStyle={styles.content}>
      {failed ? (
        <Notice
          picture="ErrorNetwork"
          title={SEARCH_FAILED}
          message="Check your connection and try again."
          action="Try again"
          onPress={onRetry}
        />
      ) : spaceType.waitlist_listing_type || hasWaitlistedUseCase ? (
        <WaitlistCard key={spaceType.slug} isEmptyList />
      ) : (
        <Notice
          picture="DeflatedBall"
          title={NOTHING_HERE}
          message="Try a different location or adjusting your filters"
        />
      )}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', paddingBottom: presets[5] },
});
