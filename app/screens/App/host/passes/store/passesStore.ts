import type { PassType } from '@/core/enums/passes';
import { nextMoment } from '@/core/lateAnswers/nextMoment';
import { createUserStore } from '@/core/stores/createUserStore';
import { findCurrentPass } from '@/domain/passes/host/hourBundles';
import type { HostPassV2 } from '@/domain/passes/passFragments';

type PassChanges = Partial<HostPassV2>;

type PassesState = {
  listingIDToPassMap: Record<number, HostPassV2[]>;
  /** By listing: the moment as of which its passes are known. */
  passesAsOf: Record<number, number>;
  listingIDToMaxGuestCountMap: Record<number, number>;
  /** By the pass's id: what its host has staged and not yet confirmed. */
  pendingPassChanges: Record<string, PassChanges>;
  /** An answer names the moment of its question, since newer things may be known by now. */
  setPasses(listingId: number, passes: readonly HostPassV2[], asOf?: number): void;
  /** In place of the listing's pass of the same type. */
  updatePass(pass: HostPassV2): void;
  getPasses(listingId: number): HostPassV2[];
  /** As the server has it, without what is staged. */
  getStoredPass(listingId: number, type: PassType): HostPassV2 | undefined;
  maxGuestCount(listingId: number): number | undefined;
  setMaxGuestCount(listingId: number, count: number): void;
  getPendingPassChanges(passId: string): PassChanges;
  addPendingPassChanges(passId: string, changes: PassChanges): void;
  resetPendingPassChanges(passId: string): void;
  /** Forgets what was loaded, but not what is staged. */
  reset(): void;
};

const loaded = { listingIDToPassMap: {}, passesAsOf: {}, listingIDToMaxGuestCountMap: {} };
const NONE: HostPassV2[] = [];
const UNCHANGED: PassChanges = {};

/** The passes that a host sells, each for one listing. */
export const usePassesStore = createUserStore<PassesState>((set, get) => ({
  ...loaded,
  pendingPassChanges: {},
  setPasses(listingId, passes, asOf = nextMoment()) {
    const { listingIDToPassMap, passesAsOf } = get();
    if (asOf < (passesAsOf[listingId] ?? 0)) return;
    set({
      listingIDToPassMap: { ...listingIDToPassMap, [listingId]: [...passes] },
      passesAsOf: { ...passesAsOf, [listingId]: asOf },
    });
  },
  updatePass: (pass) =>
    get().setPasses(pass.listingId, [
      ...get()
        .getPasses(pass.listingId)
        .filter(({ type }) => type !== pass.type),
      pass,
    ]),
  getPasses: (listingId) => get().listingIDToPassMap[listingId] ?? NONE,
  getStoredPass: (listingId, type) =>
    findCurrentPass(
      get()
        .getPasses(listingId)
        .filter((pass) => pass.type === type),
    ),
  maxGuestCount: (listingId) => get().listingIDToMaxGuestCountMap[listingId],
  setMaxGuestCount: (listingId, count) =>
    set({ listingIDToMaxGuestCountMap: { ...get().listingIDToMaxGuestCountMap, [listingId]: count } }),
  getPendingPassChanges: (passId) => get().pendingPassChanges[passId] ?? UNCHANGED,
  addPendingPassChanges: (passId, changes) =>
    set({
      pendingPassChanges: {
        ...get().pendingPassChanges,
        [passId]: { ...get().getPendingPassChanges(passId), ...changes },
      },
    }),
  resetPendingPassChanges: (passId) =>
    set({ pendingPassChanges: { ...get().pendingPassChanges, [passId]: {} } }),
  reset: () => set(loaded),
}));

export const passesStore = usePassesStore;
