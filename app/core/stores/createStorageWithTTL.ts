import { storage } from '@/platform/storage';
import type { Storage } from '@/platform/storage/types';

export const DEFAULT_STORAGE_TTL = 86_400_000;
export const DEFAULT_SHORT_STORAGE_TTL = 300_000;

export type StoreStorage = Omit<Storage, 'getAllKeys'>;

/** The device's key-value store, for values that read as missing once they are older than `ttlMs`. */
export function createStorageWithTTL(ttlMs = DEFAULT_STORAGE_TTL): StoreStorage {
  const removeItem = async (key: string) => void storage.removeItem(key).catch(() => {});

  return {
    async setItem(key, value) {
      storage.setItem(key, JSON.stringify({ value, expiry: Date.now() + ttlMs })).catch(() => {});
    },
    async getItem(key) {
      const text = await storage.getItem(key);
      if (!text) return null;
      const { value, expiry } = JSON.parse(text);
      if (Date.now() <= expiry) return value;
      void removeItem(key);
      return null;
    },
    removeItem,
  };
}
