import { useEffect, useRef } from 'react';

/** The value of the draw before this one; nothing on the first. */
export function usePrevious<Value>(value: Value): Value | undefined {
  'use no memo';
  const previous = useRef<Value>(undefined);

  useEffect(() => {
    previous.current = value;
  }, [value]);

  return previous.current;
}
