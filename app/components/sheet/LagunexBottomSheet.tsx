import LibrarySheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { forwardMoves } from './forwardMoves';
import type { SheetMoves } from './SheetHandle';
import { useMotionAwareAnimationConfigs } from './useMotionAwareAnimationConfigs';
import { useSettlingGestures } from './useSettlingGestures';
import { useSheetDefaults } from './useSheetDefaults';

type LagunexBottomSheetProps = BottomSheetProps & { forwardRef?: Ref<SheetMoves> };

/** The bare inline sheet: it snaps and follows a drag, and leaves backdrop and back button to its owner. */
export function LagunexBottomSheet({ forwardRef, animationConfigs, ...rest }: LagunexBottomSheetProps) {
  const sheet = useRef<LibrarySheet>(null);
  const defaults = useSheetDefaults();
  const motion = useMotionAwareAnimationConfigs(animationConfigs);

  useImperativeHandle(forwardRef, () => forwardMoves(sheet), []);

  // It may lie anywhere in a screen, and only its owner knows whether that reaches the status bar.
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
