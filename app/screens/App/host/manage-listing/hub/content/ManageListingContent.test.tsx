/*
 * Tests the hub's content against a sandbox marketplace, with a small wrapper that holds the tab
 * and search state. Most cases follow the boost card through its states: steps left, ready,
 * active, over, failed or refused. They change the sandbox's world directly and then leave the
 * to-do tab and return, so that the screen asks again. The last case covers the search.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { ManageCategory } from '@/core/enums/manage';
import type { GetManageListingQuery } from '@/core/graphql/generated';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { pressBackButton } from '@/platform/backButton';
import { listingById } from '../../../../../../../sandbox/data/lookups';
import { DAY, shifted } from '../../../../../../../sandbox/data/time';
import { boost } from '../../../../../../../sandbox/hosting/searchBoosts';
import { buildManageRows } from './buildManageRows';
import { ManageListingContent } from './ManageListingContent';

const parking = { id: 'parking', category: 'Guests', title: 'Parking', description: null, isComplete: false };
/**
 * Cast by way of unknown, since only the fields that these tests need are given. With no to-dos at
 * all, the to-do tab has room for the words 'All done!'.
 */
const listing = {
  todos: [],
  manageList: [parking],
  categories: [
    { category: 'Todos', title: 'To do', isComplete: true },
    { category: 'Guests', title: 'Guests', isComplete: false },
  ],
} as unknown as GetManageListingQuery['manageListing'];

/**
 * Holds the state that useHubView holds in the app, so that presses and typing have their real
 * effect on the rows.
 */
function Hub({ opensAt = ManageCategory.Todos }: { opensAt?: ManageCategory }) {
  const [activeTab, setActiveTab] = useState<ManageCategory>(opensAt);
  const [searchQuery, setSearchQuery] = useState('');
  const [isSearchOpen, setIsSearchOpen] = useState(false);
  return (
    <ManageListingContent
      {...{ activeTab, setActiveTab, searchQuery, setSearchQuery, isSearchOpen, setIsSearchOpen }}
      listingId="1"
      categories={listing.categories}
      listData={buildManageRows({ listing, searchQuery, activeTab, onPress: jest.fn() })}
      placeholderCopy="Search all"
      emptyTodosTabCopy="All done!"
      rawTodosCount={listing.todos.length}
    />
  );
}

/** Leaves the to-dos and comes back, which asks for the boost anew. */
function comeBack() {
  // Matched by its beginning, because an unfinished tab's label goes on with ', still to do'. The
  // to-do tab is complete and has its bare title.
  fireEvent.press(screen.getByRole('tab', { name: /^Guests/ }));
  fireEvent.press(screen.getByRole('tab', { name: 'To do' }));
}

test('a boost is turned on once, and gives way to the words for a host who has done all', async () => {
  const { marketplace, sent } = await renderWithApp(<Hub />, { as: 'host' });
  const { world } = marketplace;
  const pool = listingById(world, 1);
  await screen.findByText('1 step left');

  // Doubling the photos meets the one step that was left, so the next answer offers the button.
  pool.photos = pool.photos.flatMap((photo) => [photo, photo]);
  comeBack();
  const button = await screen.findByRole('button', { name: 'Turn on boost' });
  expect(screen.queryByText('All done!')).toBeNull();
  // Pressed twice with no wait between, as by an impatient host; the count below proves that only
  // one mutation went out.
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText('Your boost has begun');
  await screen.findByText('14 days left');
  expect(sent('useBoost')).toHaveLength(1);

  // A fresh boost has 14 days left, so one begun 15 days ago is over.
  boost(world, pool, shifted(marketplace.now(), -15 * DAY));
  comeBack();
  await screen.findByText('All done!');
  expect(screen.queryByText('Your boost is now active!')).toBeNull();
});

test('only an answer tells that all is done, and no failure takes that back', async () => {
  const searchBoost = { status: 'used', preReqs: { userFacingDescription: '', items: [] }, usedAt: null };
  // Opens on another tab, so that the fault is in place before the to-dos are first shown.
  const opened = await renderWithApp(<Hub opensAt="Guests" />, {
    as: 'host',
    answers: { searchBoost },
  });
  const { faults } = opened.marketplace;
  faults.fail({ operation: 'searchBoost', status: 503 });
  fireEvent.press(screen.getByRole('tab', { name: 'To do' }));
  await screen.findByText('Your boost did not load.');
  expect(screen.queryByText('All done!')).toBeNull();

  // Cleared before the press, or the new attempt would fail as well.
  faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('All done!');
  expect(screen.queryByText('Your boost did not load.')).toBeNull();

  // Counted beforehand, so that only the requests made after coming to the front are measured.
  const asked = opened.sent('searchBoost').length;
  faults.fail({ operation: 'searchBoost', status: 503 });
  await comeToFront();
  await waitFor(() => expect(opened.sent('searchBoost')).toHaveLength(asked + 4));
  // The fourth request has been sent but perhaps not yet answered. The short wait lets its failure
  // reach the screen, where it must not replace the words.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  screen.getByText('All done!');
});

test('where the server refuses to speak of boosts, there is none', async () => {
  // An error in the answer itself, unlike the 503 above, counts as having no boost and not as a
  // failure to load.
  const searchBoost = () => Promise.reject(new Error('There is no such field.'));
  await renderWithApp(<Hub />, { as: 'host', answers: { searchBoost } });
  await screen.findByText('All done!');
  expect(screen.queryByText('Your boost did not load.')).toBeNull();
});

test('a boost that another phone has turned on is refused in the words of the server', async () => {
  const { marketplace } = await renderWithApp(<Hub />, { as: 'host' });
  const pool = listingById(marketplace.world, 1);
  await screen.findByText('1 step left');
  pool.photos = pool.photos.flatMap((photo) => [photo, photo]);
  comeBack();
  const button = await screen.findByRole('button', { name: 'Turn on boost' });

  // Turned on behind the screen's back, so the button is still there to be pressed.
  boost(marketplace.world, pool, marketplace.now());
  const toast = jest.spyOn(Toast, 'show');
  fireEvent.press(button);
  await screen.findByText('This listing has no boost to use');
  // Exactly one toast, and of the error type: the refusal is not told twice.
  expect(toast.mock.calls).toEqual([[expect.objectContaining({ type: ToastTypes.API_ERROR })]]);
  // Shows that the boost is asked for again after a refusal too.
  await screen.findByText('Your boost is now active!');
});

test('a search takes the place of the tabs until the host goes back', async () => {
  await renderWithApp(<Hub />, { as: 'host' });
  fireEvent.press(screen.getByRole('button', { name: 'Search settings' }));
  const field = screen.getByLabelText('Search all');
  // Two letters are too few for a search, so no count appears; 'park' is enough.
  fireEvent.changeText(field, 'pa');
  expect(screen.queryByText(/results found/)).toBeNull();
  fireEvent.changeText(field, 'park');
  screen.getByText('1 results found');
  // Parking belongs to Guests while the to-do tab is active, so the search reaches beyond the open
  // tab. Its case does not matter either.
  screen.getByRole('button', { name: /^Parking/ });

  // The void drops the return value, so act gets a plain synchronous callback. Opening the search
  // again shows that going back has also cleared the query.
  act(() => void pressBackButton());
  fireEvent.press(screen.getByRole('button', { name: 'Search settings' }));
  expect(screen.getByLabelText('Search all').props.value).toBe('');
});
