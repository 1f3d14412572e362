import {
  type BottomSheetBackdropProps,
  BottomSheetModal,
  type BottomSheetModalProps,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { BackdropBehavior } from './BottomSheetProps';
import { forwardMoves } from './forwardMoves';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetContent, useSheetContent } from './SheetContent';
import { SheetDialog } from './SheetDialog';
import type { SheetHandle } from './SheetHandle';
import { useMotionAwareAnimationConfigs } from './useMotionAwareAnimationConfigs';
import { usePortalSweep } from './usePortalSweep';
import { usePresentation } from './usePresentation';
import { useSheetDefaults } from './useSheetDefaults';

type Props = Omit<BottomSheetModalProps, 'children'> & {
  ref: Ref<SheetHandle>;
  backdropBehavior: BackdropBehavior;
  /** For the back button and Escape. "refuse" takes them and stays; without it, the sheet leaves them alone. */
  onRequestClose?: (() => void) | 'refuse';
  children: ReactNode;
};

const stay = () => {};

/** What every modal sheet stands on: a dialog over a backdrop, drawn by the host at the app's root. */
export function HostedSheet({
  ref,
  backdropBehavior,
  animationConfigs,
  accessibilityLabel,
  onRequestClose,
  onAnimate,
  onChange,
  onDismiss,
  children,
  // The app draws edge to edge, so no keyboard resizes its window: the sheet always makes the room itself.
  android_keyboardInputMode: _inputMode,
  ...rest
}: Props) {
  const sheet = useRef<BottomSheetModal>(null);
  const defaults = useSheetDefaults();
  const motion = useMotionAwareAnimationConfigs(animationConfigs);
  const requestClose = onRequestClose === 'refuse' ? stay : onRequestClose;
  const mustStay = !onRequestClose || onRequestClose === 'refuse';
  const presentation = usePresentation(sheet, requestClose, mustStay);
  const { present, dismiss, close, noteDrawn, noteRising, noteRisen, noteGone, isHere, isLeaving } =
    presentation;
  const { name, sweep } = usePortalSweep();
  const content = useSheetContent(children, isLeaving);
  // The library takes a sheet that rests off its snap points for a closed one, and dismisses it.
  const [height, setHeight] = useState<string | number>();
  const atHeight = height !== undefined && { snapPoints: [height], index: 0, enableDynamicSizing: false };

  useImperativeHandle(ref, () => ({
    ...forwardMoves(sheet),
    present,
    dismiss,
    close,
    forceClose: dismiss,
    snapToPosition: setHeight,
  }));

  // The library goes on raising a sheet that was taken down just before its first frame.
  const isGhost = (index: number) => index >= 0 && !isHere();

  const handleAnimate: Props['onAnimate'] = (fromIndex, toIndex, ...positions) => {
    if (isGhost(toIndex)) return;
    if (toIndex >= 0) noteRising();
    onAnimate?.(fromIndex, toIndex, ...positions);
  };

  const handleChange: Props['onChange'] = (index, position, kind) => {
    if (isGhost(index)) return;
    if (index >= 0) noteRisen();
    onChange?.(index, position, kind);
  };

  const handleGone = () => {
    sweep();
    setHeight(undefined);
    if (noteGone()) onDismiss?.();
  };

  const backdrop = (props: BottomSheetBackdropProps) => (
    <SheetBackdrop {...props} behavior={backdropBehavior} precedesSheet />
  );

  return (
    <BottomSheetModal
      {...defaults}
      backdropComponent={backdrop}
      // By default the library would dismiss a sheet over which another one opens.
      stackBehavior="push"
      {...rest}
      {...atHeight}
      name={name}
      ref={sheet}
      animationConfigs={motion}
      onAnimate={handleAnimate}
      onChange={handleChange}
      onDismiss={handleGone}
    >
      <SheetDialog label={accessibilityLabel} onRequestClose={requestClose} onDraw={noteDrawn}>
        <SheetContent content={content} />
      </SheetDialog>
    </BottomSheetModal>
  );
}
