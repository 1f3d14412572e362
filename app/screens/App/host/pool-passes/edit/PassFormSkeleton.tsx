/*
 * Draws the outline of the pass form while it loads: two boxes, each with a bar for its title and
 * three questions. The heights 96 and 72 size the question blocks and are also the keys of the
 * boxes, so they must differ. A screen reader meets the whole as one busy element.
 */
import { colors, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing, SkeletonLoader } from '@/components';

/** The two sections of the form, and their questions. */
export const PassFormSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.sections}>
    {[96, 72].map((height) => (
      <View key={height} style={styles.section}>
        <SkeletonLoader width="45%" height={24} style={styles.block} />
        {['first', 'second', 'third'].map((name) => (
          <View key={name} style={styles.question}>
            <SkeletonLoader width="65%" height={16} style={styles.block} />
            <SkeletonLoader height={height} style={styles.block} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * The gap and the top and side padding equal those of the editor's sections, so the form appears
 * where its outline stood.
 */
const styles = StyleSheet.create({
  sections: { gap: presets[3], paddingTop: presets[2], paddingHorizontal: horizontalSpacing.midLarge },
  section: { gap: presets[4], padding: 18, borderRadius: 20, backgroundColor: colors['background-elevated'] },
  question: { gap: 12 },
  block: { borderRadius: 12 },
});
