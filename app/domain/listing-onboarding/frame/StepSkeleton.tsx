/*
 * Draws grey blocks in the shape of a form while a step loads. The outer view is one accessible
 * element, so a screen reader announces "Loading" once instead of walking through the blocks.
 */
import { presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components/loader/SkeletonLoader';

/**
 * These names serve as keys, and their number sets how many questions are drawn.
 */
const QUESTIONS = ['first', 'second', 'third'];

/** Placeholder for a step or a form: a few questions, each with its answers. */
export const StepSkeleton = () => (
  <View accessible aria-busy aria-label="Loading" style={styles.step}>
    {QUESTIONS.map((name) => (
      <View key={name} style={styles.question}>
        <SkeletonLoader width="55%" height={20} style={styles.words} />
        <SkeletonLoader width="80%" height={14} style={styles.words} />
        <SkeletonLoader height={56} style={styles.answer} />
        <SkeletonLoader height={56} style={styles.answer} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  step: { gap: presets[5], paddingTop: presets[3] },
  question: { gap: presets[2] },
  words: { borderRadius: radius.sm },
  answer: { borderRadius: radius.md },
});
