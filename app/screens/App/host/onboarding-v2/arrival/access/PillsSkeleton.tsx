/*
 * Holds the place of the access questions while they load, as one accessible element labelled
 * "Loading".
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * These serve as React keys and are not shown; their number sets how many questions are drawn.
 */
const QUESTIONS = ['timing', 'greeting', 'entrance'];

/** In the place of a few questions with two answers each. */
export const PillsSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.questions}>
    {QUESTIONS.map((name) => (
      <View key={name} style={styles.question}>
        <SkeletonLoader width="75%" height={20} style={styles.words} />
        <View style={styles.pills}>
          <SkeletonLoader height={58} style={styles.pill} />
          <SkeletonLoader height={58} style={styles.pill} />
        </View>
      </View>
    ))}
  </View>
);

/**
 * The gap of 12 and the corners of 16 repeat those of PillSelector, so little shifts when the
 * questions appear.
 */
const styles = StyleSheet.create({
  questions: { gap: presets[4], paddingTop: presets[3] },
  question: { gap: 12 },
  words: { borderRadius: radius.sm },
  pills: { flexDirection: 'row', gap: presets[2] },
  pill: { flex: 1, borderRadius: 16 },
});
