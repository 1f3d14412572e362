/*
 * Lays out a titled card with a picture, a wrapping row of scores and an optional footer. Each
 * entry of the scores is spread into a SingleScore, which draws its own value and rating pill.
 */
import { Card, colors, presets, Text } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SingleScore, type SingleScoreProps } from './SingleScore';

type Props = {
  title: string;
  image: ReactNode;
  /**
   * The type of a score serves as its React key, so a type may occur only once in a card. An empty
   * list leaves just the heading and the footer, if there is one.
   */
  scores: readonly SingleScoreProps[];
  /** Below the scores, behind a line. */
  children?: ReactNode;
};

export const ScoreCard = ({ title, image, scores, children }: Props) => (
  <Card style={styles.card}>
    <View style={styles.heading}>
      {image}
      <Text role="heading" preset="headline">
        {title}
      </Text>
    </View>
    <View style={styles.scores}>
      {scores.map((score) => (
        <SingleScore key={score.type} {...score} />
      ))}
    </View>
    {children && <View style={styles.footer}>{children}</View>}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: presets[3], paddingHorizontal: presets[2] },
  heading: { flexDirection: 'row', alignItems: 'center', gap: presets[2], paddingHorizontal: presets[2] },
  // With large type, they stand below each other.
  scores: { flexDirection: 'row', flexWrap: 'wrap', columnGap: presets[1], rowGap: presets[3] },
  footer: {
    marginBottom: -presets[2],
    paddingTop: presets[2],
    paddingHorizontal: presets[2],
    borderTopWidth: 1,
    borderTopColor: colors['border-tertiary'],
  },
});
