import type { BottomSheetProps } from './BottomSheetProps';
import { HostedSheet } from './HostedSheet';
import { SheetFrame } from './SheetFrame';
import { sheetCorners } from './sheetLook';
import { useDismissAction } from './useDismissAction';
import { useSheetHandle } from './useSheetHandle';
import { WaveOnlyHandle } from './WaveOnlyHandle';

export function ModalSheet({
  forwardRef,
  interceptHardwareBack = true,
  backdropBehavior = 'collapse',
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
      backdropBehavior={backdropBehavior}
      onRequestClose={interceptHardwareBack ? dismissAction : undefined}
      onDismiss={handleGone}
    >
      {rawContent ? (
        children
      ) : (
        <SheetFrame {...frame} onClosePress={dismissAction}>
          {children}
        </SheetFrame>
      )}
    </HostedSheet>
  );
}
