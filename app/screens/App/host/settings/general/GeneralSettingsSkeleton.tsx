/*
 * Fills the screen with two placeholder parts, for the days and for the hours, while the settings
 * load. The heights in the list also serve as React keys, so each must be unique.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/** In the place of the days and the hours. */
export const GeneralSettingsSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.parts}>
    {[44, 128].map((height) => (
      <View key={height} style={styles.part}>
        <SkeletonLoader width="40%" height={20} style={styles.words} />
        <SkeletonLoader width="85%" height={16} style={styles.words} />
        <SkeletonLoader height={height} style={styles.control} />
      </View>
    ))}
  </View>
);

/**
 * The control's top margin adds to the gap of its part.
 */
const styles = StyleSheet.create({
  parts: { gap: presets[5] },
  part: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  control: { marginTop: presets[2], borderRadius: radius.lg },
});
