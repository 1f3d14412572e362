import { colors } from 'korvane';
import { Animated } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHeroSize } from './useHeroSize';

/** From this offset on, the page lies under the phone's clock and signs, not the picture. */
export const usePictureEnd = () => 0.8 * useHeroSize().height;

/** Keeps what scrolls past apart from the phone's clock and signs. */
export function StatusBarBacking({ scrollY }: { scrollY: Animated.Value }) {
  const { top } = useSafeAreaInsets();
  const end = usePictureEnd();
  const opacity = scrollY.interpolate({
    inputRange: [end - 80, end],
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
    backgroundColor: colors['background-primary'],
    pointerEvents: 'none',
  },
} as const;
