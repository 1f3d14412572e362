/*
 * Draws placeholders in the order of the content they stand in for: a thin bar, a row of four
 * pills, a wide card and two cards side by side. It takes no props and keeps no state. The pills
 * use their widths as keys, so these have to differ from one another.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

/** Stands in for the hub's progress, tabs and to-dos. */
export const HubContentSkeleton = () => (
  <View role="progressbar" aria-label="Loading your settings" style={styles.content}>
    <SkeletonLoader height={8} style={styles.completion} />
    <View style={styles.tabs}>
      {[40, 74, 94, 80].map((width) => (
        <SkeletonLoader key={width} width={width} height={40} style={styles.tab} />
      ))}
    </View>
    <SkeletonLoader height={148} style={styles.card} />
    <View style={styles.toDos}>
      {['first', 'second'].map((key) => (
        <SkeletonLoader
          key={key}
          width={moderateScale(170)}
          height={moderateScale(200)}
          style={styles.card}
        />
      ))}
    </View>
  </View>
);

/**
 * The bar's vertical margin of 6 comes on top of the column's `gap`, so it stands a little freer
 * than the blocks below it.
 */
const styles = StyleSheet.create({
  // The second to-do runs off the screen, as the real one does.
  content: { gap: presets[3], paddingHorizontal: horizontalSpacing.midLarge, overflow: 'hidden' },
  completion: { marginVertical: 6, borderRadius: radius.full },
  tabs: { flexDirection: 'row', gap: presets[2] },
  tab: { borderRadius: radius.full },
  card: { borderRadius: radius.lg },
  toDos: { flexDirection: 'row', gap: horizontalSpacing.medium },
});
