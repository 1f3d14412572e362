import { type ReactNode, useState } from 'react';

type Props<Value> = {
  initial: Value;
  children(value: Value, setValue: (value: Value) => void): ReactNode;
};

/** Plays the screen that owns a control's value. */
export function WithValue<Value>({ initial, children }: Props<Value>) {
  const [value, setValue] = useState(initial);
  return children(value, setValue);
}
