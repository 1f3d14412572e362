import { useState } from 'react';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useDebouncedCall } from '@/core/useDebouncedCall';
import { FilterSliderDebounceMilliseconds } from '@/domain/search/filters/filterConstants';
import { usePendingEdit } from './usePendingEdit';

type Held<Value> = {
  value: Value;
  /** What was stored when `value` was reported. The answer is any other, or that one if nothing had changed. */
  reportedOver?: Value;
};

/**
 * A slider's value while it moves. The widget alone is redrawn: its owner hears of the value after a pause, and
 * until an answer comes the widget keeps what the hand has left there.
 */
export function useHeldValue<Value extends string | number | number[]>(
  stored: Value,
  onValueUpdated: (value: Value) => void,
) {
  const [held, setHeld] = useState<Held<Value>>();
  const release = () => setHeld(undefined);
  const isAnswered =
    held?.reportedOver !== undefined &&
    (isDeepEqual(held.value, stored) || !isDeepEqual(held.reportedOver, stored));
  if (isAnswered) release();

  const reportLater = useDebouncedCall((value: Value) => {
    // By now the hand may have moved on.
    setHeld((latest) => (latest?.value === value ? { value, reportedOver: stored } : latest));
    onValueUpdated(value);
  }, FilterSliderDebounceMilliseconds);
  usePendingEdit(!!held, { cancel: release });

  const hold = (value: Value) => setHeld({ value });
  return {
    value: held ? held.value : stored,
    hold,
    report(value: Value) {
      hold(value);
      reportLater(value);
    },
    release,
  };
}
