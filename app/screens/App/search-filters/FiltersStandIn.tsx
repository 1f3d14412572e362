/*
 * Fills the list's place with a skeleton while the filters load, and with a notice and a retry
 * button otherwise. It keeps no state: the caller's `isLoading` decides, so `onRetry` has to lead
 * to a new `isLoading` for the skeleton to return.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, ListNotice, SkeletonLoader } from '@/components';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';

/**
 * Used as React keys only; three entries give three placeholder sections.
 */
const SECTIONS = ['price', 'distance', 'amenities'];

/** In the place of the list, while no filter is known. */
export function FiltersStandIn({ isLoading, onRetry }: { isLoading: boolean; onRetry(): void }) {
  return isLoading ? <FiltersSkeleton /> : <LoadFailure onRetry={onRetry} />;
}

/**
 * The bottom padding equals the footer's height, which moves the centre of the remaining space up
 * by half of it.
 */
const LoadFailure = ({ onRetry }: { onRetry(): void }) => (
  <View style={styles.failure}>
    <ListNotice
      picture="ErrorNetwork"
      title="We couldn't load the filters"
      action="Try again"
      onPress={onRetry}
    />
  </View>
);

/**
 * Read by a screen reader as one busy element with one label, because `accessible` groups the
 * blocks inside.
 */
const FiltersSkeleton = () => (
  <View accessible aria-label="Loading the filters" aria-busy style={styles.skeleton}>
    {SECTIONS.map((section) => (
      <View key={section} style={styles.section}>
        <SkeletonLoader width="45%" height={22} style={styles.line} />
        <SkeletonLoader width="100%" height={112} style={styles.block} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  failure: { flex: 1, paddingHorizontal: presets[4], paddingBottom: SEARCH_FOOTER_HEIGHT },
  skeleton: { gap: presets[6], paddingVertical: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[3] },
  line: { borderRadius: radius.sm },
  block: { borderRadius: radius.lg },
});
