/*
 * Draws one column of a score card: the value, what it measures, and the rating pill that opens
 * the explanation.
 */
import { presets, Text } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { PerformanceRatingScore } from './PerformanceRatingScore';
import type { Rating } from './ratings';
import type { ScoreInfoType } from './ScoreInfoType';

export type SingleScoreProps = {
  /**
   * The value already written out, such as "95%". It is shown only if there is a rating; otherwise
   * the column reads "N/A", even when a value exists.
   */
  title: string;
  /** What is scored. */
  subtitle: string;
  score?: number | null;
  rating?: Rating;
  type: ScoreInfoType;
};

/** The width of the longest rating, "NEEDS WORK", in its pill at the usual size of type. */
const LONGEST_RATING = 80;

/**
 * The minimum width grows with the font scale: at 1.5 it is 80 * 1.5 = 120, so columns that no
 * longer fit side by side can wrap in the card's row.
 */
export const SingleScore = ({ title, subtitle, score, rating, type }: SingleScoreProps) => (
  <View style={[styles.column, { minWidth: LONGEST_RATING * useWindowDimensions().fontScale }]}>
    <View accessible style={styles.words}>
      <Text preset="headline" style={styles.centred}>
        {rating ? title : 'N/A'}
      </Text>
      <Text preset="caption" color="secondary" style={styles.centred}>
        {subtitle}
      </Text>
    </View>
    <PerformanceRatingScore name={subtitle} type={type} score={score} rating={rating} />
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-between', gap: presets[2] },
  words: { alignItems: 'center', gap: 2 },
  centred: { textAlign: 'center' },
});
