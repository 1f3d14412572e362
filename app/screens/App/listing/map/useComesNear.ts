import { type RefObject, useState } from 'react';
import { Dimensions, type View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** How far the page moves, in points, before it is worth another look. */
const STEP = 200;

/** Whether the view has been less than a window's height below the window. Call `look` when it is laid out. */
export function useComesNear(view: RefObject<View | null>, scrollY: SharedValue<number>) {
  const [hasComeNear, setHasComeNear] = useState(false);

  function look() {
    if (hasComeNear) return;
    view.current?.measureInWindow((_x, top) => {
      if (top < 2 * Dimensions.get('window').height) setHasComeNear(true);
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
