/*
 * Draws a bottom sheet in one of two forms, chosen by `isModal`, around the same frame of close
 * row, header and body. Both forms send their close row and their back handling through
 * `useDismissAction`, which lowers the sheet and then tells the owner, ignoring repeats for a
 * moment. The modal form hands its work to `HostedSheet` and reports once more when the sheet has
 * gone. The inline form remembers the index it last settled on, because that decides whether
 * dismissing collapses or closes it.
 */
import type { BottomSheetBackdropProps, BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { useRef } from 'react';
import type { BottomSheetProps } from './BottomSheetProps';
import { HostedSheet } from './base/HostedSheet';
import { LagunexBottomSheet } from './base/LagunexBottomSheet';
import { SheetBackdrop } from './base/SheetBackdrop';
import { useInlineHandle } from './base/useInlineHandle';
import { SheetDialog } from './dialog/SheetDialog';
import { SheetFrame } from './parts/SheetFrame';
import { sheetCorners } from './parts/sheetLook';
import { useSheetHandle } from './useSheetHandle';
import { Handle, WaveCover } from './wave/Handle';
import { WaveOnlyHandle } from './wave/WaveOnlyHandle';

/** The panel that slides up from the bottom edge: above everything when `isModal`, else within its screen. */
export function BottomSheet({ isModal = false, ...props }: BottomSheetProps) {
  return isModal ? <ModalSheet {...props} /> : <InlineSheet {...props} />;
}

function ModalSheet({
  forwardRef,
  interceptHardwareBack = true,
  onRequestClose,
  backdropBehavior = 'collapse',
  snapPoints,
  // The library throws for a sheet that has no height at all.
  enableDynamicSizing = !snapPoints?.length,
  wavePreset,
  rawContent,
  onDismiss,
  onClose,
  dismissPreset,
  renderHeaderContent,
  headerStyle,
  backgroundColor,
  fixFontScaling,
  children,
  ...rest
}: BottomSheetProps) {
  const sheet = useSheetHandle(forwardRef);
  // The ref is read at the press, not at render, so the handle need not exist yet when this is set
  // up.
  const dismissAction = useDismissAction(() => sheet.current?.close(), onDismiss);

  // A close through `dismissAction` has already called `onDismiss` once, so owners must bear a
  // second call here. `onClose` comes from here alone, which makes it the one to use for work that
  // must wait until the sheet has gone.
  const handleGone = () => {
    onDismiss?.();
    onClose?.();
  };

  const wave = () => <WaveOnlyHandle fill={backgroundColor} />;
  const frame = { dismissPreset, renderHeaderContent, headerStyle, backgroundColor, fixFontScaling };

  // Order matters: props before `rest` are defaults a caller may replace, those after it are
  // fixed. With `interceptHardwareBack` false, no close request is passed at all, not even the
  // caller's own.
  return (
    <HostedSheet
      handleComponent={wavePreset === 'waveOnly' ? wave : null}
      style={sheetCorners}
      {...rest}
      ref={sheet}
      snapPoints={snapPoints}
      enableDynamicSizing={enableDynamicSizing}
      backdropBehavior={backdropBehavior}
      onRequestClose={interceptHardwareBack ? (onRequestClose ?? dismissAction) : undefined}
      onDismiss={handleGone}
    >
      {rawContent ? (
        children
      ) : (
        <SheetFrame {...frame} fitsContent={enableDynamicSizing} onClosePress={dismissAction}>
          {children}
        </SheetFrame>
      )}
    </HostedSheet>
  );
}

const PEEK = '12%';

function InlineSheet({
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
  // With a caption the sheet rests at index 0, its peek strip; without one it rests at -1, which
  // the library takes as closed.
  const restIndex = waveText ? 0 : -1;
  const settledIndex = useRef(restIndex);
  // The second argument is the index of the owner's first snap point. With a caption and ['50%']
  // the list becomes ['12%', '50%'], so 0 + 1 gives '50%'; without one, -1 + 1 gives index 0.
  const sheet = useInlineHandle(forwardRef, restIndex + 1);

  const handleChange: BottomSheetProps['onChange'] = (index, position, kind) => {
    settledIndex.current = index;
    onChange?.(index, position, kind);
  };

  // A captioned sheet never closes here, it only sinks to its strip. Without a caption, one
  // settled at index 2 drops to 0, and the next dismissal from there closes it.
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

const SETTLE_MS = 200;

/** What the close row, the back button and Escape do. A second press within a moment counts for nothing. */
function useDismissAction(lower: () => void, onDismiss?: () => void) {
  // A ref, so the flag outlives a render without causing one.
  const isInProgress = useRef(false);

  return () => {
    if (isInProgress.current) return;
    isInProgress.current = true;
    setTimeout(() => {
      isInProgress.current = false;
    }, SETTLE_MS);
    lower();
    onDismiss?.();
  };
}
