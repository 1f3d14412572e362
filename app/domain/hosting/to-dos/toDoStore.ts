import type { WakeupChecklistItemName } from '@/core/enums/manage';
import type { PostOnboardingStepName } from '@/core/enums/onboarding';
import { createUserStore } from '@/core/stores/createUserStore';
import { persistVersioned } from '@/core/stores/persistVersioned';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

type ToDoListing = Pick<HostListing, 'id' | 'title' | 'status'>;

export type WakeupChecklistItem = {
  name: WakeupChecklistItemName;
  title: string;
  description: string;
  icon: string;
  order: number;
  isCompleted: boolean;
};

export type WakeupChecklist = {
  listingId: string;
  listingTitle: string;
  hasStickers: boolean;
  items: WakeupChecklistItem[];
};

/**
 * `isWakeUp` chooses the mutation that settles the badge: ticking a checklist item, or else
 * completing a first step.
 */
export type ReviewBadge = { needsReview: boolean; listingId: string; isWakeUp?: boolean };

/** An entry is false once the host has handled that step. */
export type ReviewBadges = Partial<
  Record<PostOnboardingStepName | WakeupChecklistItemName, ReviewBadge | false>
>;

type ToDoState = {
  /** The queue of listings that have post-onboarding steps left. */
  listings: ToDoListing[];
  /** Finished on this device, and never queued again. */
  boardedListings: ToDoListing[];
  checklist: WakeupChecklist[];
  /** The listing whose checklist the host has asked for. It comes before all other to-dos, until the next start. */
  askedListingId?: string;
  badges?: ReviewBadges;
  setListings(listings: readonly ToDoListing[]): void;
  getNextListing(): ToDoListing | undefined;
  /** Moves this listing from the queue to the finished ones. */
  boardListing(id: string): void;
  /** Lets the next load queue it again. */
  unboardListing(id: string): void;
  setChecklist(checklist: WakeupChecklist[]): void;
  askForChecklist(listingId: string): void;
  getFirstChecklist(): WakeupChecklist | undefined;
  completeChecklist(): void;
  updateSingleCheckList(entry: WakeupChecklist): void;
  setBadges(badges: ReviewBadges | undefined): void;
  reset(): void;
};

/**
 * `reset` merges this into the state. The two optional fields are therefore named with undefined:
 * left out, they would keep their old values.
 */
const defaults = {
  listings: [],
  boardedListings: [],
  checklist: [],
  askedListingId: undefined,
  badges: undefined,
};

/**
 * Compares ids, as a new load brings new objects for the same listings.
 */
const isAmong = (listings: ToDoListing[], { id }: ToDoListing) => listings.some((each) => each.id === id);

export const useToDoStore = createUserStore<ToDoState>((set, get) => ({
  ...defaults,
  // With listing 2 finished, a load of 1, 2 and 3 queues 1 and 3. This relies on the finished ones
  // being restored already.
  setListings: (listings) =>
    set({ listings: listings.filter((each) => !isAmong(get().boardedListings, each)) }),
  getNextListing: () => get().listings[0],
  boardListing(id) {
    const { listings, boardedListings } = get();
    const finished = listings.find((each) => each.id === id);
    // A listing that is not in the queue, or was finished before, is not added a second time.
    if (!finished) return;
    set({
      listings: listings.filter((each) => each.id !== id),
      boardedListings: [...boardedListings, finished],
    });
  },
  unboardListing: (id) =>
    set({ boardedListings: get().boardedListings.filter((listing) => listing.id !== id) }),
  setChecklist: (checklist) => set({ checklist }),
  askForChecklist: (askedListingId) => set({ askedListingId }),
  getFirstChecklist() {
    const { checklist, askedListingId } = get();
    // Falls back to the first in line when nothing was asked for or the asked listing has no
    // checklist. An empty queue gives undefined.
    return checklist.find(({ listingId }) => listingId === askedListingId) ?? checklist[0];
  },
  completeChecklist() {
    const { checklist, getFirstChecklist } = get();
    // Removes the one that is on show, not simply the first: of 1, 2 and 3 with 2 asked for, 1 and
    // 3 remain. An empty queue stays empty.
    const first = getFirstChecklist();
    set({ checklist: checklist.filter((each) => each !== first) });
  },
  updateSingleCheckList(entry) {
    const { checklist } = get();
    // Ticks can come from a settings row whose checklist is not queued, and such an answer must
    // not queue it.
    if (!checklist.some(({ listingId }) => listingId === entry.listingId)) return;
    set({ checklist: checklist.map((each) => (each.listingId === entry.listingId ? entry : each)) });
  },
  setBadges: (badges) => set({ badges }),
  reset: () => set(defaults),
}));

/**
 * `askedListingId` is left out, so the wish ends with the app. A new field that should outlast a
 * restart has to be named here.
 */
export const toDoStoreRestored = persistVersioned(useToDoStore, {
  key: 'host-to-do-store',
  fields: ['listings', 'boardedListings', 'checklist', 'badges'],
});
