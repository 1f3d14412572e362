/*
 * Presses hearts for listings 10, 11 and 12 inside the real dialogs, with a sandbox marketplace
 * answering, and checks the requests, toasts, ticks and events that follow. A test starts with
 * `open`, which fills the lists, mounts the hearts and assigns the shared `marketplace` that
 * `sent` and the injected faults depend on. From there `press` takes a listing id for a heart or a
 * title for a button, and `tick` toggles rows in the open sheet. Timers are fake, so sheets and
 * toasts move only when a test settles or advances them.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, View } from 'react-native';
import { hasTriggerBeenUsed } from '@/core/review/reviewTriggers';
import { UNANSWERED } from '@/core/toast/tellRefusal';
import { favoriteListsOf } from '../../../sandbox/favorites/favoriteLists';
import type { Marketplace } from '../../../sandbox/marketplace';
import { CollectionsDialogs } from './CollectionsDialogs';
import type { FavoritedFrom } from './favoritedFrom';
import { useFavoritesStore } from './favoritesStore';
import { SocialIcons } from './SocialIcons';

const PARTY = /^Birthday pool party/;
const SUNDAY = /^Sunday pickleball/;
const NOT_SAVED = UNANSWERED;
const ADD = 'addListingToFavCollections';
const REMOVE = 'removeListingFromFavCollections';

type Options = {
  as?: 'guest' | 'host';
  favoritedFrom?: FavoritedFrom;
  collectionId?: number;
  before?(marketplace: Marketplace): void;
};

/**
 * Begins without the dialogs, so `open` can arrange lists and faults before anything is loaded. A
 * second press on the toggle unmounts them, which stands for leaving the screen.
 */
function Results({ favoritedFrom = 'search', collectionId }: Options) {
  const [isShown, setIsShown] = useState(false);
  return (
    <>
      <Button title="TOGGLE" onPress={() => setIsShown(!isShown)} />
      {isShown && (
        <CollectionsDialogs favoritedFrom={favoritedFrom}>
          {[10, 11, 12].map((id) => (
            <View key={id} testID={`card ${id}`}>
              <SocialIcons poolId={id} collectionId={collectionId} />
            </View>
          ))}
        </CollectionsDialogs>
      )}
    </>
  );
}

let marketplace: Marketplace;

/** The guest's first list holds listing 10, the second nothing. The host has no lists. */
async function open({ as = 'guest', before, ...props }: Options = {}) {
  ({ marketplace } = await renderWithApp(<Results {...props} />, { as }));
  // The contents are set before the toggle mounts the dialogs, so their first load already finds
  // listing 10 in list 1 and nothing in the others.
  for (const list of favoriteListsOf(marketplace.world)) list.listingIds = list.id === 1 ? [10] : [];
  before?.(marketplace);
  await press('TOGGLE');
}

/**
 * Hidden elements count too, because an open sheet may hide the cards behind it from accessibility
 * queries. `hidden` is declared below, which works as it is read only once a test calls this.
 */
const heart = (id: number) => within(screen.getByTestId(`card ${id}`, hidden)).getByRole('button', hidden);
const hidden = { includeHiddenElements: true };
const isFilled = (id: number) => heart(id).props.accessibilityLabel === 'Saved to favorites';
const row = (name: RegExp) => screen.getByRole('checkbox', { name });
const tick = (...names: RegExp[]) => names.map((name) => fireEvent.press(row(name)));
const sent = (name: string) =>
  marketplace.requests
    .filter(({ operationName }) => operationName === name)
    .map(({ variables }) => variables);

/**
 * A number is a listing id and presses that card's heart; a string is the exact name of a button.
 */
async function press(target: string | number) {
  fireEvent.press(typeof target === 'number' ? heart(target) : screen.getByRole('button', { name: target }));
  await settleSheets();
  await settleSheets();
}

/**
 * Leaves list 2 as the last one chosen, so the next press on an unsaved heart adds there without a
 * sheet.
 */
async function chooseSunday() {
  await press(11);
  tick(SUNDAY);
  await press('Save');
}

// Microtasks and `nextTick` stay real, so that promises can go on resolving while the clock stands
// still.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('the list ticked last takes the next heart at once, and "Change" reopens the choice', async () => {
  await open();
  const track = watchEvents();
  await press(11);
  // Each press toggles: Sunday on, party on, Sunday off, Sunday on. Both end up ticked with Sunday
  // last, so the request for 11 names lists 1 and 2, and the quick add of 12 goes to 2 alone.
  tick(SUNDAY, PARTY, SUNDAY, SUNDAY);
  await press('Save');
  expect(screen.getByText('Favorite added to multiple lists')).toBeOnTheScreen();
  expect(await hasTriggerBeenUsed('FAVORITES')).toBe(false);

  await press(12);
  expect(sent(ADD)).toEqual([
    { listingId: 11, collectionIds: [1, 2], from: 'SEARCH' },
    { listingId: 12, collectionIds: [2], from: 'SEARCH' },
  ]);
  expect(screen.getByText('Saved to Sunday pickleball')).toBeOnTheScreen();
  expect(isFilled(12)).toBe(true);
  expect(await hasTriggerBeenUsed('FAVORITES')).toBe(true);
  // Listing 11 went into two lists and listing 12 into one, which makes three events.
  expect(track).toHaveBeenCalledTimes(3);
  expect(track).toHaveBeenLastCalledWith('userPressedSaveFavoriteFromSearch', {
    favoriteId: expect.any(String),
    listingId: '12',
    alphaUserId: 1,
    betaUserIds: [],
    favoriteCollectionName: 'Sunday pickleball',
    isAlphaUserId: true,
    favoriteCollectionId: 2,
  });

  // The sheet reopens for listing 12, which is only in Sunday, so unticking that empties its
  // heart. Listing 11 keeps its own.
  await press('Change');
  expect(row(PARTY)).not.toBeChecked();
  tick(SUNDAY);
  await press('Save');
  expect(screen.getByText('Listing removed from “Sunday pickleball”')).toBeOnTheScreen();
  expect([11, 12].map(isFilled)).toEqual([true, false]);
});

test('a save that half fails keeps its ticks, tracks what was taken, and sends only the rest again', async () => {
  await open({ favoritedFrom: 'details' });
  const track = watchEvents();
  // Only the removal from the party list fails, and only once. The addition to Sunday in the same
  // save goes through.
  marketplace.faults.fail({ operation: REMOVE, status: 500, times: 1 });
  await press(10);
  tick(PARTY, SUNDAY);
  await press('Save');
  expect(screen.getByText(NOT_SAVED)).toBeOnTheScreen();
  expect(row(PARTY)).not.toBeChecked();
  expect(row(SUNDAY)).toBeChecked();

  await press('Save');
  expect(screen.queryByText('Add to list')).toBeNull();
  // Still a single addition after two saves: the second one sent just the removal that had failed.
  expect(sent(ADD)).toEqual([{ listingId: 10, collectionIds: [2], from: 'PLP' }]);
  expect(track.mock.calls.map(([name]) => name)).toEqual([
    'userPressedSaveFavoriteFromPLP',
    'userPressedUnsaveFavoriteFromPLP',
  ]);
});

test('lists that were asked for before a save do not empty its heart', async () => {
  await open();
  await chooseSunday();
  await press('TOGGLE');
  // The remounted dialogs ask for the lists again, and the answer is held for 5000 ms. The quick
  // add of listing 12 is done long before it arrives, and the late answer must not undo that.
  marketplace.faults.delay({ operation: 'favCollections', times: 1, ms: 5000 });
  await press('TOGGLE');
  await press(12);
  expect(isFilled(12)).toBe(true);

  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(isFilled(12)).toBe(true);
});

test('a list that is gone by now leaves the sheet, and the others can be saved to', async () => {
  await open();
  await press(11);
  tick(PARTY, SUNDAY);
  const lists = favoriteListsOf(marketplace.world);
  // Takes Sunday away on the server while the open sheet still shows it ticked.
  lists.splice(1, 1);
  await press('Save');
  expect(screen.getByText('This list no longer exists.')).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox', { name: SUNDAY })).toBeNull();

  await press('Save');
  expect(screen.getByText('Saved to Birthday pool party')).toBeOnTheScreen();
  // The new listing goes in front of the one that was there.
  expect(lists[0]?.listingIds).toEqual([11, 10]);
});

test.each([
  { untick: false, toast: 'Saved to Summer' },
  { untick: true, toast: 'Listing removed from “Summer”' },
])('a first list is created with the listing in it: $toast', async ({ untick, toast }) => {
  // The host has no lists, so the heart opens the sheet for creating one. Afterwards the choice of
  // lists opens with the new one ticked.
  await open({ as: 'host', favoritedFrom: 'details' });
  await press(11);
  fireEvent.changeText(screen.getByLabelText('List name'), 'Summer');
  await press('Create');
  expect(sent('createFavCollection')).toEqual([{ name: 'Summer', listingIds: [11], from: 'SEARCH' }]);

  if (untick) tick(/^Summer/);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  // Only 100 ms pass, so this looks at the moment right after the save. With the tick taken off,
  // "Saved to Summer" must not flash up before the removal is told.
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(!!screen.queryByText('Saved to Summer')).toBe(!untick);
  await settleSheets();
  expect(screen.getByText(toast)).toBeOnTheScreen();
});

test('lists that have not loaded are asked for again, not taken for none', async () => {
  // The lists are still unloaded when the heart is pressed. An empty store must not then lead to
  // the sheet that creates a first list.
  await open({ before: ({ faults }) => faults.fail({ operation: 'favCollections', times: 2 }) });
  await press(10);
  expect(screen.queryByText('Create favorite list')).toBeNull();

  await press('Try again');
  expect(row(PARTY)).toBeChecked();
});

test('during a quick add its own heart does nothing, and another opens the sheet', async () => {
  await open();
  await chooseSunday();
  // Takes listing 10 out of its only list. Were it still saved, its heart would open the sheet in
  // any case, and the press during the quick add would prove nothing.
  await press(10);
  tick(PARTY);
  await press('Save');

  // Keeps the addition of listing 12 unanswered until the faults are cleared, so the next presses
  // fall within it.
  marketplace.faults.stall({ operation: ADD });
  await press(12);
  await press(12);
  expect(screen.queryByText('Add to list')).toBeNull();
  await press(10);
  marketplace.faults.clear();
  await settleSheets();

  expect(sent(ADD).map(({ listingId }) => listingId)).toEqual([11, 12]);
  expect(isFilled(12)).toBe(true);
  expect(row(SUNDAY)).not.toBeChecked();
  // The addition did succeed, but opening the sheet for listing 10 had dropped its toast.
  expect(screen.queryByText('Saved to Sunday pickleball')).toBeNull();
});

test('a failed quick add falls back to the sheet', async () => {
  await open();
  await chooseSunday();
  marketplace.faults.fail({ operation: ADD });
  await press(12);
  expect(row(SUNDAY)).not.toBeChecked();
  expect(isFilled(12)).toBe(false);
});

test('inside a list a heart asks before it removes, and can put the listing back', async () => {
  await open({ collectionId: 1, favoritedFrom: 'favorites' });
  // The last chosen list differs from the browsed one, so the final toast shows that the browsed
  // list wins.
  useFavoritesStore.getState().setSessionFavoriteSelection(2);
  expect([10, 11].map(isFilled)).toEqual([true, false]);

  marketplace.faults.fail({ operation: REMOVE, status: 500, times: 1 });
  // The first removal fails, which leaves the heart filled and the sheet open for a second try.
  await press(10);
  await press('Remove');
  expect(isFilled(10)).toBe(true);
  await press('Remove');
  expect(isFilled(10)).toBe(false);

  await press(10);
  expect(isFilled(10)).toBe(true);
  expect(screen.getByText('Saved to Birthday pool party')).toBeOnTheScreen();
});

test("in somebody else's list a heart speaks of the user's own lists", async () => {
  // No list of the user has the id 99, so listing 10 gets the choice of lists instead of the
  // question about removal.
  await open({ collectionId: 99, favoritedFrom: 'favorites' });
  useFavoritesStore.getState().setSessionFavoriteSelection(2);
  expect([10, 11].map(isFilled)).toEqual([true, false]);
  await press(11);
  expect(isFilled(11)).toBe(true);
  await press(10);
  expect(row(PARTY)).toBeChecked();
});

test.each([100, 1000])('no toast outlives a screen that is left %i ms after the save', async (ms) => {
  await open();
  await press(11);
  tick(SUNDAY);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  await act(() => jest.advanceTimersByTimeAsync(ms));
  // Found even when hidden, since the sheet may still be closing over the screen.
  fireEvent.press(screen.getByText('TOGGLE', hidden));
  await settleSheets();
  expect(sent(ADD)).toHaveLength(1);
  expect(screen.queryByRole('alert')).toBeNull();
});
