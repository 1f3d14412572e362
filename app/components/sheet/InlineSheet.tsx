/*
 * Draws a sheet inside its own screen, resting either as a captioned strip or fully closed. The
 * caption decides the resting index, the snap points, the handle and how a dismissal ends. Each
 * settled index is noted on its way to the owner's `onChange`, and the close row, the wave handle
 * and the dialog's close request share one dismiss action that reads it.
 */
import type { BottomSheetBackdropProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import type { BottomSheetProps } from './BottomSheetProps';
import { Handle, WaveCover } from './Handle';
import { LagunexBottomSheet } from './LagunexBottomSheet';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetDialog } from './SheetDialog';
import { SheetFrame } from './SheetFrame';
import { sheetCorners } from './sheetLook';
import { useDismissAction } from './useDismissAction';
import { useInlineHandle } from './useInlineHandle';

/**
 * Put in front of the owner's snap points when there is a caption, which moves each of them up by
 * one index.
 */
const PEEK = '12%';

export function InlineSheet({
  forwardRef,
  snapPoints = [],
  waveText,
  backdropBehavior = 'collapse',
  enablePanDownToClose = true,
  enableContentPanningGesture = true,
  animatedIndex,
  animationConfigs,
  accessibilityLabel,
  onChange,
  onDismiss,
  ...frame
}: BottomSheetProps) {
  const restIndex = waveText ? 0 : -1;
  // Starts at rest, since no change has been reported yet.
  const settledIndex = useRef(restIndex);
  const sheet = useInlineHandle(forwardRef, restIndex + 1);

  // Noted before the owner is called, so a dismissal made from within `onChange` already sees the
  // new index.
  const handleChange: BottomSheetProps['onChange'] = (index, position, kind) => {
    settledIndex.current = index;
    onChange?.(index, position, kind);
  };

  // `onDismiss` follows in both cases, so for the owner it means "lowered", not necessarily
  // "closed".
  const dismissAction = useDismissAction(() => {
    if (waveText || settledIndex.current > 0) sheet.current?.collapse();
    else sheet.current?.close();
  }, onDismiss);

  const backdrop = (props: BottomSheetBackdropProps) => (
    <SheetBackdrop {...props} behavior={backdropBehavior} restIndex={restIndex} />
  );
  const waveHandle = (props: BottomSheetHandleProps) => (
    <Handle
      {...props}
      text={waveText}
      onOpenPress={() => sheet.current?.expand()}
      onClosePress={dismissAction}
    />
  );

  // The library throws without a snap point.
  if (!waveText && snapPoints.length === 0) return null;

  // The early return above stands after every hook, so the sheet may gain or lose its snap points
  // between renders without breaking the order of hooks.
  return (
    <LagunexBottomSheet
      forwardRef={sheet}
      index={restIndex}
      snapPoints={waveText ? [PEEK, ...snapPoints] : snapPoints}
      backdropComponent={backdrop}
      handleComponent={waveText ? waveHandle : null}
      style={waveText ? undefined : sheetCorners}
      animatedIndex={animatedIndex}
      enablePanDownToClose={enablePanDownToClose}
      enableContentPanningGesture={enableContentPanningGesture}
      animationConfigs={animationConfigs}
      onChange={handleChange}
    >
      <SheetDialog
        label={accessibilityLabel ?? waveText}
        restIndex={restIndex}
        hidesAtRest
        onRequestClose={dismissAction}
      >
        <SheetFrame {...frame} onClosePress={dismissAction} />
        {!!waveText && <WaveCover />}
      </SheetDialog>
    </LagunexBottomSheet>
  );
}
