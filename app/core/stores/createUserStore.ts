import { create, type StateCreator } from 'zustand';
import { removeStoredCopies } from './storedCopies';

type Options<State> = {
  /** What outlives a sign-out, as it says nothing of the person. */
  keep?(state: State): Partial<State>;
};

const emptiers: (() => void)[] = [];

/** For what a sign-out empties in its own way. */
export const atSignOut = (empty: () => void) => void emptiers.push(empty);

/** A store that every sign-out puts back as it was made. In doubt, a store is the user's. */
export function createUserStore<State extends object>(
  initialize: StateCreator<State>,
  { keep }: Options<State> = {},
) {
  const store = create(initialize);
  atSignOut(() => store.setState({ ...store.getInitialState(), ...keep?.(store.getState()) }, true));
  return Object.assign(store, { owner: 'user' as const });
}

export function emptyUserStores() {
  for (const empty of emptiers) empty();
  removeStoredCopies('user');
}
