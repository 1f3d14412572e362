/*
 * Drives the card through the search store, as a pressed pin would, and watches what is drawn,
 * opened and reported. Time is moved by hand, because the leaving of a card, the report of a press
 * and the end of the spinner each come after a delay.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { CollectionsDialogs } from '@/domain/favorites/CollectionsDialogs';
import { CategoriesProvider } from '@/domain/results/CategoriesProvider';
import { useListingSearchStore } from '@/domain/search/listingSearchStore';
import type { SearchPool } from '@/domain/search-records/SearchPool';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { CategoriesSelectedListingCard } from './CategoriesSelectedListingCard';

const HIDDEN = { includeHiddenElements: true };

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Without an argument it clears the selection. `select({})` picks the sample listing as it is.
 */
const select = (changes?: Partial<SearchPool>) =>
  act(() =>
    useListingSearchStore
      .getState()
      .setSelectedListing(changes && { listing: searchListing(changes), position: 4 }),
  );
/**
 * Counts the cards on their way out too, while `card` has to find exactly one that can be pressed.
 */
const drawnCards = () => screen.queryAllByTestId('selected-listing-card', HIDDEN);
const card = () => screen.getByRole('button', { name: /away/ });

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // The store outlives a test, so a selection left in it would be drawn by the next one.
  useListingSearchStore.getState().setSelectedListing();
  await renderWithApp(
    <CollectionsDialogs>
      <CategoriesProvider>
        <CategoriesSelectedListingCard />
      </CategoriesProvider>
    </CollectionsDialogs>,
  );
});
afterEach(() => jest.restoreAllMocks());

test('a fresh record redraws the card in place; another pin, or none, lets it leave', async () => {
  select({ is_quality: true });
  expect(screen.getByTestId('quality-star')).toBeOnTheScreen();
  // The same listing with newer data: still one card, on which the new mark takes the star's
  // place.
  select({ is_quality: true, is_new: true, distance: 4 });
  expect(drawnCards()).toHaveLength(1);
  expect(card()).toHaveAccessibleName('Palm Court, Pasadena, 4 mi away, 8 guests, new');
  expect(screen.queryByTestId('quality-star')).toBeNull();

  // For a while both are drawn, the old one leaving and the new one already answering to its name.
  // After 400 ms the old one is gone.
  select({ id: '8', title: 'Blue Lagoon' });
  expect(drawnCards()).toHaveLength(2);
  expect(card()).toHaveAccessibleName(/^Blue Lagoon/);
  await wait(400);
  expect(drawnCards()).toHaveLength(1);

  select();
  expect(drawnCards()).toHaveLength(1);
  await wait(400);
  expect(drawnCards()).toHaveLength(0);
});

test('a press opens the listing, and is reported unless the card has left by then', async () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const track = watchEvents();
  select({});
  fireEvent.press(card());
  expect(navigate).toHaveBeenCalledWith(
    'PoolDetailsLong',
    expect.objectContaining({ poolId: '7', distance: 2.5 }),
  );
  // A fresh record of the same pin must not cancel the report that is still waiting.
  select({ distance: 4 });
  await wait(750);
  expect(track.mock.calls).toEqual([
    ['userPressedListing', expect.objectContaining({ orderInSearchResults: 4 })],
  ]);

  // Here the card leaves 700 ms after the press, before the report is due, so the count stays at
  // the one from before.
  fireEvent.press(card());
  await wait(700);
  select();
  await wait(1000);
  expect(track).toHaveBeenCalledTimes(1);
});

test('the spinner never outstays the photo, nor waits for one that cannot come', async () => {
  const spinner = () => screen.queryByTestId('photo-spinner', HIDDEN);
  select({});
  expect(spinner()).not.toBeNull();
  await wait(3000);
  expect(spinner()).toBeNull();

  // For an address that is refused, the default picture stands there at once and no spinner is
  // shown.
  select({ cover_image_url: 'content://refused' });
  expect(spinner()).toBeNull();
  expect(screen.getByTestId('default-listing-photo')).toBeOnTheScreen();
});
