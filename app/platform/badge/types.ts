/** The number on the app's icon. */
export type Badge = {
  setCount(count: number): Promise<void>;
};
