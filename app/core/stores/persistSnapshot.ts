import type { StoreApi } from 'zustand';
import { Logger } from '@/core/logging/Logger';
import { storage } from '@/platform/storage';

type Options<State, Field extends keyof State> = {
  key: string;
  fields: readonly Field[];
  /** What of the stored snapshot enters the state; all of it by default. */
  merge?(stored: Partial<Pick<State, Field>>, current: State): Partial<State>;
  writeFailure: { name: string; message: string };
  readFailure: { name: string; message: string };
};

/** Writes the chosen fields under one key at every change, and merges them back once, now. */
export function persistSnapshot<State, Field extends keyof State>(
  store: StoreApi<State>,
  { key, fields, merge, writeFailure, readFailure }: Options<State, Field>,
) {
  const report = (failure: object) => (error: unknown) => Logger.ddReport({ ...failure, stacktrace: error });

  const restored = storage
    .getItem(key)
    .then((text) => {
      if (!text) return;
      // Spread, since anything but a record would replace the whole state, its operations included.
      const stored = { ...JSON.parse(text) };
      store.setState((current) => (merge ? merge(stored, current) : stored));
    })
    .catch(report(readFailure));

  store.subscribe((state) => {
    const snapshot = Object.fromEntries(fields.map((field) => [field, state[field]]));
    storage.setItem(key, JSON.stringify(snapshot)).catch(report(writeFailure));
  });

  return {
    /** Settles when the stored snapshot has been merged, or found missing or unreadable. */
    restored,
    remove: () => void storage.removeItem(key).catch(report(writeFailure)),
  };
}
