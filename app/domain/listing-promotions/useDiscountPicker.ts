/*
 * Lets one sheet edit several fields. `open` selects the row that matches the field's text,
 * remembers the field and presents the sheet on the next frame; `close` dismisses it and forgets
 * the field.
 */
import { useRef, useState } from 'react';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { OFF_PEAK_DATA } from './offPeakData';

const FIRST_DISCOUNT = 1;

/** One picker sheet that serves several fields. */
export function useDiscountPicker<Field extends string>() {
  const sheetRef = useRef<SheetHandle>(null);
  const [activeField, setActiveField] = useState<Field>();
  const [selectedIndex, setSelectedIndex] = useState(FIRST_DISCOUNT);

  return {
    sheetRef,
    activeField,
    selectedIndex,
    setSelectedIndex,
    open(field: Field, value: string) {
      const index = OFF_PEAK_DATA.indexOf(value);
      // `indexOf` gives -1 for a value outside the list, which then falls back to row 1.
      setSelectedIndex(index < 0 ? FIRST_DISCOUNT : index);
      setActiveField(field);
      // The sheet first needs the field's value.
      requestAnimationFrame(() => sheetRef.current?.present());
    },
    close() {
      sheetRef.current?.dismiss();
      setActiveField(undefined);
    },
  };
}
