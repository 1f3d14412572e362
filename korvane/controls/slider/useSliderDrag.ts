import { useRef, useState } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { MIN_TARGET } from '../PressTarget';
import { findNearestThumb, moveThumb, type SliderRules } from './sliderValues';

export const THUMB_SIZE = 28;
const SLOP = 4;

type Touch = {
  pageX: number;
  pageY: number;
  /** The value under the finger when it came down. */
  origin: number;
  onThumb: boolean;
  /** Set once the finger has moved sideways. */
  drag?: { values: number[]; thumb: number; from: number };
};

type Listener = { start?(): void; change(values: number[]): void; finish(values: number[]): void };

/** Dragging and tapping. While a finger is down the thumb follows it, however late the owner's value is. */
export function useSliderDrag(
  values: number[],
  rules: SliderRules,
  listener: Listener,
  thumbWidth = THUMB_SIZE,
) {
  const [dragged, setDragged] = useState<{ values: number[]; thumb: number }>();
  const trackLength = useRef(1);
  const touch = useRef<Touch>(undefined);

  const toSpan = (points: number) =>
    (points / trackLength.current) * (rules.maximumValue - rules.minimumValue);

  const differ = (before: number[], after: number[]) => after.some((value, thumb) => value !== before[thumb]);

  const jumpTo = (next: number[]) => {
    if (!differ(values, next)) return;
    listener.start?.();
    listener.change(next);
    listener.finish(next);
  };

  const travel = (start: Touch, { nativeEvent }: GestureResponderEvent) => ({
    dx: nativeEvent.pageX - start.pageX,
    dy: nativeEvent.pageY - start.pageY,
  });

  const end = () => {
    const drag = touch.current?.drag;
    touch.current = undefined;
    setDragged(undefined);
    if (drag) listener.finish(drag.values);
  };

  const trackProps: ViewProps = {
    onLayout: ({ nativeEvent }) => {
      trackLength.current = Math.max(1, nativeEvent.layout.width - thumbWidth);
    },
    onStartShouldSetResponder: () => true,
    onResponderGrant: ({ nativeEvent: { pageX, pageY, locationX } }) => {
      const origin = rules.minimumValue + toSpan(locationX - thumbWidth / 2);
      const reach = toSpan(Math.max(MIN_TARGET, thumbWidth) / 2);
      const onThumb = values.some((value) => Math.abs(value - origin) <= reach);
      touch.current = { pageX, pageY, origin, onThumb };
      // True keeps Android's scroll views from taking the touch; beside the thumbs they may.
      return onThumb;
    },
    onResponderMove: (event) => {
      const start = touch.current;
      if (!start) return;
      const { dx, dy } = travel(start, event);

      if (!start.drag) {
        // An upright stroke is a scroll, but a held thumb follows a hand that has wandered off the track.
        const upright = start.onThumb ? Math.min(Math.abs(dy), THUMB_SIZE / 2) : Math.abs(dy);
        if (Math.abs(dx) < Math.max(SLOP, upright)) return;
        const thumb = findNearestThumb(values, start.origin, dx);
        // A thumb caught off-centre doesn't jump under the finger.
        start.drag = { values, thumb, from: start.onThumb ? (values[thumb] ?? 0) : start.origin };
        listener.start?.();
      }

      const { drag } = start;
      const next = moveThumb(drag.values, drag.thumb, drag.from + toSpan(dx), rules);
      start.drag = { ...drag, ...next };
      setDragged(next);
      if (differ(drag.values, next.values)) listener.change(next.values);
    },
    onResponderRelease: (event) => {
      const start = touch.current;
      end();
      if (!start || start.drag || start.onThumb || Math.abs(travel(start, event).dy) > SLOP * 2) return;
      const target = start.origin;
      const thumb = findNearestThumb(values, target, target - (values[0] ?? 0));
      jumpTo(moveThumb(values, thumb, target, rules).values);
    },
    onResponderTerminationRequest: () => !touch.current?.drag,
    onResponderTerminate: end,
  };

  return {
    shown: dragged?.values ?? values,
    activeThumb: dragged?.thumb,
    trackProps,
    // The focus cannot follow a thumb that trades places, so keys stop it at its neighbour.
    moveTo: (thumb: number, target: number) =>
      jumpTo(moveThumb(values, thumb, target, { ...rules, preventOverlap: true }).values),
  };
}
