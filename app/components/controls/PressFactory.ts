/** Called while drawing, with the value that a press would produce: only what it returns may have an effect. */
export type PressFactory<Value> = (value: Value) => () => void;
