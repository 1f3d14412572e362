import { useRef } from 'react';
import type { WheelHandle } from './Wheel';
import { WheelSheet, type WheelSheetProps } from './WheelSheet';

type SelectorEntry<Value> = { label: string; value: Value };

export type SelectorProps<Value> = WheelSheetProps & {
  data: readonly SelectorEntry<Value>[];
  /** An index of `data`. Any other number stands for a value that isn't on offer. */
  selected: number;
  onSelect(value: Value): void;
};

/**
 * Picks one value on a wheel, and hands it over as soon as the wheel rests. "Save" only closes the sheet, unless the
 * owner's value isn't on offer: then it hands over the row that is shown.
 */
export function Selector<Value>({ data, selected, onSelect, ...sheet }: SelectorProps<Value>) {
  const wheel = useRef<WheelHandle>(null);

  const handleChoose = (index: number) => {
    const entry = data[index];
    if (entry) onSelect(entry.value);
  };

  const save = () => {
    // A wheel that still spins would leave with the sheet before it came to rest.
    const shown = wheel.current?.stop() ?? 0;
    if (!data[selected]) handleChoose(shown);
  };

  return (
    <WheelSheet
      {...sheet}
      wheelRef={wheel}
      texts={data.map(({ label }) => label)}
      index={selected}
      onChoose={handleChoose}
      onSave={save}
    />
  );
}
