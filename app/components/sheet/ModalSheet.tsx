import { type BottomSheetBackdropProps, BottomSheetModal } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef } from 'react';
import type { BottomSheetProps } from './BottomSheetProps';
import { forwardMoves } from './forwardMoves';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetDialog } from './SheetDialog';
import { SheetFrame } from './SheetFrame';
import { sheetCorners } from './sheetLook';
import { useDismissAction } from './useDismissAction';
import { useMotionAwareAnimationConfigs } from './useMotionAwareAnimationConfigs';
import { useSheetDefaults } from './useSheetDefaults';
import { WaveOnlyHandle } from './WaveOnlyHandle';

type Phase = 'gone' | 'coming' | 'called off' | 'shown';

export function ModalSheet({
  forwardRef,
  interceptHardwareBack = true,
  backdropBehavior = 'collapse',
  wavePreset,
  rawContent,
  animationConfigs,
  accessibilityLabel,
  onAnimate,
  onChange,
  onDismiss,
  onClose,
  dismissPreset,
  renderHeaderContent,
  headerStyle,
  backgroundColor,
  fixFontScaling,
  children,
  // The app draws edge to edge, so no keyboard resizes its window: the sheet always makes the room itself.
  android_keyboardInputMode: _inputMode,
  ...rest
}: BottomSheetProps) {
  const sheet = useRef<BottomSheetModal>(null);
  const defaults = useSheetDefaults();
  const motion = useMotionAwareAnimationConfigs(animationConfigs);

  // Dismissed while it is not on screen, the library's sheet would never open again.
  const phase = useRef<Phase>('gone');
  const leaveBy = (move: 'dismiss' | 'close') => {
    if (phase.current === 'shown') sheet.current?.[move]();
    else if (phase.current === 'coming') phase.current = 'called off';
  };

  useImperativeHandle(forwardRef, () => ({
    ...forwardMoves(sheet),
    present: () => {
      if (phase.current !== 'shown') phase.current = 'coming';
      sheet.current?.present();
    },
    dismiss: () => leaveBy('dismiss'),
    close: () => leaveBy('close'),
  }));

  const handleAnimate: BottomSheetProps['onAnimate'] = (...move) => {
    if (phase.current === 'coming') phase.current = 'shown';
    onAnimate?.(...move);
  };

  const handleChange: BottomSheetProps['onChange'] = (...change) => {
    if (phase.current === 'called off') sheet.current?.dismiss();
    onChange?.(...change);
  };

  const handleGone = () => {
    phase.current = 'gone';
    onDismiss?.();
    onClose?.();
  };

  const dismissAction = useDismissAction(() => leaveBy('close'), onDismiss);
  const backdrop = (props: BottomSheetBackdropProps) => (
    <SheetBackdrop {...props} behavior={backdropBehavior} />
  );
  const wave = () => <WaveOnlyHandle fill={backgroundColor} />;
  const frame = { dismissPreset, renderHeaderContent, headerStyle, backgroundColor, fixFontScaling };

  return (
    <BottomSheetModal
      {...defaults}
      backdropComponent={backdrop}
      handleComponent={wavePreset === 'waveOnly' ? wave : null}
      style={sheetCorners}
      // By default the library would dismiss a sheet over which another one opens.
      stackBehavior="push"
      {...rest}
      ref={sheet}
      animationConfigs={motion}
      onAnimate={handleAnimate}
      onChange={handleChange}
      onDismiss={handleGone}
    >
      <SheetDialog
        label={accessibilityLabel}
        onRequestClose={interceptHardwareBack ? dismissAction : undefined}
      >
        {rawContent ? (
          children
        ) : (
          <SheetFrame {...frame} onClosePress={dismissAction}>
            {children}
          </SheetFrame>
        )}
      </SheetDialog>
    </BottomSheetModal>
  );
}
