/*
 * Holds one shared flag for whether the space types bar is hidden; it starts as false, and reset
 * brings it back to that.
 */
import { create } from 'zustand';

type SpaceTypesBarVisibilityState = {
  spaceTypesBarHidden: boolean;
  setSpaceTypesBarHidden(flag: boolean): void;
  reset(): void;
};

export const useSpaceTypesBarVisibilityStore = create<SpaceTypesBarVisibilityState>()((set) => ({
  spaceTypesBarHidden: false,
  setSpaceTypesBarHidden: (spaceTypesBarHidden) => set({ spaceTypesBarHidden }),
  reset: () => set({ spaceTypesBarHidden: false }),
}));

export const spaceTypesBarVisibilityStore = useSpaceTypesBarVisibilityStore;
