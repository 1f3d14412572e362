/*
 * Follows a loaded search across midnight: two pages are shown, the day changes, the first renewal
 * fails and the next one succeeds.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, waitFor } from '@testing-library/react-native';
import { millisecondsInDay } from 'date-fns/constants';
import { searchStore } from '@/core/stores/searchStore';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { searchSettingsOf } from '../../../../../sandbox/search/searchSettings';
import { useSearchResults } from './useSearchResults';

const operation = 'listingsSearch';
const input: DynamicSearchInput = { latitude: 34.05, longitude: -118.24, adults: 2, first: 20, page: 1 };

/**
 * Replaced in each render, so it has to be read anew after every wait.
 */
let results: ReturnType<typeof useSearchResults> | undefined;
function Results() {
  results = useSearchResults(input);
  return null;
}

// The store outlives a test, and the renewal below sets its pricing flag.
afterEach(() => {
  jest.useRealTimers();
  searchStore.setState({ allInPricing: false });
});

test('a new day renews all that is shown, which stays until the answers come', async () => {
  jest.useFakeTimers({ now: new Date(2031, 6, 2, 12), doNotFake: ['queueMicrotask', 'nextTick'] });
  const { marketplace, sent } = await renderWithApp(<Results />);
  const pages = () => sent(operation).map(({ variables }) => (variables.input as DynamicSearchInput).page);
  await waitFor(() => expect(results?.listings).toHaveLength(20));
  await act(async () => results?.loadMore());
  await waitFor(() => expect(results?.listings).toHaveLength(40));
  const yesterday = results?.listings;

  for (const listing of marketplace.world.listings) listing.title = 'Free today';
  searchSettingsOf(marketplace.world).allInPricing = true;
  marketplace.faults.fail({ operation, times: 1 });
  // The clock jumps a day without running timers; the minute after it lets the hook notice the new
  // day. One of the two pages then fails, which discards the whole renewal.
  jest.setSystemTime(Date.now() + millisecondsInDay);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(results).toMatchObject({ loading: false, failed: false });
  // `toBe` asks for the very same array, so a rebuilt list with equal listings would not pass.
  expect(results?.listings).toBe(yesterday);

  await comeToFront();
  await waitFor(() =>
    expect(results?.listings.map(({ title }) => title)).toEqual(Array(40).fill('Free today')),
  );
  expect(searchStore.getState().allInPricing).toBe(true);
  // Three rounds of both pages: the first load, the renewal that failed and the one on coming back
  // to the front.
  expect(pages()).toEqual([1, 2, 1, 2, 1, 2]);
});
