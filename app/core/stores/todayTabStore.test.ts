/*
 * Checks when a location is stored and passed on to search, and when a notice also becomes a
 * device notification. The stores are the real ones; a mock stands in for the search setter, and
 * the simulator records what would be displayed.
 */
import { simulator } from '@/platform/simulator';
import { searchStore } from './searchStore';
import { useTodayTabStore } from './todayTabStore';

const AUSTIN = { latitude: 30.27, longitude: -97.74, address: 'Austin, TX' };
const store = () => useTodayTabStore.getState();

beforeEach(() => store().reset());
// The store's methods are part of its state, so this also puts the real setCachedLocation back.
afterEach(() => searchStore.setState(searchStore.getInitialState()));

test.each([
  ['a new place', AUSTIN, { ...AUSTIN, latitude: 30.3 }, false, { stored: true, searched: true }],
  [
    'a place that Explore chose',
    AUSTIN,
    { ...AUSTIN, latitude: 30.3 },
    true,
    { stored: true, searched: false },
  ],
  ['the same place', AUSTIN, { ...AUSTIN }, false, { stored: false, searched: false }],
  [
    'the same place without an address',
    { ...AUSTIN, address: '' },
    { ...AUSTIN, address: '' },
    false,
    { stored: true, searched: true },
  ],
])('setLocation with %s', (_, current, next, skipSearchSync, expected) => {
  // Set before the mock is in place, so that its own search update is not counted.
  store().setLocation(current);
  const setCachedLocation = jest.fn();
  searchStore.setState({ setCachedLocation });
  store().setLocation(next, skipSearchSync);
  // Compared by identity: an equal place that was ignored leaves the earlier object in the state.
  expect({ stored: store().location === next, searched: setCachedLocation.mock.calls.length > 0 }).toEqual(
    expected,
  );
});

// The first update notice is announced, the welcome has another key, and v2 finds v1 at index 0
// and replaces it without a second announcement.
test('the update notice is announced once, and replaced where it stands', async () => {
  const update = { key: 'update-installed', title: '', description: '', action: 'restart-app' } as const;
  store().addNotification({ ...update, label: 'v1' });
  store().addNotification({ ...update, key: 'welcome', action: 'dismiss' });
  store().addNotification({ ...update, label: 'v2' });
  await new Promise(setImmediate);

  expect(store().notifications).toMatchObject([{ label: 'v2' }, { key: 'welcome' }]);
  expect(simulator.calls('localNotifications', 'display')).toMatchObject([
    { details: { channelId: 'updates', data: { url: 'lagunex://localhost:4700/notifications-screen' } } },
  ]);
});
