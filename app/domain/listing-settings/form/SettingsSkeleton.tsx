/*
 * Draws three groups of placeholders, each with two thin lines above two tall blocks, while
 * settings load. The whole is one accessible element marked as busy, so a screen reader meets a
 * single label and not twelve empty shapes.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * These names serve as React keys alone; their number sets how many groups are drawn.
 */
const SETTINGS = ['first', 'second', 'third'];

/** In the place of a form: a few questions, each with its answers. */
export function SettingsSkeleton() {
  return (
    <View accessible aria-busy aria-label="Loading your settings" style={styles.form}>
      {SETTINGS.map((name) => (
        <View key={name} style={styles.setting}>
          <SkeletonLoader width="55%" height={20} style={styles.words} />
          <SkeletonLoader width="80%" height={14} style={styles.words} />
          <SkeletonLoader height={56} style={styles.answer} />
          <SkeletonLoader height={56} style={styles.answer} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: presets[5] },
  setting: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  answer: { borderRadius: radius.md },
});
