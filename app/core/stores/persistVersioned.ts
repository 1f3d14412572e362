import type { StoreApi } from 'zustand';
import { storage as deviceStorage } from '@/platform/storage';
import type { StoreStorage } from './createStorageWithTTL';

const VERSION = 0;

type Options<State> = {
  key: string;
  /** All data fields by default. */
  fields?: readonly (keyof State)[];
  storage?: StoreStorage;
  /** Turns what JSON held back into state, a date for one. */
  revive?(stored: Partial<State>): Partial<State>;
};

/**
 * Writes {state, version} under one key at every change, and merges it back once, now. Failures are silent:
 * these stores hold nothing that the app cannot do without. Settles when the restore is over, and never rejects.
 */
export function persistVersioned<State extends object>(
  store: StoreApi<State>,
  { key, fields, storage = deviceStorage, revive = (stored) => stored }: Options<State>,
): Promise<void> {
  let hasWritten = false;
  let skipsNextWrite = false;
  const restored = storage
    .getItem(key)
    .then((text) => {
      const record = text ? JSON.parse(text) : undefined;
      if (record?.version !== VERSION) return;
      const stored = revive({ ...record.state });
      // Writing back would renew an expiring copy at every start; only one that a change has overwritten needs it.
      skipsNextWrite = !hasWritten;
      store.setState(stored);
    })
    .catch(() => {});

  store.subscribe((state) => {
    if (skipsNextWrite) {
      skipsNextWrite = false;
      return;
    }
    hasWritten = true;
    // JSON leaves the operations out by itself.
    const kept = fields ? Object.fromEntries(fields.map((field) => [field, state[field]])) : state;
    storage.setItem(key, JSON.stringify({ state: kept, version: VERSION })).catch(() => {});
  });

  return restored;
}
