/*
 * Plays the animation in the phone's player, or holds one frame. The `key` differs between the
 * two, so a change mounts a new player.
 */
import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { VectorAnimationProps } from './types';

export function VectorAnimation({ animation, stillAt }: VectorAnimationProps) {
  const isStill = stillAt !== undefined;
  // From 0 to 1: frame 40 of 10 to 70 gives 30 / 60 = 0.5.
  const progress = isStill ? (stillAt - animation.ip) / (animation.op - animation.ip) : 0;
  return (
    // The kit starts by itself, but does not stop by itself.
    <LottieView
      key={isStill ? 'still' : 'playing'}
      source={animation}
      autoPlay={!isStill}
      progress={progress}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  );
}
