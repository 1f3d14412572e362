/*
 * Runs the search machine against a sandbox and checks its state through the selectors. An edit
 * can be read right after it is sent, because the machine handles events synchronously, while
 * counts and forecasts arrive later and have to be waited for. The space type comes from stores
 * outside the machine, so the tests set those stores as well as send events.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { watchEvents } from '@testing/watchEvents';
import { waitFor } from '@testing-library/react-native';
import { createActor } from 'xstate';
import { connectionStore } from '@/core/graphql/connectionStore';
import { useCategoryStore } from '@/domain/search/categories/categoryStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { searchFilterStore } from '@/domain/search/filters/searchFilterStore';
import { findASpaceMachine } from './findASpaceMachine';
import {
  selectAddress,
  selectForecast,
  selectIsSearching,
  selectLocation,
  selectLocationChanged,
  selectMapLocation,
  selectSearchParams,
  selectTimeActive,
  selectTotal,
  selectWeatherActor,
} from './findASpaceSelectors';

const losAngeles = { address: 'Los Angeles, CA', currentLatitude: 34.05, currentLongitude: -118.24 };
const honolulu = { address: 'Honolulu, HI, USA', latitude: 21.3, longitude: -157.86 };
const pool = { space_type: { id: 1, slug: 'pool', name: 'Pools' }, listing_count: 9 };
/**
 * Has no distance or center, so a reset that left those of a picked place behind would show.
 */
const opening: DynamicSearchInput = { latitude: 34.05, longitude: -118.24, adults: 3, start_time: '1:00 PM' };

/**
 * The category store is filled before the machine starts, because the first count begins at once
 * and reads the space type from there.
 */
async function start() {
  const { client, marketplace, fetch } = await connectToSandbox({ now: new Date('2031-07-20T19:00Z') });
  useCategoryStore.getState().setSelectedSpaceType(pool);
  const machine = createActor(findASpaceMachine, {
    input: { input: opening, location: losAngeles, client, mapLocation: 'Map area' },
  }).start();
  // The inputs of the count requests, in the order in which they were made.
  const counted = () =>
    marketplace.requests
      .filter(({ operationName }) => operationName === 'dynamicSearchTotal')
      .map(({ variables }) => variables.input as DynamicSearchInput);
  // Only a running count is busy. During the pause after an edit this passes at once, so a test
  // that needs the next count must first wait for its request.
  const settle = () => waitFor(() => expect(selectIsSearching(machine.getSnapshot())).toBe(false));
  const read = <Value>(select: (snapshot: ReturnType<typeof machine.getSnapshot>) => Value) =>
    select(machine.getSnapshot());
  return { machine, marketplace, fetch, counted, settle, read };
}

test('a picked place moves search, address and weather, and a reset takes all of it back', async () => {
  const { machine, settle, read } = await start();
  const resets = jest.fn();
  machine.on('reset', resets);
  await settle();
  expect(read(selectTotal)).toBeGreaterThan(0);
  await waitFor(() => expect(read(selectForecast)).toHaveLength(10));
  const before = read(selectForecast);

  machine.send({ type: 'location changed', data: honolulu });
  machine.send({ type: 'next' });
  // The ", HI" in the address selects the wider reach for Hawaii, and the party of 3 survives the
  // move.
  expect(read(selectSearchParams)).toMatchObject({ latitude: 21.3, distance: 50, adults: 3 });
  expect([read(selectAddress), read(selectMapLocation), read(selectLocationChanged)]).toEqual([
    honolulu.address,
    undefined,
    true,
  ]);
  await waitFor(() => expect(read(selectForecast)).not.toEqual(before));

  machine.send({ type: 'reset' });
  // The reset also writes "isFromFilter" back without a value, which toEqual treats like a missing
  // field.
  expect(read(selectSearchParams)).toEqual(opening);
  expect([read(selectLocation), read(selectLocationChanged)]).toEqual([losAngeles, false]);
  expect(resets).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(read(selectForecast)).toEqual(before));
  machine.stop();
});

test('a place whose forecast fails is not shown with that of another', async () => {
  const { machine, fetch, settle, read } = await start();
  await settle();
  await waitFor(() => expect(read(selectForecast)).toHaveLength(10));

  // Only one call is rejected. The pick asks for the forecast at once, while its count still waits
  // out the pause.
  fetch.mockRejectedValueOnce(new Error('Down'));
  machine.send({ type: 'location changed', data: honolulu });
  await waitFor(() => expect(read(selectWeatherActor)?.getSnapshot().value).toBe('success'));
  // The Los Angeles days are still held, but their position no longer matches that of the search.
  expect(read(selectForecast)).toBeUndefined();

  machine.send({ type: 'reset' });
  // No wait is needed: with the place taken back, the days that were held fit again.
  expect(read(selectForecast)).toHaveLength(10);
  machine.stop();
});

test('an update clears what it holds without a value, is reported, and leaves the open panel alone', async () => {
  const { machine, settle, read } = await start();
  const track = watchEvents();
  await settle();
  machine.send({ type: 'select time' });
  // The last field is present without a value, which differs from leaving it out: the merge
  // overwrites the old value with undefined.
  const data = {
    start_time: '1:30 PM',
    end_time: '5:00 PM',
    flexibleDuration: 2,
    flexibleStartRangeHours: undefined,
  };
  machine.send({ type: 'update', meta: 'time', data });
  expect(read(selectTimeActive)).toBe(true);
  // Times are reported as hours of the day, so 1:30 PM becomes 13.5 and 5:00 PM becomes 17.
  expect(track).toHaveBeenCalledWith('userFindASpaceScreenEditTime', {
    startTime: 13.5,
    endTime: 17,
    flexibleDuration: 2,
    flexibleStartRangeHours: undefined,
  });

  machine.send({ type: 'update', data: { flexibleDuration: undefined } });
  expect(read(selectSearchParams).flexibleDuration).toBeUndefined();
  // The panel is still open from the first press, so the same event now closes it.
  machine.send({ type: 'select time' });
  expect(read(selectTimeActive)).toBe(false);
  machine.stop();
});

test("counts Explore's space type until one is picked here, and a failure leaves no count and nothing busy", async () => {
  const { machine, marketplace, counted, settle, read } = await start();
  // The two stores now disagree, pool against tennis, which shows which of them a count has used.
  searchFilterStore.getState().updateSingleFilter('space_type', 'tennis');
  await settle();
  expect(read(selectTotal)).toBeGreaterThan(0);

  marketplace.faults.fail({ operation: 'dynamicSearchTotal' });
  machine.send({ type: 'update', meta: 'spaceType', data: { isFromFilter: true } });
  // The failing count starts only after the pause, and without this wait the next line would pass
  // too early.
  await waitFor(() => expect(counted()).toHaveLength(2));
  await settle();
  expect(counted().map(({ space_type_slug }) => space_type_slug)).toEqual(['pool', 'tennis']);
  expect(read(selectTotal)).toBeUndefined();

  marketplace.faults.clear();
  // Going offline first makes the connection a change. An idle machine counts again on it only
  // because the failure left no total.
  connectionStore.setState({ status: 'offline' });
  connectionStore.getState().markConnected();
  await waitFor(() => expect(read(selectTotal)).toBeGreaterThan(0));
  machine.stop();
});
