/*
 * Draws grey placeholders in the shape of the two score cards while the scores load.
 */
import { Card, presets, radius } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { SkeletonLoader } from '@/components';

/**
 * Two cards with three columns each, like the cards from describeScores; a change in the number of
 * scores should be followed here. The array strings are just React keys. The progressbar role and
 * its label tell screen readers what the bare shapes can't.
 */
export const ScoresSkeleton = () => (
  <View role="progressbar" aria-label="Loading your scores" style={styles.cards}>
    {['hosting', 'listing'].map((card) => (
      <Card key={card} style={styles.card}>
        <SkeletonLoader width="40%" height={24} style={styles.line} />
        <View style={styles.scores}>
          {['first', 'second', 'third'].map((score) => (
            <View key={score} style={styles.score}>
              <SkeletonLoader width="60%" height={20} style={styles.line} />
              <SkeletonLoader width="80%" height={12} style={styles.line} />
              <SkeletonLoader width="90%" height={26} style={styles.pill} />
            </View>
          ))}
        </View>
      </Card>
    ))}
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: presets[3] },
  card: { gap: presets[3] },
  scores: { flexDirection: 'row' },
  score: { flex: 1, alignItems: 'center', gap: presets[2] },
  line: { borderRadius: radius.sm },
  pill: { borderRadius: radius.full },
});
