/*
 * Draws a thin line filled to a share of its width, without animation, or nothing when there is no
 * progress to show.
 */
import { clampProgress, colors, describeProgress } from 'korvane';
import { StyleSheet, View } from 'react-native';

type ProgressBarProps = {
  /** In percent. Without it there is no line at all. */
  progress?: number | null;
};

export function ProgressBar({ progress }: ProgressBarProps) {
  // Compares with undefined and null, since a plain falsy test would also drop the empty line that
  // 0 should draw.
  if (progress === undefined || progress === null) return null;

  return (
    <View {...describeProgress(progress)} style={styles.track}>
      <View style={[styles.fill, { width: `${clampProgress(progress)}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 2, backgroundColor: colors['neutralLight-500'] },
  fill: { height: 2, backgroundColor: colors['background-accent'] },
});
