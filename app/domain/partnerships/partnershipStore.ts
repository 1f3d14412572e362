/*
 * Keeps the last list of programmes with the time at which it goes stale.
 */
import { createUserStore } from '@/core/stores/createUserStore';
import type { Partnership } from './Partnership';

const LIST_TTL = 10 * 60_000;
/**
 * A missing list is stored as an empty one, and both are asked for again sooner.
 */
const EMPTY_LIST_TTL = 5 * 60_000;

type PartnershipState = {
  activePartnerships: Partnership[];
  /** Milliseconds since 1970. */
  liveUntil: number | null;
  setActivePartnerships(list?: Partnership[] | null): void;
  /** Whether the list is fresh enough to spare the query. */
  isValid(): boolean;
  reset(): void;
};

const defaults = { activePartnerships: [], liveUntil: null };

export const usePartnershipStore = createUserStore<PartnershipState>((set, get) => ({
  ...defaults,
  setActivePartnerships: (list) =>
    set({
      activePartnerships: list ?? [],
      liveUntil: Date.now() + (list?.length ? LIST_TTL : EMPTY_LIST_TTL),
    }),
  // Without a `liveUntil` the comparison is 0 > now, so a store that was never filled is stale.
  isValid: () => (get().liveUntil ?? 0) > Date.now(),
  reset: () => set(defaults),
}));
