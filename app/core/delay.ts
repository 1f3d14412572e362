/**
 * Promises that resolve after a pause, with or without a value; neither offers a way to cancel.
 */
export const delay = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

export const delayWithValue = <Value>(ms: number, value: Value) => delay(ms).then(() => value);
