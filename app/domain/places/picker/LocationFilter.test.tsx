/*
 * Drives the whole picker through the rendered app: typing, pressing rows, and watching what
 * reaches onSearch, goBack and the search store. The sandbox marketplace answers the lookups, and
 * its faults stall or fail a chosen operation, while the simulator plays the phone's location
 * permission. The cases cover a plain choice, answers that come too late, failures with another
 * try, an unknown place, and a location that is first refused and then granted.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { searchStore } from '@/core/stores/searchStore';
import { simulator } from '@/platform/simulator';
import { LocationFilter } from './LocationFilter';

const onSearch = jest.fn();
const goBack = jest.fn();

/**
 * Returns the app along with a reader of the lookups sent so far. It takes the "input" parameter
 * out of each fetched address and leaves it encoded, hence "silver%20la"; addresses without that
 * parameter add nothing.
 */
async function open(props?: { preventLocationChange: boolean }) {
  const app = await renderWithApp(<LocationFilter onSearch={onSearch} goBack={goBack} {...props} />);
  const lookups = () =>
    app.fetch.mock.calls.flatMap(([address]) => /[?&]input=([^&]*)/.exec(address)?.slice(1) ?? []);
  return { ...app, lookups };
}

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('City or neighborhood'), text);
const row = (name: string | RegExp) => screen.findByRole('button', { name });
/** Does not wait for what the press began. */
const pressOn = (target: Parameters<typeof fireEvent.press>[0]) =>
  act(async () => void fireEvent.press(target));
const press = async (name: string | RegExp) => pressOn(await row(name));
const isDone = () => waitFor(() => expect(goBack).toHaveBeenCalled());

// The mocks and the search store outlive a single test, so both start afresh here.
beforeEach(() => {
  jest.clearAllMocks();
  searchStore.getState().reset();
});

test.each([true, false])('a typed place is chosen once (preventLocationChange: %s)', async (isKept) => {
  const { lookups } = await open({ preventLocationChange: isKept });
  // Only the last of these three is looked up: "si" is too short, and "silv" is replaced before
  // the typing pause is over.
  type('si');
  type('silv');
  type('silver la');
  const suggestion = await row('Silver Lake, Los Angeles, CA, USA');
  expect(screen.queryByText('Popular locations')).toBeNull();
  // Pressed twice in a row, and once more after the picker is done. All three together may report,
  // remember and close only once.
  fireEvent.press(suggestion);
  await pressOn(suggestion);
  await isDone();
  await pressOn(suggestion);

  expect(lookups()).toEqual(['silver%20la']);
  expect(onSearch.mock.calls).toEqual([['Silver Lake, Los Angeles, CA, USA', 34.0775, -118.2805]]);
  expect(goBack).toHaveBeenCalledTimes(1);
  const { recentSearches, cachedLocation } = searchStore.getState();
  expect(recentSearches).toEqual(['Silver Lake, Los Angeles, CA, USA']);
  const place = { address: 'Silver Lake, Los Angeles, CA, USA', manualSearch: true, isNearMe: false };
  // With the location kept, the choice is still reported and remembered, but the cached location
  // stays untouched.
  if (isKept) expect(cachedLocation).toBeNull();
  else expect(cachedLocation).toMatchObject(place);
});

test('only the newest suggestions and the last pressed place count', async () => {
  const { marketplace, lookups } = await open();
  // Holds back the first suggestions and the first coordinates, so that "miami" is overtaken by
  // "austin", and the press on Austin by the one on Pasadena.
  marketplace.faults.stall({ operation: 'placeAutocomplete', times: 1 });
  marketplace.faults.stall({ operation: 'getCoords', times: 1 });
  type('miami');
  await waitFor(() => expect(lookups()).toEqual(['miami']));
  type('austin');
  await press('Austin, TX, USA');
  // Emptying the field brings the popular locations back, and Pasadena is one of them.
  type('');
  await press('Pasadena, CA');
  await isDone();
  // Lets go of the stalled requests while the picker is still mounted. Their late answers must
  // neither bring suggestions back nor report a second place.
  await act(async () => marketplace.faults.clear());
  expect(screen.queryByText('Suggested locations')).toBeNull();
  expect(onSearch.mock.calls).toEqual([['Pasadena, CA', 34.1335, -118.1335]]);
});

test('what cannot be found or loaded is said, and leaves another choice', async () => {
  const { marketplace } = await open();
  type('asdfgh');
  await screen.findByText("We can't find “asdfgh”");
  marketplace.faults.fail({ operation: 'placeAutocomplete', times: 1 });
  type('austin');
  await press('Try again');
  await row('Austin, TX, USA');
  expect(screen.queryByText("We couldn't load suggestions")).toBeNull();

  marketplace.faults.fail({ operation: 'getCoords', times: 1 });
  await press('Austin, TX, USA');
  // The row's label is its text and its problem, joined by ". ". Pressing the same row again is
  // the way to retry.
  await press(/^Austin, TX, USA\. We couldn't look this place up/);
  await isDone();
  expect(screen.getByLabelText('City or neighborhood')).toHaveDisplayValue('austin');
});

test('a place that the marketplace does not know keeps the picker open', async () => {
  await renderWithApp(<LocationFilter onSearch={onSearch} goBack={goBack} />, {
    answers: { getCoords: null },
  });
  await press('Santa Monica, CA');
  await row(/^Santa Monica, CA\. We can't find this place/);
  // A place without coordinates is neither reported nor remembered, and the picker does not close.
  expect([onSearch.mock.calls, goBack.mock.calls, searchStore.getState().recentSearches]).toEqual([
    [],
    [],
    [],
  ]);
});

test('a refused location says why it is needed, and is found on the way back from the settings', async () => {
  simulator.set({ locationAnswer: 'denied' });
  // The spy has to be in place before the picker opens, or it would miss the listener that is
  // called further down.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open();
  await press('Enable location services');
  await press(/^Enable location services\. Lagunex needs your location/);

  simulator.set({ locationPermission: 'denied', locationAnswer: 'blocked' });
  await press(/^Enable location services/);
  const blocked = await row(/Location is turned off for Lagunex/);
  // Learning that the location is blocked does not open the settings yet; it takes another press
  // on the row that says so.
  expect(simulator.calls('device', 'openAppSettings')).toHaveLength(0);
  await pressOn(blocked);
  expect(simulator.calls('device', 'openAppSettings')).toHaveLength(1);

  simulator.set({ locationPermission: 'granted' });
  await act(async () => {
    // Plays the return from the settings by telling the recorded listeners that the app is active
    // again.
    for (const [, onChange] of listen.mock.calls) onChange('active');
  });
  await press('Silver Lake, Los Angeles, CA');
  await isDone();
  // A place found by location is cached as near me, but does not join the recent searches.
  expect(searchStore.getState()).toMatchObject({ recentSearches: [], cachedLocation: { isNearMe: true } });
});
