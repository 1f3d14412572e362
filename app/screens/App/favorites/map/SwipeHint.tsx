/*
 * Fills the strip of the lowered sheet that stays visible over the map. Loading comes first, so a
 * count of 0 shows a skeleton until the results are in. After that it shows either an invitation
 * to swipe up, with the count, or the notice that nothing was found. The caller sets the height,
 * and the capped font scaling keeps the text from outgrowing it.
 */
import { presets, Text } from 'korvane';
import pluralize from 'pluralize';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { NOTHING_HERE, TRY_ELSEWHERE } from '@/domain/results/NothingHere';
import { openSheetProps } from '@/domain/results/sheet/openSheetProps';

type Props = { listingCount: number; loading: boolean; height: number; onExpand(): void };

const NARROW_WINDOW = 360;
/** The strip over the map is as high as it is. */
const STEADY = { maxFontSizeMultiplier: 1.2 };

/** What the lowered sheet says of the list in it. */
export function SwipeHint({ listingCount, loading, height, onExpand }: Props) {
  // The comparison is strict: a window 360 wide keeps the larger text, one of 359 gets the caption
  // size.
  const isNarrow = useWindowDimensions().width < NARROW_WINDOW;

  // One listing reads "Swipe up to see 1 listing", and 120 read "Swipe up to see all 120
  // listings".
  return (
    <View {...openSheetProps(onExpand)} style={[styles.hint, { height }]}>
      {loading ? (
        <SkeletonLoader width="20%" height={12} style={styles.skeleton} />
      ) : listingCount > 0 ? (
        <Text {...STEADY} preset="caption" weight="semibold" color="secondary" style={styles.centred}>
          Swipe up to see {listingCount > 1 && 'all '}
          <Text preset="caption" weight="bold" color="blue">
            {pluralize('listing', listingCount, true)}
          </Text>
        </Text>
      ) : (
        <>
          <Text {...STEADY} weight="semibold" style={styles.centred}>
            {NOTHING_HERE}
          </Text>
          <Text
            {...STEADY}
            preset={isNarrow ? 'caption' : 'subheadline'}
            color="secondary"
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
