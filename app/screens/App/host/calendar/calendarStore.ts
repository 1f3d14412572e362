import type { ListingAvailabilityStatus, UnavailabilitySource } from '@/core/enums/availability';
import { enumOf } from '@/core/enums/enumOf';
import { createUserStore } from '@/core/stores/createUserStore';
import { useListingStore } from '@/domain/hosting/selected-listing/listingStore';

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
  setSummaries(summaries: Calendar['summaries']): void;
  setPriceModifier(percent: number): void;
  setDateSelectionType(type: DateSelectionType): void;
  removeDay(day: string): void;
  resetDays(): void;
  reset(): void;
};

const defaults: Calendar = {
  selectedDays: [],
  selectedDates: [],
  dateSelectionType: DateSelectionType.MULTIPLE,
  summaries: {},
  priceModifier: 0,
};

/** The days of the host's selected listing: what is set on them, and which of them are selected. */
export const useCalendarStore = createUserStore<CalendarState>((set, get) => ({
  ...defaults,
  // Merged, since another open calendar may show another month of the same listing.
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
}));

export const calendarStore = useCalendarStore;

useListingStore.subscribe(({ selectedListingId }, former) => {
  if (selectedListingId !== former.selectedListingId) calendarStore.getState().reset();
});
