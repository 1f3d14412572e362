/*
 * Drives the list sheet by its visible names and labels, with faults set on chosen marketplace
 * operations. The tests present the sheet through the shared `sheet` ref, let it settle after each
 * press, and then read the outcome from the screen or from the favourites store. Rename and
 * deletion go through `SecondList`, which loads the lists first; the creation test renders the
 * sheet with no list at all.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SheetHandle } from '@/components';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { useFavoritesStore } from '@/domain/favorites/favoritesStore';
import { useGetCollections } from '@/domain/favorites/useGetCollections';
import { FavoriteListManagement } from './FavoriteListManagement';

const sheet = createRef<SheetHandle>();
const names = () => useFavoritesStore.getState().collections.map(({ name }) => name);

/**
 * The second list is undefined until the lists have loaded, and the sheet would then offer to
 * create one. That is why the tests settle once before they present it.
 */
function SecondList({ onDelete }: { onDelete?(): void }) {
  useGetCollections();
  const list = useFavoritesStore((state) => state.collections[1]);
  return <FavoriteListManagement sheetRef={sheet} favoriteList={list} onDelete={onDelete} />;
}

async function present() {
  act(() => sheet.current?.present());
  await settleSheets();
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
  await settleSheets();
}

// `queueMicrotask` and `nextTick` stay real, so work queued through them runs on without the fake
// clock being advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('a failed rename keeps what was typed; the next goes out once, and is tracked by the old name', async () => {
  const { marketplace } = await renderWithApp(<SecondList />, { as: 'guest' });
  await settleSheets();
  await present();
  const track = watchEvents();
  // A lone space counts as no name, so saving has to stay disabled.
  fireEvent.changeText(screen.getByDisplayValue('Sunday pickleball'), ' ');
  expect(screen.getByRole('button', { name: 'Save changes' })).toBeDisabled();

  fireEvent.changeText(screen.getByLabelText('List name'), 'Courts');
  marketplace.faults.fail({ operation: 'updateFavCollection', status: 500, times: 1 });
  await press('Save changes');
  const field = screen.getByDisplayValue('Courts');

  // Two submits without a wait between them: the second must not start another save, or the event
  // below would be tracked twice.
  fireEvent(field, 'submitEditing');
  fireEvent(field, 'submitEditing');
  await settleSheets();
  expect(names()).toEqual(['Birthday pool party', 'Courts']);
  // The failed attempt leaves no event. The one that succeeds carries the name from before the
  // rename, although the store already says 'Courts'.
  expect(track.mock.calls).toEqual([
    [
      'userPressedSaveFavoriteListChanges',
      expect.objectContaining({ favoriteCollectionName: 'Sunday pickleball' }),
    ],
  ]);
});

test('deleting asks first, and starts over when the sheet is closed', async () => {
  const onDelete = jest.fn();
  await renderWithApp(<SecondList onDelete={onDelete} />, { as: 'guest' });
  await settleSheets();
  await present();
  await press('Delete this list');
  expect(screen.getByText('You will permanently lose 3 saved listings')).toBeOnTheScreen();

  await press('Close');
  // Presenting again has to show the name form, not the confirmation that was open when the sheet
  // was closed.
  await present();
  expect(screen.getByDisplayValue('Sunday pickleball')).toBeOnTheScreen();
  // Both steps have a button with this label: the first press only opens the confirmation, and the
  // second one deletes.
  await press('Delete this list');
  expect(onDelete).not.toHaveBeenCalled();
  await press('Delete this list');
  expect(names()).toEqual(['Birthday pool party']);
  expect(onDelete).toHaveBeenCalledTimes(1);
});

test('a new list of which nobody could tell is looked for before it is made again', async () => {
  const { marketplace } = await renderWithApp(<FavoriteListManagement sheetRef={sheet} listingId={10} />, {
    as: 'guest',
  });
  await present();
  fireEvent.changeText(screen.getByLabelText('List name'), 'Pool night');
  marketplace.faults.lose({ operation: 'createFavCollection', times: 1, hangUp: true });
  // With the lists unreadable as well, neither of the next two presses can find out whether the
  // list was made. Both end in the uncertain message and leave the form open.
  marketplace.faults.cut({ operation: 'favCollections', times: 12 });
  for (const _ of ['first', 'second']) {
    await press('Create');
    expect(screen.getByText(UNCERTAIN)).toBeOnTheScreen();
  }

  await press('Create');
  expect(screen.queryByLabelText('List name')).toBeNull();
  // A retry that simply created the list again would leave two of this name.
  expect(names().filter((name) => name === 'Pool night')).toHaveLength(1);
});
