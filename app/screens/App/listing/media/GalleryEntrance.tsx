import { type ReactNode, useEffect } from 'react';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';

const FIRST = { duration: 200 };
/** Beyond its rest, the picture would leave a gap at its edges. */
const SPRING = { stiffness: 230, damping: 22, overshootClamping: true };

/** Brings the pictures in as soon as a listing has some. They load meanwhile. */
export function GalleryEntrance({ count, children }: { count: number; children: ReactNode }) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(1.1);
  const offset = useSharedValue(15);

  useEffect(() => {
    if (count === 0) return;
    opacity.set(
      withSequence(withTiming(0, { duration: 0 }), withTiming(0.3, FIRST), withTiming(1, { duration: 400 })),
    );
    scale.set(withSequence(withTiming(1.1, { duration: 0 }), withTiming(1.05, FIRST), withSpring(1, SPRING)));
    offset.set(withSequence(withTiming(15, FIRST), withTiming(0, { duration: 500 })));
  }, [count, opacity, scale, offset]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }, { scale: scale.get() }],
  }));
  return <Animated.View style={style}>{children}</Animated.View>;
}
