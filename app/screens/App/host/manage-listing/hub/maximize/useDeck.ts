import { useLayoutEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const MOVE_MS = 320;
/** From here on a finger moves the deck, and no longer presses a card. */
const START_DISTANCE = 12;
const TURN_DISTANCE = 40;
/** A browser follows a drag of the mouse with a click on what it held. */
const CLICK_AFTER_DRAG_MS = 100;

/** Which card is in front, and how the deck gets there. */
export function useDeck(count: number) {
  const { width } = useWindowDimensions();
  const last = Math.max(0, count - 1);
  const [chosen, setChosen] = useState(0);
  const front = Math.min(chosen, last);
  /** The index of the front card, with fractions on the way. */
  const position = useSharedValue(0);
  const releasedAt = useSharedValue(0);

  useLayoutEffect(() => {
    if (chosen <= last) return;
    position.set(last);
    setChosen(last);
  }, [chosen, last, position]);

  const settleAt = (index: number) => {
    'worklet';
    position.set(withTiming(index, { duration: MOVE_MS, easing: Easing.out(Easing.cubic) }));
  };

  const moveTo = (index: number) => {
    const next = clamp(index, 0, last);
    if (next === front) return;
    setChosen(next);
    settleAt(next);
  };

  const swipe = Gesture.Pan()
    .withTestId('deck')
    .enabled(count > 1)
    .activeOffsetX([-START_DISTANCE, START_DISTANCE])
    .failOffsetY([-START_DISTANCE, START_DISTANCE])
    .onUpdate(({ translationX }) => {
      'worklet';
      const place = clamp(front - translationX / width, front - 1, front + 1);
      position.set(clamp(place, 0, last));
    })
    .onEnd(({ translationX }, hasLifted) => {
      'worklet';
      releasedAt.set(Date.now());
      const isTurn = hasLifted && Math.abs(translationX) >= TURN_DISTANCE;
      const next = clamp(isTurn ? front - Math.sign(translationX) : front, 0, last);
      settleAt(next);
      scheduleOnRN(setChosen, next);
    });

  return {
    front,
    position,
    swipe,
    moveTo,
    /** Whether a press is the end of a swipe. */
    hasJustSwiped: () => Date.now() - releasedAt.get() < CLICK_AFTER_DRAG_MS,
  };
}
