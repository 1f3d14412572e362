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
  reset(): void;
};

const defaults: Calendar = {
  listing: null,
  selectedDays: [],
  selectedDates: [],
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
    resetDays: () => set({ selectedDays: [], selectedDates: [] }),
    reset: () => set(defaults),
  }),
  () => false,
);

export type OwnCalendar = ReturnType<typeof useOwnCalendar>;

export const useOwnCalendar = () => useOwnStore(calendarStore);

export const useCalendarStore = <Selected>(select: (state: CalendarState) => Selected) =>
  useFlowStore(calendarStore, select);
