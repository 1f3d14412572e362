import { useRef } from 'react';
import type { WheelHandle } from './Wheel';
import { WheelSheet, type WheelSheetProps } from './WheelSheet';

type SelectorEntry<Value> = { label: string; value: Value };

export type SelectorProps<Value> = WheelSheetProps & {
  data: readonly SelectorEntry<Value>[];
  /** An index of `data`. */
  selected: number;
  onSelect(value: Value): void;
};

/** Picks one value on a wheel, and hands it over as soon as the wheel rests. "Save" only closes the sheet. */
export function Selector<Value>({ data, selected, onSelect, ...sheet }: SelectorProps<Value>) {
  const wheel = useRef<WheelHandle>(null);

  const handleChoose = (index: number) => {
    const entry = data[index];
    if (entry) onSelect(entry.value);
  };

  return (
    <WheelSheet
      {...sheet}
      wheelRef={wheel}
      texts={data.map(({ label }) => label)}
      index={selected}
      onChoose={handleChoose}
      // A wheel that still spins would leave with the sheet before it came to rest.
      onSave={() => wheel.current?.stop()}
    />
  );
}
