import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  clamp,
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { moderateScale } from '@/components';

const TRAVEL = moderateScale(150);
const TIMING = { duration: 300, easing: Easing.out(Easing.cubic) };
/** The sheet's position from which the card has fully stepped back. */
const COVERED_AT = 0.3;

type Props = {
  bottom: number;
  /** 0 while the sheet is collapsed, 1 when it is open. */
  sheetPosition: SharedValue<number>;
  coveredOpacity: number;
  isLeaving: boolean;
  onGone(): void;
  children: ReactNode;
};

/** Rises over a map and sinks again. It moves itself: a browser plays no layout animation of our own making. */
export function FloatingCard({ bottom, sheetPosition, coveredOpacity, isLeaving, onGone, children }: Props) {
  const presence = useSharedValue(0);
  const reportGone = useEffectEvent(onGone);

  useEffect(() => {
    presence.set(withTiming(isLeaving ? 0 : 1, TIMING));
    if (!isLeaving) return;
    const timer = setTimeout(() => reportGone(), TIMING.duration);
    return () => clearTimeout(timer);
  }, [isLeaving, presence]);

  const motion = useAnimatedStyle(() => {
    // A browser's first frame may lie before the start, where the curve overshoots.
    const shown = clamp(presence.get(), 0, 1);
    const covered = interpolate(sheetPosition.get(), [0, COVERED_AT], [0, 1], 'clamp');
    return {
      opacity: shown * interpolate(covered, [0, 1], [1, coveredOpacity]),
      transform: [{ translateY: (1 - shown) * TRAVEL }, { scale: interpolate(covered, [0, 1], [1, 0.9]) }],
    };
  });

  return (
    <Animated.View
      testID="selected-listing-card"
      aria-hidden={isLeaving}
      style={[styles.card, { bottom }, isLeaving && styles.untouchable, motion]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: 'absolute', left: '5%', width: '90%' },
  untouchable: { pointerEvents: 'none' },
});
