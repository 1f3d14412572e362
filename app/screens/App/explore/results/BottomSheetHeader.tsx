import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { SkeletonLoader } from '@/components';
import { outOfReach } from '@/components/frames/outOfReach';
import { AllInPricingRow } from '@/domain/pricing/AllInPricingRow';
import { COLLAPSED_SHEET_HEIGHT, useCategoriesProvider } from '@/domain/results/CategoriesProvider';
import { HANDLE_HEIGHT, HandleArea } from './Handle';
import { NOTHING_HERE, SEARCH_FAILED } from './ListEmptyComponent';
import { useListingCountLabel } from './listingCountLabel';
import { openSheetProps } from './openSheetProps';
import type { ResultsListProps } from './ResultsList';

const HEIGHT = COLLAPSED_SHEET_HEIGHT - HANDLE_HEIGHT;

type Line = Pick<ResultsListProps, 'listings' | 'listingsAmount' | 'loading' | 'failed' | 'onRetry'> & {
  onExpand(): void;
};

/** What the collapsed sheet says. It lies over the list, which would else be laid out anew in every frame of a drag. */
export function BottomSheetHeader({ isShown, ...line }: Line & { isShown: boolean }) {
  const { bottomSheetPosition } = useCategoriesProvider();
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(bottomSheetPosition.get(), [0, 0.25], [1, 0], 'clamp'),
  }));

  return (
    <Animated.View style={[styles.cover, { pointerEvents: isShown ? 'auto' : 'none' }, fade]}>
      <View {...outOfReach(!isShown)}>
        <HandleArea style={styles.line}>
          <Summary {...line} />
        </HandleArea>
      </View>
    </Animated.View>
  );
}

function Summary({ listings, listingsAmount, loading, failed, onRetry, onExpand }: Line) {
  const countLabel = useListingCountLabel(listingsAmount, listings);

  if (loading) return <SkeletonLoader width="40%" height={12} style={styles.skeleton} />;
  if (failed) {
    return (
      <Touchable drawnHeight={HEIGHT} onPress={onRetry} style={styles.retry}>
        <Text preset="subheadline-small" weight="semibold" color="secondary">
          {SEARCH_FAILED}
        </Text>
        <Text preset="subheadline-small" weight="bold" color="blue">
          Try again
        </Text>
      </Touchable>
    );
  }
  return (
    <View {...openSheetProps(onExpand)} style={styles.summary}>
      {listingsAmount > 0 ? (
        <AllInPricingRow listingText={`Swipe up to see ${listingsAmount > 1 ? 'all ' : ''}${countLabel}`} />
      ) : (
        <Text preset="subheadline-small" weight="semibold" color="secondary">
          {NOTHING_HERE}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors['background-primary'] },
  line: { height: HEIGHT, alignItems: 'center', justifyContent: 'center', paddingBottom: presets[2] },
  summary: { flex: 1, justifyContent: 'center', paddingHorizontal: presets[2], borderRadius: radius.full },
  skeleton: { borderRadius: radius.full },
  retry: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', flex: 1, gap: presets[2] },
});
