import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '@/components/theme/color';
import { HERO_HEIGHT } from '@/domain/passes/passLayout';

/** From this offset on, the page lies under the phone's clock and signs, not the picture. */
export const PAST_PICTURE = 0.8 * HERO_HEIGHT;

/** Keeps what scrolls past apart from the phone's clock and signs. */
export function StatusBarBacking({ scrollY }: { scrollY: Animated.Value }) {
  const { top } = useSafeAreaInsets();
  const opacity = scrollY.interpolate({
    inputRange: [PAST_PICTURE - 80, PAST_PICTURE],
    outputRange: [0, 0.94],
    extrapolate: 'clamp',
  });

  return <Animated.View style={[styles.bar, { height: top, opacity }]} />;
}

const styles = {
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: color.background,
    pointerEvents: 'none',
  },
} as const;
