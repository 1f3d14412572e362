import type { StoreApi } from 'zustand';
import { type Owner, removeStoredCopies, type StoredKey, takeStoredCopy } from './storedCopies';

export type OwnedStore<State, Of extends Owner> = StoreApi<State> & { owner: Of };

type Form<State, Of extends Owner> = {
  key: StoredKey<NoInfer<Of>>;
  /** All data fields by default. */
  fields?: readonly (keyof State)[];
  read(text: string): Partial<State> | undefined;
  write(kept: Partial<State>): void;
};

const emptiers: (() => void)[] = [];

/**
 * What every stored form shares: one restore, now, and a write at every change. Settles when the restore is
 * over, and rejects when the copy is unreadable.
 */
export function persist<State extends object, Of extends Owner>(
  store: OwnedStore<State, Of>,
  { key, fields, read, write }: Form<State, Of>,
): Promise<void> {
  const initial = store.getInitialState();
  const keptOf = (state: State) => (fields ? pick(state, fields) : state);
  let skipsWrite = false;

  // JSON leaves the operations out by itself.
  store.subscribe((state) => {
    if (skipsWrite) skipsWrite = false;
    else write(keptOf(state));
  });
  emptiers.push(() => store.setState(fields ? { ...store.getState(), ...keptOf(initial) } : initial, true));

  return takeStoredCopy(key, (text) => {
    const stored = read(text);
    if (!stored) return;
    const current = store.getState();
    const changed = (Object.keys(current) as (keyof State)[]).filter(
      (name) => current[name] !== initial[name],
    );
    // Writing back would renew an expiring copy at every start; only one that a change has overwritten needs it.
    skipsWrite = current === initial;
    store.setState({ ...stored, ...pick(current, changed) });
  });
}

/** Empties every persisted store, whoever owns it, so that none writes back what is being wiped. */
export function emptyPersistedStores() {
  for (const empty of emptiers) empty();
  removeStoredCopies('user');
  removeStoredCopies('device');
}

const pick = <State>(state: State, fields: readonly (keyof State)[]) =>
  Object.fromEntries(fields.map((field) => [field, state[field]])) as Partial<State>;
