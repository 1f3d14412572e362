import { storage as deviceStorage } from '@/platform/storage';
import type { StoreStorage } from './createStorageWithTTL';
import { type OwnedStore, persist } from './persist';
import type { Owner, StoredKey } from './storedCopies';

const VERSION = 0;

type Options<State, Of extends Owner> = {
  key: StoredKey<NoInfer<Of>>;
  /** All data fields by default. */
  fields?: readonly (keyof State)[];
  storage?: StoreStorage;
  /** Turns what JSON held back into state, a date for one. */
  revive?(stored: Partial<State>): Partial<State>;
};

const plainStorage: StoreStorage = {
  setItem: (key, value) => deviceStorage.setItem(key, value),
  unwrap: (_key, text) => text,
};

/**
 * Writes {state, version} under one key at every change, and merges it back once, now. Failures are silent:
 * these stores hold nothing that the app cannot do without. Settles when the restore is over, and never rejects.
 */
export function persistVersioned<State extends object, Of extends Owner>(
  store: OwnedStore<State, Of>,
  { key, fields, storage = plainStorage, revive = (stored) => stored }: Options<State, Of>,
): Promise<void> {
  return persist(store, {
    key,
    fields,
    read(text) {
      const record = JSON.parse(storage.unwrap(key, text) ?? 'null');
      return record?.version === VERSION ? revive({ ...record.state }) : undefined;
    },
    write: (state) => storage.setItem(key, JSON.stringify({ state, version: VERSION })).catch(() => {}),
  }).catch(() => {});
}
