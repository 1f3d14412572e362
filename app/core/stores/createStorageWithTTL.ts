import { storage } from '@/platform/storage';

export const DEFAULT_STORAGE_TTL = 86_400_000;
export const DEFAULT_SHORT_STORAGE_TTL = 300_000;

export type StoreStorage = {
  setItem(key: string, value: string): Promise<void>;
  /** The value within the text that the device holds under this key. */
  unwrap(key: string, text: string): string | null;
};

/** The device's key-value store, for values that read as missing once they are older than `ttlMs`. */
export function createStorageWithTTL(ttlMs = DEFAULT_STORAGE_TTL): StoreStorage {
  return {
    setItem: (key, value) => storage.setItem(key, JSON.stringify({ value, expiry: Date.now() + ttlMs })),
    unwrap(key, text) {
      const { value, expiry } = JSON.parse(text);
      if (Date.now() <= expiry) return value;
      storage.removeItem(key).catch(() => {});
      return null;
    },
  };
}
