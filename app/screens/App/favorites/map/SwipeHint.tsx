import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { openSheetProps } from '@/domain/results/sheet/openSheetProps';
import { NOTHING_HERE, TRY_ELSEWHERE } from './noMatches';

type Props = { listingCount: number; loading: boolean; height: number; onExpand(): void };

/** What the lowered sheet says of the list in it. */
export function SwipeHint({ listingCount, loading, height, onExpand }: Props) {
  return (
    <View {...openSheetProps(onExpand)} style={[styles.hint, { height }]}>
      {loading ? (
        <SkeletonLoader width="20%" height={12} style={styles.skeleton} />
      ) : listingCount > 0 ? (
        <Text preset="caption" weight="semibold" color="secondary" style={styles.centred}>
          Swipe up to see {listingCount > 1 && 'all '}
          <Text preset="caption" weight="bold" color="blue">
            {pluralize('listing', listingCount, true)}
          </Text>
        </Text>
      ) : (
        <>
          <Text weight="semibold" style={styles.centred}>
            {NOTHING_HERE}
          </Text>
          <Text
            preset="subheadline"
            color="secondary"
            numberOfLines={1}
            adjustsFontSizeToFit
            style={styles.centred}
          >
            {TRY_ELSEWHERE}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  hint: { paddingHorizontal: presets[3], paddingBottom: presets[1], justifyContent: 'center' },
  centred: { textAlign: 'center' },
  skeleton: { alignSelf: 'center', borderRadius: presets[2] },
});
