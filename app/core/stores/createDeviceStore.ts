import { create, type StateCreator } from 'zustand';

/** A store that outlives a sign-out: the next person on this phone sees all that it holds. */
export function createDeviceStore<State>(initialize: StateCreator<State>) {
  return Object.assign(create(initialize), { owner: 'device' as const });
}
