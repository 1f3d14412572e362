import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';

export const TURN_MS = 150;

export type Strip = {
  /** The page in view, with fractions while it moves. */
  place: SharedValue<number>;
  /** How far the picture has been dragged down or up, away from the viewer. */
  drop: SharedValue<number>;
  count: number;
  /** In points, from the start of a page to the start of the next. */
  pitch: number;
  turnTo(page: number): void;
};

/** The pages lie side by side on a strip, which moves behind the window. */
export function useStrip(page: number, count: number, pitch: number): Strip {
  const place = useSharedValue(page);
  const drop = useSharedValue(0);

  const turnTo = (next: number) => {
    'worklet';
    place.set(withTiming(next, { duration: TURN_MS, easing: Easing.out(Easing.cubic) }));
  };

  return { place, drop, count, pitch, turnTo };
}
