import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import { presets, Spacer } from 'korvane';
import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { HostedSheet } from '@/components/sheet/base/HostedSheet';
import { GRIP_HEIGHT, Grip } from '@/components/sheet/parts/Grip';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';

const MAX_SHARE = 0.9;

export const useMaxSheetHeight = () => useScreenHeight() * MAX_SHARE;

export type CustomSheetProps = Pick<BottomSheetModalProps, 'onChange' | 'onDismiss'> & {
  sheetRef: Ref<SheetHandle>;
  /** The content keeps clear of the bottom safe area by itself. */
  children?: ReactNode;
  hideHandle?: boolean;
  /** With `hideHandle`: no room in the handle's place either. */
  hideSpacing?: boolean;
  /** Dragging down closes the sheet, unless this is false. */
  enableGestureToClose?: boolean;
  backdropPressBehavior?: 'close' | 'none';
  disableBounce?: boolean;
  /** The body is exactly `useMaxSheetHeight()` high: for children that fill it, or scroll by themselves. */
  fullHeight?: boolean;
  accessibilityLabel?: string;
  /** For the back button and Escape, in a sheet of several steps. By default they close it. */
  onRequestClose?(): void;
};

/** A modal sheet as high as its content. Beyond `useMaxSheetHeight()` the content scrolls. */
export function CustomSheet({
  sheetRef,
  hideHandle = false,
  hideSpacing = false,
  enableGestureToClose = true,
  backdropPressBehavior = 'none',
  disableBounce = false,
  fullHeight = false,
  accessibilityLabel,
  onRequestClose,
  onChange,
  onDismiss,
  children,
}: CustomSheetProps) {
  const sheet = useSheetHandle(sheetRef);
  const maxSheetHeight = useMaxSheetHeight();
  const hasSpacer = hideHandle && !hideSpacing;
  const roomAbove = (hideHandle ? 0 : GRIP_HEIGHT) + (hasSpacer ? presets[3] : 0);
  const mustBeAnswered = backdropPressBehavior === 'none' && !enableGestureToClose;

  return (
    <HostedSheet
      ref={sheet}
      enableDynamicSizing
      maxDynamicContentSize={roomAbove + maxSheetHeight}
      handleComponent={hideHandle ? null : Grip}
      keyboardBehavior="fillParent"
      enablePanDownToClose={enableGestureToClose}
      backdropBehavior={backdropPressBehavior}
      accessibilityLabel={accessibilityLabel}
      onRequestClose={onRequestClose ?? (mustBeAnswered ? 'refuse' : () => sheet.current?.dismiss())}
      onChange={onChange}
      onDismiss={onDismiss}
    >
      <SheetScroll bounces={!disableBounce} style={styles.corners}>
        {hasSpacer && <Spacer height={3} />}
        <View style={[styles.corners, styles.body, fullHeight && { height: maxSheetHeight }]}>
          {children}
        </View>
      </SheetScroll>
    </HostedSheet>
  );
}

const styles = StyleSheet.create({
  corners: { borderTopLeftRadius: 14, borderTopRightRadius: 14 },
  body: { overflow: 'hidden' },
});
