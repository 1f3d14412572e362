import LibrarySheet, {
  ANIMATION_SOURCE,
  ANIMATION_STATUS,
  type BottomSheetProps,
  type GestureEventsHandlersHookType,
  useBottomSheetInternal,
  useGestureEventsHandlersDefault,
} from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import type { SheetMoves } from '@/components/sheet/SheetHandle';
import { forwardMoves } from './forwardMoves';
import { useMotionAwareAnimationConfigs } from './useMotionAwareAnimationConfigs';
import { useSheetDefaults } from './useSheetDefaults';

type LagunexBottomSheetProps = BottomSheetProps & { forwardRef?: Ref<SheetMoves> };

/** The bare inline sheet: it snaps and follows a drag, and leaves backdrop and back button to its owner. */
export function LagunexBottomSheet({ forwardRef, animationConfigs, ...rest }: LagunexBottomSheetProps) {
  const sheet = useRef<LibrarySheet>(null);
  const defaults = useSheetDefaults();
  const motion = useMotionAwareAnimationConfigs(animationConfigs);

  useImperativeHandle(forwardRef, () => forwardMoves(sheet), []);

  // No inset at the top: only the owner knows whether its part of the screen reaches the status bar.
  return (
    <LibrarySheet
      {...defaults}
      topInset={0}
      gestureEventsHandlersHook={useSettlingGestures}
      {...rest}
      ref={sheet}
      animationConfigs={motion}
    />
  );
}

/**
 * The library notes a sheet's snap point only when an animation ends. Dragged all the way there, the sheet would
 * jump back at the next change of its room's height. So such a drag ends with an animation that takes no time.
 */
const useSettlingGestures: GestureEventsHandlersHookType = () => {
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
