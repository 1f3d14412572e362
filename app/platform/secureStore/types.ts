/**
 * Stores strings by key, asynchronously on every platform; `getItem` answers null for a missing
 * key.
 */
export type SecureStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
