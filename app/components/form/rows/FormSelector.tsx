/*
 * Shows a form row that opens a sheet with a wheel of options. While the wheel is turned the
 * choice is only pending, as an index that the wheel reports and is given back. It reaches the
 * owner through `onSave`, and closing the sheet by its backdrop leaves the owner's choice as it
 * was.
 */
import { Text } from 'korvane';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Wheel, type WheelHandle } from '@/components/picker/Wheel';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { FormSheetRow, type FormSheetRowProps } from './FormSheetRow';

const ROW_HEIGHT = 40;

type FormSelectorProps<Value = unknown> = FormSheetRowProps & {
  /** The title of the sheet. */
  title: string;
  /**
   * The wheel gets the labels alone, and the owner finds the value by the saved index, so both
   * must go by the same order.
   */
  selectorData: readonly { label: string; value: Value }[];
  /** The index of the owner's choice in `selectorData`. Without it, the wheel stays where it was left. */
  selectedIndex?: number;
  onSave(index: number): void;
};

/** Chooses one of a few options on a wheel. Only "Done" hands the choice over. */
export function FormSelector<Value>({
  title,
  selectorData,
  selectedIndex,
  onSave,
  ...row
}: FormSelectorProps<Value>) {
  const sheet = useRef<SheetHandle>(null);
  const wheel = useRef<WheelHandle>(null);
  const [pendingIndex, setPendingIndex] = useState(selectedIndex ?? 0);

  const open = () => {
    // Drops a choice that was turned to but not saved: with `selectedIndex` 1 and 3 pending, the
    // sheet opens at 1. Without a `selectedIndex` it opens at 3.
    if (selectedIndex !== undefined) setPendingIndex(selectedIndex);
    sheet.current?.present();
  };

  const save = () => {
    // The wheel's own answer goes before `pendingIndex`, which is only as fresh as the last
    // render. It is asked before the sheet is dismissed, while the wheel is still there. `??` lets
    // index 0 through as a real choice, where `||` would pass it over.
    const saved = wheel.current?.stop() ?? pendingIndex;
    sheet.current?.dismiss();
    onSave(saved);
  };

  return (
    <>
      <FormSheetRow {...row} onPress={open} />
      <BottomSheet
        isModal
        forwardRef={sheet}
        accessibilityLabel={title}
        backdropBehavior="close"
        enableContentPanningGesture={false}
      >
        <View style={styles.heading}>
          <Text role="heading" preset="headline" weight="bold" style={styles.title}>
            {title}
          </Text>
          <Button preset="linkInline" text="Done" onPress={save} />
        </View>
        <Wheel
          ref={wheel}
          texts={selectorData.map(({ label }) => label)}
          index={pendingIndex}
          onChoose={setPendingIndex}
          accessibilityLabel={title}
          rowHeight={ROW_HEIGHT}
          style={styles.wheel}
        />
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: horizontalSpacing.medium,
    paddingTop: verticalSpacing.large,
    paddingBottom: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  title: { flex: 1 },
  wheel: { marginBottom: verticalSpacing.medium },
});
