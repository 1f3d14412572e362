/*
 * Draws a view whose horizontal offset glides to the latest `offset`, using one animated value for
 * its whole life.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { HAS_NATIVE_DRIVER } from '../../motion/nativeDriver';

const SLIDE_MS = 200;

type Props = { offset: number; style: StyleProp<ViewStyle> };

/** Appears at its first offset, and slides to every later one. */
export function SlidingPill({ offset, style }: Props) {
  const [translateX] = useState(() => new Animated.Value(offset));
  // The offset last aimed for. The effect also runs on mount, where both are equal, and so starts
  // no slide.
  const target = useRef(offset);

  useEffect(() => {
    if (target.current === offset) return;
    target.current = offset;
    Animated.timing(translateX, {
      toValue: offset,
      duration: SLIDE_MS,
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();
  }, [offset, translateX]);

  return <Animated.View style={[style, { transform: [{ translateX }] }]} />;
}
