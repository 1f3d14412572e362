import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { outOfReach } from '@/components/frames/outOfReach';

type Props = {
  index: number;
  count: number;
  /** Of the deck: which card is in front. */
  position: SharedValue<number>;
  isFront: boolean;
  children: ReactNode;
};

/** All places of a deck share one spot: cards that have been passed left it, and the next ones peek out below. */
export function DeckPlace({ index, count, position, isFront, children }: Props) {
  const { width } = useWindowDimensions();
  const move = useAnimatedStyle(() => {
    const depth = index - position.get();
    const at = (depths: number[], values: number[]) =>
      interpolate(depth, depths, values, Extrapolation.CLAMP);
    return {
      opacity: at([1, 2, 3], [1, 0.6, 0]),
      transform: [
        { translateX: at([-1, 0], [-width, 0]) },
        { translateY: at([0, 2], [0, 40]) },
        { scale: at([0, 2], [1, 0.92]) },
      ],
    };
  });

  return (
    <Animated.View
      {...outOfReach(!isFront)}
      style={[styles.place, { zIndex: count - index, pointerEvents: isFront ? 'auto' : 'none' }, move]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Each takes the whole row and gives it back, so the row is as high as the tallest, and so are all.
  place: { width: '100%', marginRight: '-100%', flexShrink: 0 },
});
