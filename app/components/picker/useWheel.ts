import { useEffect, useEffectEvent, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { cancelAnimation, clamp, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TURN_MS = 220;
const COAST_MS_A_ROW = 70;
const LONGEST_COAST_MS = 900;
/** A fling carries the wheel as far as its speed would in this time. */
const FLING_SECONDS = 0.18;
/** A browser remembers the speed of a finger that has long been still. */
const STILL_MS = 100;
const OVERTURN_ROWS = 0.4;
const DRAG_DISTANCE = 4;
/** A browser follows a drag of the mouse with a click on what it held. */
const CLICK_AFTER_DRAG_MS = 100;

type Options = { index: number; count: number; rowHeight: number; onChoose(index: number): void };

/** How a wheel moves. Sent to a row, it has chosen at once; set spinning, only when it rests. */
export function useWheel({ index, count, rowHeight, onChoose }: Options) {
  const last = Math.max(0, count - 1);
  const nearestRow = (place: number) => {
    'worklet';
    return clamp(Math.round(place), 0, last);
  };

  const ownersRow = nearestRow(index);
  const [row, setRow] = useState(ownersRow);
  /** In rows, with fractions. */
  const position = useSharedValue(row);
  const destination = useSharedValue(row);
  const isSpinning = useSharedValue(false);
  const movedAt = useSharedValue(0);
  const releasedAt = useSharedValue(0);

  const turnTo = (place: number) => {
    const next = nearestRow(place);
    isSpinning.set(false);
    destination.set(next);
    position.set(withTiming(next, { duration: TURN_MS, easing: Easing.out(Easing.cubic) }));
    setRow(next);
    return next;
  };

  const moveTo = (place: number) => {
    const next = turnTo(place);
    if (next !== row) onChoose(next);
    return next;
  };

  const stop = () => (isSpinning.get() ? moveTo(position.get()) : row);

  // A spin outlasts the drawing that began it, so its end goes through state to reach the latest `onChoose`.
  const [restedAt, setRestedAt] = useState(0);
  const handleRest = useEffectEvent(stop);
  useEffect(() => {
    if (restedAt) handleRest();
  }, [restedAt]);

  const spinTo = (place: number) => {
    'worklet';
    const next = nearestRow(place);
    const duration = Math.min(LONGEST_COAST_MS, TURN_MS + Math.abs(next - position.get()) * COAST_MS_A_ROW);
    isSpinning.set(true);
    destination.set(next);
    position.set(
      withTiming(next, { duration, easing: Easing.out(Easing.cubic) }, (hasArrived) => {
        if (hasArrived) scheduleOnRN(setRestedAt, Date.now());
      }),
    );
  };

  const followOwner = useEffectEvent((next: number) => {
    if (next !== row && !isSpinning.get()) turnTo(next);
  });
  useEffect(() => followOwner(ownersRow), [ownersRow]);

  const drag = Gesture.Pan()
    .withTestId('wheel')
    .activeOffsetY([-DRAG_DISTANCE, DRAG_DISTANCE])
    .onStart(() => {
      'worklet';
      isSpinning.set(true);
      cancelAnimation(position);
    })
    .onChange(({ changeY }) => {
      'worklet';
      movedAt.set(Date.now());
      position.set(clamp(position.get() - changeY / rowHeight, -OVERTURN_ROWS, last + OVERTURN_ROWS));
    })
    .onEnd(({ velocityY }) => {
      'worklet';
      releasedAt.set(Date.now());
      const speed = Date.now() - movedAt.get() > STILL_MS ? 0 : velocityY;
      spinTo(position.get() - (speed * FLING_SECONDS) / rowHeight);
    });

  return {
    row,
    position,
    drag,
    turnTo,
    moveTo,
    stop,
    spinBy: (rows: number) => spinTo(destination.get() + rows),
    press(pressed: number) {
      if (Date.now() - releasedAt.get() > CLICK_AFTER_DRAG_MS) onChoose(turnTo(pressed));
    },
  };
}
