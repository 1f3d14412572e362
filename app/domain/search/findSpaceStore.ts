import type { RefObject } from 'react';
import { AppState } from 'react-native';
import type { CalendarOption, SheetHandle } from '@/components';
import { convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { createUserStore } from '@/core/stores/createUserStore';
import { DEFAULT_GUEST_COUNTS } from './categories/categoriesConstants';
import { type GuestCounts, getGuestCounts } from './guestCounts';
import { withoutPastDays } from './searchDates';

export enum Panels {
  spacePanel,
  locationPanel,
  datePanel,
  timePanel,
  guestsPanel,
}

export type FindSpaceSelection = {
  /** "yyyy-MM-dd"; none means any day. */
  selectedDate?: string;
  /** "h:mm a" */
  selectedTimes: { startTime?: string; endTime?: string };
  selectedDateOffset: CalendarOption | { offset?: string; selectedDate?: string };
  selectedGuests: Partial<GuestCounts>;
};

/** What the listing page is opened with. Its times are decimal hours. */
type FindSpacePlpParams = GuestCounts & {
  selectedDate?: string;
  startTime?: number;
  endTime?: number;
};

type ForecastDay = { value: string; icon: { name: string } };

type FindSpaceState = FindSpaceSelection & {
  /** The selection as it stood when the guest last asked for results. */
  searchFilters?: FindSpaceSelection;
  plpParams?: FindSpacePlpParams;
  /** How many of the list's listings match the selection. */
  count?: number;
  searching?: boolean;
  /** From today on. */
  forecast?: ForecastDay[];
  calendarRef?: RefObject<SheetHandle | null>;
  setSelectedDate(selectedDate?: string): void;
  setSelectedTimes(selectedTimes: FindSpaceSelection['selectedTimes']): void;
  setSelectedDateOffset(selectedDateOffset: FindSpaceSelection['selectedDateOffset']): void;
  setSelectedGuests(selectedGuests: FindSpaceSelection['selectedGuests']): void;
  setCount(count?: number): void;
  setSearching(searching: boolean): void;
  setForecast(forecast: ForecastDay[]): void;
  setCalendarRef(calendarRef: RefObject<SheetHandle | null>): void;
  /** Empties the form, and leaves the results as they are. */
  clear(): void;
  reset(): void;
  promoteFilters(): void;
  /** A day that is over counts as any day, and hours that are over as any time, in the form and in the results. */
  dropPastDay(): void;
};

const EMPTY_SELECTION: FindSpaceSelection = {
  selectedDate: undefined,
  selectedTimes: {},
  selectedDateOffset: {},
  selectedGuests: { adults: DEFAULT_GUEST_COUNTS.adults },
};

export function parseSearchFiltersToPlpParams(
  selectedDate?: string,
  guests?: FindSpaceSelection['selectedGuests'],
  times?: FindSpaceSelection['selectedTimes'],
): FindSpacePlpParams {
  return {
    ...getGuestCounts(guests),
    ...(selectedDate && { selectedDate }),
    ...(times?.startTime && { startTime: convertTimeToDecimal(times.startTime) }),
    ...(times?.endTime && { endTime: convertTimeToDecimal(times.endTime) }),
  };
}

const asResults = (searchFilters: FindSpaceSelection) => ({
  searchFilters,
  plpParams: parseSearchFiltersToPlpParams(
    searchFilters.selectedDate,
    searchFilters.selectedGuests,
    searchFilters.selectedTimes,
  ),
});

function withoutPast<Selection extends Pick<FindSpaceSelection, 'selectedDate' | 'selectedTimes'>>(
  selection: Selection,
): Selection {
  const { selectedDate, selectedTimes } = selection;
  const search = { date: selectedDate, start_time: selectedTimes.startTime, end_time: selectedTimes.endTime };
  const { date, start_time: startTime, end_time: endTime } = withoutPastDays(search);
  return date === selectedDate && startTime === selectedTimes.startTime
    ? selection
    : { ...selection, selectedDate: date, selectedTimes: { startTime, endTime } };
}

/**
 * The form with which a list of favourites is narrowed to a day, a time and a party. The screen "Find a space"
 * has a statechart instead.
 */
export const useFindSpaceStore = createUserStore<FindSpaceState>((set, get) => ({
  ...EMPTY_SELECTION,
  count: 0,

  setSelectedDate: (selectedDate) => set({ selectedDate }),
  setSelectedTimes: (selectedTimes) => set({ selectedTimes }),
  setSelectedDateOffset: (selectedDateOffset) => set({ selectedDateOffset }),
  setSelectedGuests: (selectedGuests) => set({ selectedGuests }),
  setCount: (count) => set({ count }),
  setSearching: (searching) => set({ searching }),
  setForecast: (forecast) => set({ forecast }),
  setCalendarRef: (calendarRef) => set({ calendarRef }),

  clear: () => set(EMPTY_SELECTION),
  // Otherwise the next list, which shows no filter, would open its listings on this one's day.
  reset: () => set({ ...EMPTY_SELECTION, searchFilters: undefined, plpParams: undefined }),
  promoteFilters() {
    get().dropPastDay();
    const { selectedDate, selectedGuests, selectedTimes, selectedDateOffset } = get();
    set(asResults({ selectedDate, selectedGuests, selectedTimes, selectedDateOffset }));
  },
  dropPastDay() {
    const { selectedDate, selectedTimes, searchFilters } = get();
    const form = { selectedDate, selectedTimes };
    const [left, leftInResults] = [withoutPast(form), searchFilters && withoutPast(searchFilters)];
    if (left !== form) set(left);
    if (leftInResults && leftInResults !== searchFilters) set(asResults(leftInResults));
  },
}));

AppState.addEventListener('change', (state) => {
  if (state === 'active') useFindSpaceStore.getState().dropPastDay();
});
