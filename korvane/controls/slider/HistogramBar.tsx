/*
 * Draws one histogram bar that stands on the bottom edge of its parent, its middle at a percentage
 * of the parent's width. It is memoised, so it draws again only when a prop changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../tokens/colors';

/**
 * Half of this is taken back as a margin: at 50% of a 100-point parent, the bar spans 47 to 53.
 */
const WIDTH = 6;

type Props = {
  height: number;
  /** Of its middle, in percent. */
  position: number;
  active: boolean;
  testID?: string;
};

export const HistogramBar = memo(function HistogramBar({ height, position, active, testID }: Props) {
  return (
    <View style={[styles.bar, active && styles.active, { height, left: `${position}%` }]} testID={testID} />
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 0,
    width: WIDTH,
    marginLeft: -WIDTH / 2,
    borderRadius: WIDTH / 2,
    backgroundColor: colors['neutralLight-400'],
  },
  active: { backgroundColor: colors['background-accent'] },
});
