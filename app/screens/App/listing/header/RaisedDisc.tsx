import { colors, MIN_TARGET, radius } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { moderateScale } from '@/components';
import { solidityBetween } from './solidityBetween';

const SIZE = moderateScale(40);
const ROOM = Math.max(SIZE, MIN_TARGET);

type Props = { scrollY: SharedValue<number>; threshold: number; children: ReactNode };

/** The white disc of a header's button: raised on a picture, and flat once the bar behind it is white too. */
export function RaisedDisc({ scrollY, threshold, children }: Props) {
  // A layer of its own fades: Android cannot animate a shadow.
  const raise = useAnimatedStyle(() => ({
    opacity: 1 - solidityBetween(0.3 * threshold, threshold, scrollY.value),
  }));

  return (
    <View style={styles.room}>
      <View style={styles.disc} />
      <Animated.View style={[styles.disc, styles.raised, raise]} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: ROOM, height: ROOM, alignItems: 'center', justifyContent: 'center' },
  disc: {
    position: 'absolute',
    width: SIZE,
    height: SIZE,
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  raised: { boxShadow: `0 0 1px ${colors['blackAlpha-30']}, 0 4px 12px ${colors['blackAlpha-30']}` },
});
