/*
 * Puts the shared frame inside a hosted modal sheet and settles what closes it and who is told.
 * The close row and, unless the caller replaces it, the back button run the same dismiss action;
 * the host then reports when the sheet is gone.
 */
import type { BottomSheetProps } from './BottomSheetProps';
import { HostedSheet } from './HostedSheet';
import { SheetFrame } from './SheetFrame';
import { sheetCorners } from './sheetLook';
import { useDismissAction } from './useDismissAction';
import { useSheetHandle } from './useSheetHandle';
import { WaveOnlyHandle } from './WaveOnlyHandle';

/**
 * Sizing by content is the default only without snap points: undefined and an empty list both give
 * true, ['80%'] gives false.
 */
export function ModalSheet({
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
  const dismissAction = useDismissAction(() => sheet.current?.close(), onDismiss);

  // `onDismiss` is repeated here because a drag down never passes through `dismissAction`.
  const handleGone = () => {
    onDismiss?.();
    onClose?.();
  };

  const wave = () => <WaveOnlyHandle fill={backgroundColor} />;
  const frame = { dismissPreset, renderHeaderContent, headerStyle, backgroundColor, fixFontScaling };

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
