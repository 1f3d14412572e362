import { type RefObject, useState } from 'react';
import { Dimensions, type View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How far the page moves, in points, before it is worth another look. */
const STEP = 200;
/** In windows, from the top of this one. */
const NEAR = 1.5;

/** Whether the view has been in the window or close below it. Call `look` when it is laid out. */
export function useComesNear(view: RefObject<View | null>, scrollY: SharedValue<number>) {
  const [hasComeNear, setHasComeNear] = useState(false);

  function look() {
    if (hasComeNear) return;
    view.current?.measureInWindow((_x, top) => {
      if (top < NEAR * Dimensions.get('window').height) setHasComeNear(true);
    });
  }

  useAnimatedReaction(
    () => Math.round(scrollY.get() / STEP),
    (step, before) => {
      if (!hasComeNear && before !== null && step !== before) scheduleOnRN(look);
    },
  );

  return { hasComeNear, look };
}
