/*
 * Draws one bar for each step and fills those whose index is below `progress`. The same two
 * numbers go to `describeProgress`, whose result is spread on the row for screen readers.
 */
import { colors, describeProgress } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { moderateScale } from '@/components/theme/scaling';

const STEP_TO_COME = '#E6F0F2';

type ProgressIndicatorProps = {
  /** How many steps are done. */
  progress: number;
  total: number;
};

export function ProgressIndicator({ progress, total }: ProgressIndicatorProps) {
  // Steps count from 0: with 2 of 5 done, bars 0 and 1 are filled, and 2 to 4 are not.
  const steps = Array.from({ length: total }, (_, step) => step);

  return (
    <View {...describeProgress(progress, total)} style={styles.row}>
      {steps.map((step) => (
        <View key={step} style={[styles.bar, step < progress && styles.done]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', maxWidth: '100%' },
  // The bars of a long flow give way on a small phone.
  bar: {
    width: 37,
    height: 4,
    flexShrink: 1,
    marginHorizontal: moderateScale(2),
    borderRadius: 2,
    backgroundColor: STEP_TO_COME,
  },
  done: { backgroundColor: colors['background-accent'] },
});
