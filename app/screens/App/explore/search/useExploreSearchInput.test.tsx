/*
 * Checks that a stored "next weekend" still means the same days once a new week has begun, even if
 * something else changes the search before the day's change is noticed.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { act } from '@testing-library/react-native';
import { searchStore } from '@/core/stores/searchStore';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import { useExploreSearchInput } from './useExploreSearchInput';

function Explore() {
  useExploreSearchInput(false);
  return null;
}

afterEach(() => jest.useRealTimers());

test.each([
  ['prices that arrive', () => searchStore.getState().setAllInPricing(true)],
  [
    'a new place',
    () => searchStore.setState({ cachedLocation: { currentLatitude: 43.7, currentLongitude: -79.4 } }),
  ],
])('after midnight, %s leave the next weekend on the same days', async (_, change) => {
  // 27 July 2031 is a Sunday, ten seconds before midnight. The weekend of 2 August is the next one
  // then, and this one from Monday on.
  jest.useFakeTimers({ now: new Date('2031-07-27T23:59:50'), advanceTimers: true });
  searchStore.setState({ cachedLocation: null, placeBeforeMove: undefined, allInPricing: false });
  await renderWithApp(<Explore />);
  const stored = () => useListingSearchStore.getState().searchInput?.input;
  await act(async () => useListingSearchStore.getState().setSingleSearchInput('weekend', 'next_weekend'));

  // Explore itself looks at the clock once a minute.
  jest.setSystemTime(new Date('2031-07-28T00:00:10'));
  // The change comes before the minute is up, so it meets an input still worded for Sunday.
  await act(async () => change());
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(stored()?.weekend).toBe('this_weekend');
});
