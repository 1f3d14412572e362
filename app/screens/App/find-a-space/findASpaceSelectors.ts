/*
 * Reads the machine's snapshots for the screen, so that components need not know how the context
 * is laid out. Most of the answers come straight from the search input or the state of a region;
 * others weigh two parts of the context against each other, as the place does with the picked and
 * the opening one. Nothing here changes the machine.
 */
import type { ActorRefFrom, SnapshotFrom } from 'xstate';
import { sumGuests } from '@/components/utils/sumGuests';
import { isDeepEqual } from '@/core/isDeepEqual';
import { getGuestCounts } from '@/domain/search/guestCounts';
import { getLastDay, withoutPastDays } from '@/domain/search/searchDates';
import type { SearchPlace } from '@/domain/search/searchPlace';
import type { weatherMachine } from '@/domain/weather/weatherMachine';
import type { findASpaceMachine } from './findASpaceMachine';
import { positionOf } from './positionOf';
import { formatTimeFilterHeaderValue } from './time/timeFilterModel';

// For `useSelector`. Those that give a new record each time need its `shallowEqual`.

type Snapshot = SnapshotFrom<typeof findASpaceMachine>;

/**
 * The panel region is in one state at a time, so at most one of these five is true, and none while
 * the panels are closed.
 */
export const selectTypeActive = (snapshot: Snapshot) => snapshot.matches({ panel: 'space type' });
export const selectLocationActive = (snapshot: Snapshot) => snapshot.matches({ panel: 'location' });
export const selectDayActive = (snapshot: Snapshot) => snapshot.matches({ panel: 'day' });
export const selectTimeActive = (snapshot: Snapshot) => snapshot.matches({ panel: 'time' });
export const selectGuestsActive = (snapshot: Snapshot) => snapshot.matches({ panel: 'guests' });

/**
 * The input as it stands, including days or hours that may be over by now.
 */
export const selectSearchParams = ({ context }: Snapshot) => context.input;

/** The space type, which is the filter store's, does not count. */
export const selectIsEdited = ({ context: { input, initialInput, pickedPlace } }: Snapshot) =>
  !!pickedPlace || !isDeepEqual({ ...input, isFromFilter: initialInput.isFromFilter }, initialInput);

export const selectGuests = ({ context }: Snapshot) => getGuestCounts(context.input);

/** With the pets, as Explore's bar counts. */
export const selectTotalGuests = (snapshot: Snapshot) => sumGuests(selectGuests(snapshot));

/**
 * Builds a new record on each call, so a plain comparison would see a change after every event.
 */
export function selectTime({ context }: Snapshot) {
  const { start_time, end_time, flexibleDuration, flexibleStartRangeHours } = context.input;
  return { start_time, end_time, flexibleDuration, flexibleStartRangeHours };
}

export const selectSuggestedTime = ({ context }: Snapshot) => context.input.suggestedTime;

/** What the closed panel names. Hours that are over aren't searched, even if they stay chosen. */
export const selectSearchedTime = ({ context }: Snapshot) =>
  formatTimeFilterHeaderValue(withoutPastDays(context.input));

export const selectLastDay = ({ context }: Snapshot) => getLastDay(context.input);

/**
 * The text as the search holds it. It may come from a link and be unreadable, so check it with
 * isDay before use.
 */
export const selectDate = ({ context }: Snapshot) => context.input.date;

export function selectDateRange({ context }: Snapshot) {
  const { flexibleStartDate, flexibleEndDate, weekend } = context.input;
  return { flexibleStartDate, flexibleEndDate, weekend };
}

/**
 * A picked place wins until a reset drops it; then the place from the opening of the screen is
 * back.
 */
export const selectLocation = ({ context }: Snapshot): SearchPlace => context.pickedPlace ?? context.location;
export const selectLocationChanged = ({ context }: Snapshot) => context.pickedPlace !== undefined;
export const selectAddress = (snapshot: Snapshot) => selectLocation(snapshot).address;
/** Shown in the place of the address. */
export const selectMapLocation = ({ context }: Snapshot) =>
  context.pickedPlace ? undefined : context.mapLocation;

/**
 * Undefined before the first count and after a failed one. While a new count runs, the previous
 * number stays.
 */
export const selectTotal = ({ context }: Snapshot) => context.total;
/**
 * False during the pause between an edit and its count, when the total is still that of the
 * earlier search.
 */
export const selectIsSearching = (snapshot: Snapshot) => snapshot.matches({ count: 'searching' });

/** Nothing while only that of another place is known. */
export const selectForecast = ({ context }: Snapshot) =>
  isDeepEqual(context.forecast?.position, positionOf(context)) ? context.forecast?.days : undefined;
/**
 * The key must match the id under which the machine invokes its weather actor.
 */
export const selectWeatherActor = ({ children }: Snapshot) =>
  children.weather as ActorRefFrom<typeof weatherMachine> | undefined;
