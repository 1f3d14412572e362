/*
 * Checks through the simulator's recorded calls that `sendNotification` makes the channel before
 * it displays anything, and that a failure ends in a log entry.
 */
import { simulator } from '@/platform/simulator';
import { type NotificationChannelId, sendNotification } from './sendNotification';

/**
 * The cast lets a test pass a channel name that the type would refuse.
 */
const send = (channel: string) =>
  sendNotification({
    title: 'Hi',
    body: 'There',
    deeplink: 'lagunex://',
    channel: channel as NotificationChannelId,
  });

beforeEach(simulator.reset);

test('a message is posted on its own channel, which is made first', async () => {
  await send('guest-host-messaging');
  expect(simulator.calls('localNotifications')).toMatchObject([
    { action: 'createChannel', details: { importance: 'high' } },
    { action: 'display', details: { channelId: 'guest-host-messaging' } },
  ]);
});

test('an unknown channel posts nothing and leaves a warning', async () => {
  // This resolves although the lookup throws inside: the error is caught and logged before any
  // channel is made.
  await send('gossip');
  expect(simulator.calls('localNotifications')).toEqual([]);
  expect(simulator.calls('monitoring', 'log')).toMatchObject([
    { details: { level: 'warn', message: 'Error sending notification:' } },
  ]);
});
