import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { trackInputStyle } from '../controls/slider/sliderInput';
import { clamp } from '../controls/slider/sliderValues';
import { HAS_NATIVE_DRIVER } from '../motion/nativeDriver';
import { useReducedMotion } from '../motion/useReducedMotion';
import { CarouselItem } from './CarouselItem';
import { FIRST_STEP } from './carouselSizes';
import type { getColorScheme } from './priceLadder';

const GLIDE_MS = 240;
const SLOP = 8;
/** The part of a step that a short flick must cover to count as a whole one. */
const FLICK = 0.15;

type Touch = {
  pageX: number;
  pageY: number;
  /** Set once the finger has moved sideways, and until the next touch. The discs follow it from there. */
  drag?: { pageX: number; from: number; to: number; isOver: boolean };
};

type Props = {
  prices: readonly number[];
  /** The chosen one; -1 for none of them. */
  index: number;
  /** How many discs are drawn on either side. */
  reach: number;
  scale: number;
  label: string;
  getScheme(price: number): ReturnType<typeof getColorScheme>;
  onChoose(index: number): void;
};

/** The discs, which glide to a new price and follow a swipe. */
export function PriceDiscs({ prices, index, reach, scale, label, getScheme, onChoose }: Props) {
  const [middle] = useState(() => new Animated.Value(index));
  const reducedMotion = useReducedMotion();
  const touch = useRef<Touch>(undefined);

  const glide = () =>
    Animated.timing(middle, {
      toValue: index,
      duration: reducedMotion ? 0 : GLIDE_MS,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: HAS_NATIVE_DRIVER,
    }).start();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another price moves the discs.
  useEffect(() => {
    const drag = touch.current?.drag;
    if (!drag || drag.isOver) glide();
  }, [index]);

  const getSteps = (from: number, to: number) => (from - to) / (FIRST_STEP * scale);

  const follow = ({ nativeEvent }: GestureResponderEvent) => {
    const drag = touch.current?.drag;
    if (!drag) return;
    const target = drag.from + getSteps(drag.pageX, nativeEvent.pageX);
    drag.to = clamp(target, Math.min(drag.from, 0), prices.length - 1);
    middle.setValue(drag.to);
    onChoose(Math.round(drag.to));
  };

  const letGo = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX = 0, drag } = touch.current ?? {};
    if (!drag) return;
    drag.isOver = true;
    // A quick flick may be over before the discs have begun to follow.
    const flung = getSteps(pageX, nativeEvent.pageX);
    const target = drag.from + Math.sign(flung);
    const isFlick = Math.round(drag.to) === drag.from && Math.abs(flung) > FLICK && target in prices;
    if (isFlick) onChoose(target);
    else glide();
  };

  const first = Math.max(0, index - reach);
  const shown = prices.slice(first, index + reach + 1);

  return (
    <View
      aria-hidden
      onStartShouldSetResponderCapture={({ nativeEvent: { pageX, pageY } }) => {
        touch.current = { pageX, pageY };
        return false;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent }) => {
        if (!touch.current || !reach) return false;
        const dx = Math.abs(nativeEvent.pageX - touch.current.pageX);
        return dx > SLOP && dx > Math.abs(nativeEvent.pageY - touch.current.pageY);
      }}
      onResponderGrant={({ nativeEvent: { pageX, pageY } }) => {
        const drag = { pageX, from: index, to: index, isOver: false };
        touch.current = { pageX, pageY, ...touch.current, drag };
        // Keeps Android's scroll views from taking the touch.
        return true;
      }}
      onResponderMove={follow}
      onResponderRelease={letGo}
      onResponderTerminate={letGo}
      onResponderTerminationRequest={() => false}
      style={styles.frame}
    >
      {shown.map((price, offset) => (
        <CarouselItem
          key={price}
          value={price}
          index={first + offset}
          position={first + offset - index}
          middle={middle}
          colorScheme={getScheme(price)}
          label={label}
          scale={scale}
          // A mouse that has dragged a disc also clicks it.
          onPress={(position) => !touch.current?.drag && onChoose(index + position)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, ...trackInputStyle, overflow: 'hidden' },
});
