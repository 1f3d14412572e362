/*
 * Presses the checkbox rows of the notification settings and checks which end up ticked, which
 * events go out and how failures show. The usual path is to open the screen, wait until no row is
 * busy, press, and wait again before reading the ticked labels. Push permission and custom answers
 * are set before the screen opens, since its first load and rows depend on them.
 */
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, fireEventAsync, screen, waitFor } from '@testing-library/react-native';
import { simulator } from '@/platform/simulator';
import { EditNotificationsScreen } from './EditNotificationsScreen';

const awaited = () => screen.queryAllByRole('checkbox', { busy: true });
/**
 * An empty list also passes when there is no checkbox at all, so this resolves on a screen whose
 * load failed too.
 */
const settled = () => waitFor(() => expect(awaited()).toEqual([]));
/**
 * Labels come in screen order. A busy row is left out, because it carries no checked state until
 * its setting is known.
 */
const ticked = () =>
  screen.queryAllByRole('checkbox', { checked: true }).map((row) => row.props.accessibilityLabel);

async function open(options?: Parameters<typeof renderWithApp>[1]) {
  const app = await renderWithApp(<EditNotificationsScreen />, { as: 'guest', ...options });
  await settled();
  return app;
}

const press = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));

test('a press flips its own channel, once, and a failed save leaves the rows as they were', async () => {
  const { marketplace } = await open();
  const events = watchEvents();
  expect(ticked()).toEqual(['Emails', 'Transactional text messages']);

  const row = screen.getByRole('checkbox', { name: 'Emails' });
  fireEvent.press(row);
  // The second press finds the channel already waiting and is dropped, hence the single event
  // expected below.
  fireEvent.press(row);
  expect(awaited()).toEqual([row]);
  await settled();
  expect(ticked()).toEqual(['Transactional text messages']);
  expect(events.mock.calls).toEqual([['userPressedDisableEmailNotifications', {}]]);

  marketplace.faults.fail({ operation: 'updateNotificationSettings', message: 'Please try later.' });
  press('Marketing text messages');
  await screen.findByText('Please try later.');
  await settled();
  expect(ticked()).toEqual(['Transactional text messages']);
});

test('a channel that is pressed while another one is saved takes its turn', async () => {
  await open();
  press('Emails');
  press('Marketing text messages');
  expect(awaited()).toHaveLength(2);
  await settled();
  // Both changes must survive: Emails is gone and marketing is added, which fails if the later
  // answer undoes the earlier change.
  expect(ticked()).toEqual(['Transactional text messages', 'Marketing text messages']);
});

test('a change whose answer is lost shows as made', async () => {
  const { marketplace } = await open();
  marketplace.faults.lose({ operation: 'updateNotificationSettings', times: 1, hangUp: true });
  press('Emails');
  await waitFor(() => expect(ticked()).toEqual(['Transactional text messages']));
});

test('settings that did not load are not shown as off, and can be asked for again', async () => {
  const notificationSettings = jest.fn(() => [{ channel: 'EMAIL', is_opted_in: true }]);
  // Only the first load throws. The retry falls through to the answer above, with Emails on.
  notificationSettings.mockImplementationOnce(() => {
    throw new Error('Please try later.');
  });
  await open({ answers: { notificationSettings } });
  expect(screen.queryByRole('checkbox')).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('checkbox', { name: 'Emails', checked: true })).toBeOnTheScreen();
});

test('no channel reads as off before its setting is known', async () => {
  // The answer never comes, so `open` would time out here while waiting for the rows to settle.
  await renderWithApp(<EditNotificationsScreen />, {
    as: 'guest',
    answers: { notificationSettings: () => new Promise(() => {}) },
  });
  expect(awaited()).toHaveLength(4);
  expect(screen.queryByRole('checkbox', { checked: false })).toBeNull();
});

// Each press flips the row once. With 'authorized' it starts ticked, so the press unsubscribes
// without asking; with 'denied' the opt-in is recorded although the row stays unticked.
test.each([
  { permission: 'not-determined', asks: 1, isTicked: true, state: 'optedin' },
  { permission: 'denied', asks: 1, isTicked: false, state: 'optedin' },
  { permission: 'authorized', asks: 0, isTicked: false, state: 'unsubscribed' },
] as const)('pressing push while the permission is $permission', async ({ permission, ...expected }) => {
  simulator.set({ pushPermission: permission });
  await open();

  press('Push notifications');
  await settled();

  expect({
    asks: simulator.calls('push', 'requestPermission').length,
    isTicked: ticked().includes('Push notifications'),
    state: simulator.calls('engagement', 'setPushSubscription')[0]?.details,
  }).toEqual(expected);

  // Just the denied case goes on to the button that leads to the app settings.
  if (permission !== 'denied') return expect(screen.queryByText('Enable notifications')).toBeNull();
  await fireEventAsync.press(screen.getByRole('button', { name: 'Open settings' }));
  expect(simulator.calls('device', 'openAppSettings')).toHaveLength(1);
});
