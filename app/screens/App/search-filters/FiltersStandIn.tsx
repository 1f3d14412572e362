import { Button, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { DuckNotice, horizontalSpacing, SkeletonLoader } from '@/components';
import { useAnnouncement } from '@/components/useAnnouncement';
import { SEARCH_FOOTER_HEIGHT } from '@/domain/search/count/SearchFooter';

const FAILED = "We couldn't load the filters";
const SECTIONS = ['price', 'distance', 'amenities'];

/** In the place of the list, while no filter is known. */
export function FiltersStandIn({ isLoading, onRetry }: { isLoading: boolean; onRetry(): void }) {
  return isLoading ? <FiltersSkeleton /> : <LoadFailure onRetry={onRetry} />;
}

function LoadFailure({ onRetry }: { onRetry(): void }) {
  useAnnouncement(FAILED);
  return (
    <View role="alert" style={styles.failure}>
      <DuckNotice title={FAILED} message="Check your connection and try again.">
        <Button buttonStyle="capsule" onPress={onRetry} style={styles.retry}>
          Try again
        </Button>
      </DuckNotice>
    </View>
  );
}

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
  retry: { marginTop: presets[3] },
  skeleton: { gap: presets[6], paddingVertical: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[3] },
  line: { borderRadius: radius.sm },
  block: { borderRadius: radius.lg },
});
