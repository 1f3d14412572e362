import type { Animated } from 'react-native';

const PULL = 300;

/** Pulled down beyond its top, the page leaves the band where it is and lets it grow. */
export const stretch = (scrollY: Animated.Value) => [
  {
    translateY: scrollY.interpolate({
      inputRange: [-PULL, 0],
      outputRange: [-PULL, 0],
      extrapolateRight: 'clamp',
    }),
  },
  {
    scale: scrollY.interpolate({ inputRange: [-PULL, 0], outputRange: [1.4, 1], extrapolateRight: 'clamp' }),
  },
];
