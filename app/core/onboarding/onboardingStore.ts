import type { HostAdditionalPoolDetailsEnteredEnteredFrom } from '@/core/analytics/plan/enums';
import type { ListingType } from '@/core/enums/listing';
import { createFlowStore, useFlowStore, useOwnStore } from '@/core/stores/createFlowStore';
import { goesOnWithListing } from './goesOnWithListing';

/** Some answers of the server give an id as a number, and it is kept as it came. */
type Id = string | number;

export type OnboardingScreenEntry = {
  id: Id;
  listingId: Id;
  onboardingScreenId: Id;
  isCompleted: boolean;
  /** A newer server may name steps that this app does not have. */
  onboardingScreen: { id: Id; name: string; title: string; order: number; isActive: boolean };
};

type Onboarding = {
  listingId?: Id;
  listingType?: ListingType;
  onboardingPath: OnboardingScreenEntry[];
  onboardingIndex: number;
  enteredFrom?: HostAdditionalPoolDetailsEnteredEnteredFrom;
};

type OnboardingState = Onboarding & {
  setListingId(id: Id): void;
  setListingType(type: ListingType): void;
  setPath(path: OnboardingScreenEntry[]): void;
  increasePath(steps?: number): void;
  undoPath(): void;
  /** Points the path at this screen, if it holds it. */
  moveTo(screenName: string): void;
  getLatestScreen(): OnboardingScreenEntry | undefined;
  /** Without an id the listing stays; without an index the host goes on where `findResumeIndex` says. */
  restoreOnboarding(
    listingId: Id | undefined,
    listingType: ListingType | undefined,
    path: OnboardingScreenEntry[] | null | undefined,
    enteredFrom: Onboarding['enteredFrom'],
    index?: number,
  ): void;
  reset(): void;
};

const defaults: Onboarding = {
  listingId: undefined,
  listingType: undefined,
  onboardingPath: [],
  onboardingIndex: 0,
  enteredFrom: undefined,
};

/** What the host was never asked, or has not read again, about a space of another kind or at another price. */
const ASKED_ANEW = ['Details', 'Title', 'Price'];

/** The first step that is still open, or the path's length. */
export function findOpenIndex(path: readonly OnboardingScreenEntry[]) {
  const open = path.findIndex(({ isCompleted }) => !isCompleted);
  return open === -1 ? path.length : open;
}

/**
 * The second generation always goes on with the first open step. In the first, whoever resumes goes on behind the last
 * one that is done, since others may have been left out. Only what a change has opened again comes first there, or the
 * listing would go live with answers and prices that its host has not seen.
 */
export function findResumeIndex(path: readonly OnboardingScreenEntry[]) {
  if (path.some(({ onboardingScreen }) => onboardingScreen.name.startsWith('V2_')))
    return findOpenIndex(path);

  const next = path.findLastIndex(({ isCompleted }) => isCompleted) + 1;
  const isAskedAnew = ({ isCompleted, onboardingScreen }: OnboardingScreenEntry) =>
    !isCompleted && ASKED_ANEW.includes(onboardingScreen.name);
  const reopened = path.slice(0, next).findIndex(isAskedAnew);
  return reopened === -1 ? next : reopened;
}

/** The listing that a host is creating or finishing, and where they are on its path of screens. */
export const onboardingStore = createFlowStore<OnboardingState>(
  (set, get) => ({
    ...defaults,
    setListingId: (listingId) => set({ listingId }),
    setListingType: (listingType) => set({ listingType }),
    setPath: (onboardingPath) => set({ onboardingPath }),
    increasePath: (steps = 1) => set({ onboardingIndex: get().onboardingIndex + steps }),
    undoPath() {
      if (get().onboardingIndex !== 0) get().increasePath(-1);
    },
    moveTo(screenName) {
      const index = get().onboardingPath.findIndex((entry) => entry.onboardingScreen.name === screenName);
      if (index !== -1) set({ onboardingIndex: index });
    },
    getLatestScreen: () => get().onboardingPath[get().onboardingIndex],
    restoreOnboarding(listingId, listingType, path, enteredFrom, index) {
      const onboardingPath = path ?? [];
      set({
        listingId: listingId ?? get().listingId,
        listingType,
        enteredFrom,
        onboardingPath,
        onboardingIndex: index ?? findResumeIndex(onboardingPath),
      });
    },
    reset: () => set(defaults),
  }),
  goesOnWithListing,
);

export const useOwnOnboarding = () => useOwnStore(onboardingStore);

/** The whole record, for the first generation of screens. Newer ones take the one field they draw. */
export const useDeprecatedOnboardingStore = <Selected>(select: (state: OnboardingState) => Selected) =>
  useFlowStore(onboardingStore, select);

export const useOnboardingListingId = () => useDeprecatedOnboardingStore((state) => state.listingId);
export const useOnboardingListingType = () => useDeprecatedOnboardingStore((state) => state.listingType);
export const useOnboardingEnteredFrom = () => useDeprecatedOnboardingStore((state) => state.enteredFrom);
export const useOnboardingUndoPath = () => useDeprecatedOnboardingStore((state) => state.undoPath);
