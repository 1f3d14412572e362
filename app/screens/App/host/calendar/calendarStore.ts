import type { ListingAvailabilityStatus, UnavailabilitySource } from '@/core/enums/availability';
import { enumOf } from '@/core/enums/enumOf';
import { createFlowStore, useFlowStore, useOwnStore } from '@/core/stores/createFlowStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';

export const DateSelectionType = enumOf('MULTIPLE', 'RANGE');
export type DateSelectionType = keyof typeof DateSelectionType;

export type DaySummary = {
  day: string;
  status: ListingAvailabilityStatus;
  unavailabilitySource?: UnavailabilitySource | null;
  priceModifier?: number | null;
  hasBookings: boolean;
};

type Calendar = {
  /** As the server has it now. Null until it is known. */
  listing: HostListing | null;
  /** "yyyy-MM-dd", ascending. Always write it together with `selectedDates`. */
  selectedDays: string[];
  /** The same days in the same order, at midnight UTC. */
  selectedDates: Date[];
  dateSelectionType: DateSelectionType;
  /** Those to the selected days that were made or are on their way. Each resolves to whether it was made. */
  changes: readonly Promise<boolean>[];
  /** The days of all months that have been on screen. */
  summaries: Record<string, DaySummary>;
  /** In percent: a discount below 0, a surge above, and 0 while none is chosen. */
  priceModifier: number;
};

type CalendarState = Calendar & {
  /** Begins anew if it is another listing than before. */
  setListing(listing: HostListing): void;
  setSummaries(summaries: Calendar['summaries']): void;
  setPriceModifier(percent: number): void;
  setDateSelectionType(type: DateSelectionType): void;
  removeDay(day: string): void;
  resetDays(): void;
  /** Takes note of a change to the selected days. */
  followChange(change: Promise<boolean>): Promise<void>;
  /** Ends the selection if its days were changed, so that they aren't part of the next change. */
  resetChangedDays(): void;
  reset(): void;
};

/** A selection that is still to begin. */
export const noDays = { selectedDays: [], selectedDates: [], changes: [] } satisfies Partial<Calendar>;

const defaults: Calendar = {
  listing: null,
  ...noDays,
  dateSelectionType: DateSelectionType.MULTIPLE,
  summaries: {},
  priceModifier: 0,
};

/** Each open calendar's listing and its days: what is set on them, and which of them are selected. */
export const calendarStore = createFlowStore<CalendarState>(
  (set, get) => ({
    ...defaults,
    setListing(listing) {
      const former = get().listing;
      set(former && former.id !== listing.id ? { ...defaults, listing } : { listing });
    },
    // Merged, since the selected days may be of several months.
    setSummaries: (summaries) => set({ summaries: { ...get().summaries, ...summaries } }),
    setPriceModifier: (priceModifier) => set({ priceModifier }),
    setDateSelectionType: (dateSelectionType) => set({ dateSelectionType }),
    removeDay(day) {
      const { selectedDays, selectedDates } = get();
      set({
        selectedDays: selectedDays.filter((each) => each !== day),
        selectedDates: selectedDates.filter((_date, index) => selectedDays[index] !== day),
      });
    },
    resetDays: () => set(noDays),
    async followChange(change) {
      const { listing, selectedDays, selectedDates } = get();
      set({ changes: [...get().changes, change] });
      if (await change) return;
      const now = get();
      set({ changes: now.changes.filter((each) => each !== change) });
      // The host has left these days, and may want to try again.
      const isFree = now.selectedDays.length === 0 && now.listing?.id === listing?.id;
      if (isFree) set({ selectedDays, selectedDates });
    },
    resetChangedDays() {
      if (get().changes.length > 0) set(noDays);
    },
    reset: () => set(defaults),
  }),
  () => false,
);

export type OwnCalendar = ReturnType<typeof useOwnCalendar>;

export const useOwnCalendar = () => useOwnStore(calendarStore);

export const useCalendarStore = <Selected>(select: (state: CalendarState) => Selected) =>
  useFlowStore(calendarStore, select);
