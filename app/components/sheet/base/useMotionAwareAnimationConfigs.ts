import {
  Easing,
  ReduceMotion,
  useReducedMotion,
  type WithSpringConfig,
  type WithTimingConfig,
} from 'react-native-reanimated';

type AnimationConfigs = WithSpringConfig | WithTimingConfig;

const GLIDE: AnimationConfigs = { duration: 300, easing: Easing.out(Easing.cubic) };

// An animation that is skipped altogether can leave a sheet closed, so this one runs, for an instant.
const AT_ONCE: AnimationConfigs = { duration: 1, reduceMotion: ReduceMotion.Never };

export function useMotionAwareAnimationConfigs(animationConfigs?: AnimationConfigs) {
  return useReducedMotion() ? AT_ONCE : (animationConfigs ?? GLIDE);
}
