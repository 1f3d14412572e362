/*
 * Holds the place of the search bar while the search loads: an outlined summary box with two lines
 * of placeholders, and a round one for the filters button. Row, box and button measures come from
 * barStyles.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { BAR_LOOKS } from './barLooks';
import { barStyles, FILTERS_BUTTON_SIZE } from './barStyles';

export function CategoriesSearchBarSkeleton() {
  return (
    <View accessible role="progressbar" aria-label="Loading your search" style={barStyles.row}>
      <View style={[barStyles.summary, styles.summary]}>
        <View style={barStyles.firstLine}>
          <SkeletonLoader width={16} height={16} style={styles.round} />
          <SkeletonLoader width="55%" height={14} style={styles.line} />
          <SkeletonLoader width={28} height={14} style={[styles.line, styles.weather]} />
        </View>
        <SkeletonLoader width="75%" height={10} style={styles.line} />
      </View>
      <SkeletonLoader
        width={FILTERS_BUTTON_SIZE}
        height={FILTERS_BUTTON_SIZE}
        style={[styles.round, styles.filters]}
      />
    </View>
  );
}

/**
 * barStyles.summary has no corner radius, so the placeholder takes the v2 one, 26, in either
 * generation. From barStyles.filters it takes the margin alone, because the whole style would also
 * draw a border and a background.
 */
const styles = StyleSheet.create({
  summary: { borderRadius: BAR_LOOKS.v2.summaryRadius, gap: presets[1] },
  line: { borderRadius: 4 },
  round: { borderRadius: radius.full },
  weather: { marginLeft: 'auto' },
  filters: { marginLeft: barStyles.filters.marginLeft },
});
