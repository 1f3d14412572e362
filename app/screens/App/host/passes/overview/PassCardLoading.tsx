/*
 * Draws a placeholder card from skeleton blocks while there is no pass to show. It is hidden from
 * screen readers, so whatever renders it has to announce the loading.
 */
import { colors, presets, radius, shadows } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/**
 * The widths double as React keys, so they must differ from one another.
 */
const PILLS = [132, 112, 96, 140, 104];

/** In the shape of a `PassManageCard`. */
export const PassCardLoading = () => (
  <View aria-hidden style={styles.card}>
    <View style={styles.content}>
      <View style={styles.head}>
        <View style={styles.title}>
          <SkeletonLoader width={64} height={26} style={styles.round} />
          <SkeletonLoader width="75%" height={26} style={styles.block} />
        </View>
        <SkeletonLoader width={48} height={48} style={styles.round} />
      </View>
      <View style={styles.pills}>
        {PILLS.map((width) => (
          <SkeletonLoader key={width} width={width} height={30} style={styles.round} />
        ))}
      </View>
      <SkeletonLoader width="50%" height={36} style={[styles.block, styles.price]} />
      <SkeletonLoader width="65%" height={16} style={styles.block} />
    </View>
    <View style={styles.bar} />
  </View>
);

/**
 * Gaps, padding and the 48 point bar repeat those of `PassCardFrame`; change them together, or the
 * layout jumps when the real card arrives. Clipping rounds the bar's corners here, as it has no
 * radius of its own.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: radius.lg,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  content: { gap: presets[2], padding: presets[3] },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: presets[3] },
  title: { flex: 1, gap: presets[2] },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: presets[2] },
  price: { marginTop: presets[2] },
  bar: { height: 48, backgroundColor: colors['accent-200'] },
  block: { borderRadius: radius.md },
  round: { borderRadius: radius.full },
});
