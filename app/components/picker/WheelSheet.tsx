/*
 * Frames a wheel in a bottom sheet of half height, with a save button below it and a cross in the
 * corner. The texts, the row and the choosing pass straight through to the wheel, and what saving
 * or cancelling means is left to the caller. A press on either button runs the caller's action
 * first and then dismisses the sheet through its handle.
 */
import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { BottomSheetProps } from '@/components/sheet/BottomSheetProps';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import { sheetCorners } from '@/components/sheet/parts/sheetLook';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { Wheel, type WheelHandle, type WheelProps } from './Wheel';

/**
 * Outside the component, so that the sheet gets the same array at each render.
 */
const SNAP_POINTS = ['50%'];

export type WheelSheetProps = {
  forwardRef: Ref<SheetHandle>;
  isModal?: boolean;
  /** What is being chosen, for screen readers. */
  accessibilityLabel?: string;
  /** For whole sentences. Otherwise each word has a capital. */
  asWritten?: boolean;
};

type Props = WheelSheetProps &
  Pick<WheelProps, 'texts' | 'index' | 'onChoose'> &
  Pick<BottomSheetProps, 'onChange' | 'onDismiss'> & {
    /**
     * Through it the caller can stop a spin and learn which row is shown before it saves.
     */
    wheelRef: Ref<WheelHandle>;
    onSave(): void;
    onCancel?(): void;
  };

/** A wheel, "Save" and a cross. Both buttons close the sheet. */
export function WheelSheet({
  forwardRef,
  isModal = true,
  accessibilityLabel = 'Choose an option',
  asWritten = false,
  wheelRef,
  onSave,
  onCancel,
  onChange,
  onDismiss,
  ...wheel
}: Props) {
  const sheet = useSheetHandle(forwardRef);
  // In a window 800 high this is 320, within a sheet of about 400, which leaves 80 for the button
  // and its padding.
  const height = useWindowDimensions().height * 0.4;

  // The action goes first because it may need the wheel: a save calls `stop()` on it, which must
  // happen while the wheel is still mounted.
  const closeAfter = (action?: () => void) => {
    action?.();
    sheet.current?.dismiss();
  };

  return (
    <BottomSheet
      forwardRef={sheet}
      isModal={isModal}
      snapPoints={SNAP_POINTS}
      accessibilityLabel={accessibilityLabel}
      enableContentPanningGesture={false}
      onChange={onChange}
      onDismiss={onDismiss}
    >
      <Wheel
        {...wheel}
        ref={wheelRef}
        accessibilityLabel={accessibilityLabel}
        style={[styles.wheel, { height }]}
        textStyle={!asWritten && styles.capitalized}
      />
      <View style={styles.footer}>
        <Button text="Save" onPress={() => closeAfter(onSave)} />
      </View>
      <SheetCross onPress={() => closeAfter(onCancel)} style={styles.close} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  // On a low phone the wheel gives way to the button.
  wheel: { ...sheetCorners, flexShrink: 1 },
  capitalized: { textTransform: 'capitalize' },
  footer: {
    marginTop: 'auto',
    paddingTop: presets[1],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  close: { position: 'absolute', top: verticalSpacing.medium, left: horizontalSpacing.medium },
});
