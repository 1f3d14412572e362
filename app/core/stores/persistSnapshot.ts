import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';
import { type OwnedStore, persist } from './persist';
import { type Owner, removeStoredCopy, type StoredKey } from './storedCopies';

type Options<State, Of extends Owner, Field extends keyof State> = {
  key: StoredKey<NoInfer<Of>>;
  fields: readonly Field[];
  /** What of the stored snapshot enters the state; all of it by default. */
  merge?(stored: Partial<Pick<State, Field>>, current: State): Partial<State>;
  writeFailure: { name: string; message: string };
  readFailure: { name: string; message: string };
};

/** Writes the chosen fields under one key at every change, and merges them back once, now. */
export function persistSnapshot<State extends object, Of extends Owner, Field extends keyof State>(
  store: OwnedStore<State, Of>,
  { key, fields, merge, writeFailure, readFailure }: Options<State, Of, Field>,
) {
  const report = (failure: object) => (error: unknown) => Logger.ddReport({ ...failure, stacktrace: error });

  const restored = persist(store, {
    key,
    fields,
    read(text) {
      // Spread, since the text may hold anything but a record.
      const stored = { ...JSON.parse(text) };
      return merge ? merge(stored, store.getState()) : stored;
    },
    write: (snapshot) => storage.setItem(key, JSON.stringify(snapshot)).catch(report(writeFailure)),
  }).catch(report(readFailure));

  return {
    /** Settles when the stored snapshot has been merged, or found missing or unreadable. */
    restored,
    remove: () => void removeStoredCopy(key).catch(report(writeFailure)),
  };
}
