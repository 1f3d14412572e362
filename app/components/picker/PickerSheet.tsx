import { useRef, useState } from 'react';
import type { WheelHandle } from './Wheel';
import { WheelSheet, type WheelSheetProps } from './WheelSheet';

type PickerSheetProps<Text extends string = string> = WheelSheetProps & {
  data: readonly Text[];
  selectedIndex?: number;
  /** There is no text when the owner has selected no row of `data`, and the wheel wasn't touched. */
  selectedCallback(text: Text | undefined, index: number): void;
};

/** Picks one text on a wheel. Only "Save" hands the choice over. */
export function PickerSheet<Text extends string>({
  data,
  selectedIndex,
  selectedCallback,
  ...sheet
}: PickerSheetProps<Text>) {
  const wheel = useRef<WheelHandle>(null);
  // Held only while the sheet is open, so a closed one follows its owner.
  const [pendingIndex, setPendingIndex] = useState<number>();
  const index = pendingIndex ?? selectedIndex;

  const save = () => {
    const saved = wheel.current?.stop() ?? index;
    selectedCallback(saved === undefined ? undefined : data[saved], saved ?? 0);
  };

  const reset = () => {
    setPendingIndex(undefined);
    wheel.current?.scrollToIndex(selectedIndex ?? 0);
  };

  const handleChange = (snapIndex: number) => {
    if (snapIndex < 0) reset();
    else setPendingIndex((pending) => pending ?? selectedIndex);
  };

  return (
    <WheelSheet
      {...sheet}
      wheelRef={wheel}
      texts={data}
      index={index ?? 0}
      onChoose={setPendingIndex}
      onSave={save}
      onCancel={reset}
      onChange={handleChange}
      onDismiss={reset}
    />
  );
}
