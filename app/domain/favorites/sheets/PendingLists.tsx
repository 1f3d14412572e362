import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { Button, DuckNotice, horizontalSpacing, SkeletonLoader } from '@/components';
import { listRow, SMALL_COVER } from '@/domain/favorites/listRow';
import { useGetCollections } from '@/domain/favorites/useGetCollections';

const NAME_WIDTHS = ['55%', '70%', '45%'] as const;

/** Stands in for lists that have not arrived, and asks for them once more. */
export function PendingLists() {
  const { loading, error, refetch } = useGetCollections();

  if (error && !loading) {
    return (
      <View style={styles.body}>
        <DuckNotice title="We couldn't load your lists" message="Check your connection and try again." />
        <Button preset="fullWidthPrimary" text="Try again" onPress={refetch} />
      </View>
    );
  }

  return (
    <View accessible role="progressbar" aria-label="Loading your lists" style={styles.body}>
      {NAME_WIDTHS.map((width) => (
        <View key={width} style={listRow.row}>
          <SkeletonLoader {...SMALL_COVER} style={listRow.cover} />
          <View style={[listRow.words, styles.lines]}>
            <SkeletonLoader width={width} height={16} style={styles.line} />
            <SkeletonLoader width="20%" height={12} style={styles.line} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  lines: { gap: presets[2] },
  line: { borderRadius: radius.full },
});
