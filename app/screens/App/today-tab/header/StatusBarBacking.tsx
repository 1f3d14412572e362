import { colors } from 'korvane';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HERO_HEIGHT } from '@/domain/passes/passLayout';

/** Keeps the phone's white clock and signs readable, once the page has scrolled the picture away from under them. */
export function StatusBarBacking({ scrollY }: { scrollY: Animated.Value }) {
  const { top } = useSafeAreaInsets();
  const opacity = scrollY.interpolate({
    inputRange: [0.6 * HERO_HEIGHT, 0.8 * HERO_HEIGHT],
    outputRange: [0, 1],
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
    backgroundColor: colors['accent-700'],
    pointerEvents: 'none',
  },
} as const;
