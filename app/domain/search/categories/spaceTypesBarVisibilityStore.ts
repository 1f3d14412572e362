/*
 * Shares one flag that says whether the space types bar is hidden. It starts as false, and `reset`
 * returns it to that whatever was set before.
 */
import { createUserStore } from '@/core/stores/createUserStore';

type SpaceTypesBarVisibilityState = {
  spaceTypesBarHidden: boolean;
  setSpaceTypesBarHidden(flag: boolean): void;
  reset(): void;
};

const useSpaceTypesBarVisibilityStore = createUserStore<SpaceTypesBarVisibilityState>((set) => ({
  spaceTypesBarHidden: false,
  setSpaceTypesBarHidden: (spaceTypesBarHidden) => set({ spaceTypesBarHidden }),
  reset: () => set({ spaceTypesBarHidden: false }),
}));

export const spaceTypesBarVisibilityStore = useSpaceTypesBarVisibilityStore;
