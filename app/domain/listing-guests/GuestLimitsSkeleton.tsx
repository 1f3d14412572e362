/*
 * Holds the place of a guest number, its track and the questions below while they load. To a
 * screen reader it is one busy element.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * These serve as keys and set the number of rows; none of them is shown.
 */
const QUESTIONS = ['children', 'infants', 'pets'];

type Props = {
  /** The second generation shows a larger number, in the middle. */
  isNumberLarge?: boolean;
  /**
   * False leaves out the three rows, but not the number and its track.
   */
  hasQuestions?: boolean;
};

/** A number over its track, and who may come. */
export const GuestLimitsSkeleton = ({ isNumberLarge = false, hasQuestions = true }: Props) => (
  <View accessible aria-busy aria-label="Loading">
    <View style={[styles.number, isNumberLarge && styles.large]}>
      <SkeletonLoader width={120} height={isNumberLarge ? 90 : 40} style={styles.box} />
      <SkeletonLoader height={6} style={[styles.box, styles.track]} />
    </View>
    {hasQuestions &&
      QUESTIONS.map((name) => (
        <View key={name} style={styles.row}>
          <SkeletonLoader width="50%" height={18} style={styles.box} />
          <SkeletonLoader width={90} height={35} style={styles.box} />
        </View>
      ))}
  </View>
);

/**
 * `large` comes after `number` in the style array, so its centring and paddings win. The track has
 * no width and stretches instead.
 */
const styles = StyleSheet.create({
  number: { alignItems: 'flex-end', gap: presets[4], paddingBottom: presets[4] },
  large: { alignItems: 'center', paddingTop: presets[4], paddingBottom: presets[6] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 64 },
  track: { alignSelf: 'stretch' },
  box: { borderRadius: radius.md },
});
