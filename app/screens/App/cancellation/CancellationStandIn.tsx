/*
 * Shows a sheet that says cancelling is not available and offers two ways out: to reschedule or to
 * contact the other party. Guest and host flows share it and differ in the label and the handlers
 * they pass.
 */
import { presets } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button, DuckNotice, horizontalSpacing, type SheetHandle } from '@/components';
import { CustomSheet } from '@/components/sheet/fitted/CustomSheet';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';

type Props = {
  sheetRef: Ref<SheetHandle>;
  /** "Contact host" */
  contactLabel: string;
  onContact(): void;
  onReschedule(): void;
};

/** The sheet in which a booking is cancelled, before it is built. What it offers instead works. */
export function CancellationStandIn({ sheetRef, contactLabel, onContact, onReschedule }: Props) {
  // Built from the caller's ref, this handle also lets the buttons in here dismiss the sheet.
  const sheet = useSheetHandle(sheetRef);
  const { bottom } = useSafeAreaInsets();

  // Makes a press handler and runs nothing by itself. The sheet is told to close before the next
  // step starts, so that it isn't left open over it, and the step runs even if the handle is
  // empty.
  const leaveFor = (go: () => void) => () => {
    sheet.current?.dismiss();
    go();
  };

  return (
    <CustomSheet sheetRef={sheet} backdropPressBehavior="close" accessibilityLabel="Cancel Reservation">
      <View style={[styles.body, { paddingBottom: bottom + presets[3] }]}>
        <DuckNotice title="Cancel Reservation" message="Cancelling is not built yet." />
        <View style={styles.buttons}>
          <Button preset="fullWidthPrimary" text="Reschedule" onPress={leaveFor(onReschedule)} />
          <Button preset="fullWidthInverse" text={contactLabel} onPress={leaveFor(onContact)} />
        </View>
      </View>
    </CustomSheet>
  );
}

const styles = StyleSheet.create({
  body: { gap: presets[4], paddingTop: presets[4], paddingHorizontal: horizontalSpacing.midLarge },
  buttons: { gap: presets[2] },
});
