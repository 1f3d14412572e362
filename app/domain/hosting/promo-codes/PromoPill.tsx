/*
 * Draws a short text in a fully rounded pill. The background is chosen by theme token, not by raw
 * colour, and is the accent by default.
 */
import { type ColorToken, colors, presets, radius, Text } from 'korvane';
import { StyleSheet, View } from 'react-native';

type Props = { text: string; color?: 'white' | 'secondary'; background?: ColorToken };

/** A few words about a promotion, such as what it takes off. */
export const PromoPill = ({ text, color = 'white', background = 'background-accent' }: Props) => (
  <View style={[styles.pill, { backgroundColor: colors[background] }]}>
    <Text preset="caption" weight="bold" color={color}>
      {text}
    </Text>
  </View>
);

/**
 * `flex-start` keeps a column parent from stretching the pill to its full width.
 */
const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: presets[2],
    paddingVertical: 2,
    borderRadius: radius.full,
  },
});
