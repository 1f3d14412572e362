import {
  ANIMATION_SOURCE,
  ANIMATION_STATUS,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { useSharedValue } from 'react-native-reanimated';

/**
 * The library notes a sheet's snap point only when an animation ends. Dragged all the way there, the sheet would
 * jump back at the next change of its room's height. So such a drag ends with an animation that takes no time.
 */
export const useSettlingGestures: GestureEventsHandlersHookType = () => {
  const handlers = useGestureEventsHandlersDefault();
  const { handleOnStart, handleOnEnd } = handlers;
  const { animatedPosition, animatedDetentsState, animatedAnimationState, animateToPosition } =
    useBottomSheetInternal();
  const start = useSharedValue(0);

  return {
    ...handlers,
    handleOnStart: (source, payload) => {
      'worklet';
      start.set(animatedPosition.get());
      handleOnStart(source, payload);
    },
    handleOnEnd: (source, payload) => {
      'worklet';
      handleOnEnd(source, payload);
      const end = animatedPosition.get();
      if (end === start.get() || animatedAnimationState.get().status === ANIMATION_STATUS.RUNNING) return;
      if (!animatedDetentsState.get().detents?.includes(end)) return;
      animatedPosition.set(end + 1);
      animateToPosition(end, ANIMATION_SOURCE.GESTURE, 0, { duration: 0 });
    },
  };
};
