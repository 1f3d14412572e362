import { useRef, useState } from 'react';
import type { WheelHandle } from './Wheel';
import { WheelSheet, type WheelSheetProps } from './WheelSheet';

type PickerSheetProps<Text extends string = string> = WheelSheetProps & {
  data: readonly Text[];
  /** Without it, the wheel begins at the first row. */
  selectedIndex?: number;
  selectedCallback(text: Text, index: number): void;
};

/** Picks one text on a wheel. Only "Save" hands over the row that is shown, whether the wheel was turned or not. */
export function PickerSheet<Text extends string>({
  data,
  selectedIndex,
  selectedCallback,
  ...sheet
}: PickerSheetProps<Text>) {
  const wheel = useRef<WheelHandle>(null);
  // Held only while the sheet is open, so a closed one follows its owner.
  const [pendingIndex, setPendingIndex] = useState<number>();

  const save = () => {
    const shown = wheel.current?.stop() ?? 0;
    const text = data[shown];
    if (text !== undefined) selectedCallback(text, shown);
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
      index={pendingIndex ?? selectedIndex ?? 0}
      onChoose={setPendingIndex}
      onSave={save}
      onCancel={reset}
      onChange={handleChange}
      onDismiss={reset}
    />
  );
}
