/*
 * Runs the real pusher-js client against a sandbox of its own for each test, over a WebSocket on
 * this machine. `connect` opens clients that get their signatures through the GraphQL mutation, as
 * `authorize` does. Since a missing message cannot be awaited, the tests call `settle` first: once
 * the pong is back, whatever was sent before it has arrived. Only then does "not called" prove
 * anything.
 */
import Pusher, { type Channel } from 'pusher-js';
import { demoUser } from '../data/lookups';
import type { DemoRole } from '../demoAccounts';
import { ask } from '../engine/ask';
import { paths, REALTIME_KEY } from '../paths';
import { type Sandbox, startSandbox } from '../startSandbox';

const AUTHORIZE = `mutation ($socketId: String!, $channel: String!) {
  authorizeRealtimeChannel(socket_id: $socketId, channel_name: $channel) { auth channel_data } }`;
const ROOM = 'private-room.9001';

let sandbox: Sandbox;
let clients: Pusher[];
const idOf = (role: DemoRole) => demoUser(sandbox.marketplace.world, role).id;

beforeEach(async () => {
  // Port 0 lets the system pick a free one, which `connect` later reads from the sandbox's URL.
  sandbox = await startSandbox({ port: 0 });
  clients = [];
  // The guest belongs to 9001 but not to 9002, while the host is in both. The tests for foreign
  // channels rely on that.
  sandbox.marketplace.world.rooms.push(
    { id: 9001, userIds: [idOf('guest'), idOf('host')] },
    { id: 9002, userIds: [9999, idOf('host')] },
  );
});
afterEach(async () => {
  // Clients go first, as pusher-js would otherwise try to reconnect to the closed server.
  for (const client of clients) client.disconnect();
  await sandbox.close();
});

function authorize(role: DemoRole, socketId: string, channel: string) {
  return ask<{ authorizeRealtimeChannel: { auth: string; channel_data: string } }>(
    sandbox.marketplace,
    AUTHORIZE,
    {
      token: sandbox.marketplace.signIn(role),
      variables: { socketId, channel },
    },
  );
}

/** With `signedFor`, the client presents the signature of that channel for every other. */
function connect(role: DemoRole, signedFor?: string): Pusher {
  // `wsHost` and `wsPort` lead to the sandbox. The `cluster` option is required by pusher-js, but
  // the host given here takes precedence over it.
  const client = new Pusher(REALTIME_KEY, {
    cluster: 'sandbox',
    wsHost: '127.0.0.1',
    wsPort: Number(new URL(sandbox.url).port),
    wsPath: paths.realtime,
    forceTLS: false,
    enabledTransports: ['ws'],
    channelAuthorization: {
      customHandler: async ({ socketId, channelName }, done) => {
        const { data } = await authorize(role, socketId, signedFor ?? channelName);
        // A refused mutation yields no data, and the client is handed null instead of a signature.
        done(null, data?.authorizeRealtimeChannel ?? null);
      },
    },
  });
  clients.push(client);
  return client;
}

/**
 * Hears only what comes after the call, so it has to be called before the step that causes the
 * event.
 */
function next(source: { bind(event: string, callback: (data: unknown) => void): unknown }, event: string) {
  return new Promise((resolve) => source.bind(event, resolve));
}

async function subscribe(client: Pusher, name: string): Promise<Channel> {
  const channel = client.subscribe(name);
  await next(channel, 'pusher:subscription_succeeded');
  return channel;
}

/** Messages keep their order, so after the pong everything sent earlier has arrived. */
async function settle(client: Pusher): Promise<void> {
  // Bound before the ping goes out, so that the pong cannot be missed.
  const pong = next(client, 'pusher:pong');
  client.send_event('pusher:ping', {});
  await pong;
}

test('a server event reaches its channel until the client leaves it', async () => {
  const client = connect('guest');
  const name = `private-chat.${idOf('guest')}`;
  await subscribe(client, name);
  const heard = jest.fn();
  // Bound to the client and not to the channel: it still hears the first event, which arrives
  // after `unsubscribe` has removed the channel locally, and would also hear the second if the
  // server kept sending.
  client.bind('message.created', heard);

  sandbox.marketplace.channels.publish(name, 'message.created', { id: 1 });
  client.unsubscribe(name);
  await settle(client);
  sandbox.marketplace.channels.publish(name, 'message.created', { id: 2 });
  await settle(client);
  expect(heard.mock.calls.map(([data]) => data)).toEqual([{ id: 1 }]);
});

test('a client event goes to the other party only', async () => {
  const guest = connect('guest');
  // Both have to be subscribed before the event is triggered, as the server relays only between
  // subscribers.
  const [mine, theirs] = await Promise.all([subscribe(guest, ROOM), subscribe(connect('host'), ROOM)]);
  const echo = jest.fn();
  mine.bind('client-typing', echo);
  const heard = next(theirs, 'client-typing');
  mine.trigger('client-typing', { user: 'Maya' });
  expect(await heard).toEqual({ user: 'Maya' });
  // An echo would have been sent before this pong.
  await settle(guest);
  expect(echo).not.toHaveBeenCalled();
});

test("only a user's own channels are signed", async () => {
  for (const channel of [
    `private-chat.${idOf('host')}`,
    `private-reservation.${idOf('host')}`,
    'private-room.9002',
  ]) {
    expect((await authorize('guest', '1.2', channel)).error).toBe('This channel is not yours.');
  }
  // Pusher's signed text joins socket id and channel with a colon, so a socket id that contains
  // one could be read as naming another channel.
  expect((await authorize('guest', '1.2:private-room.9002', ROOM)).error).toBe('That is not a socket id.');
  expect((await authorize('guest', '1.2', ROOM)).data?.authorizeRealtimeChannel).toEqual({
    auth: expect.stringMatching(/^sandbox:[0-9a-f]{64}$/),
    channel_data: `{"user_id":"${idOf('guest')}"}`,
  });
});

test("one channel's signature neither opens another nor lets the client speak there", async () => {
  const name = 'private-room.9002';
  const host = connect('host');
  await subscribe(host, name);
  // Presents the signature for 9001 with whatever channel it subscribes to.
  const intruder = connect('guest', ROOM);
  const heard = jest.fn();
  host.bind('client-typing', heard);
  intruder.bind('secret', heard);

  intruder.subscribe(name);
  // The refusal has to be in before the test goes on, or silence could merely mean that the
  // subscription was still pending.
  await next(intruder.connection, 'error');
  sandbox.marketplace.channels.publish(name, 'secret', {});
  intruder.send_event('client-typing', {}, name);
  // The order counts: the first pong shows that the server has dealt with the intruder's event,
  // the second that anything relayed to the host has reached it.
  await settle(intruder);
  await settle(host);
  expect(heard).not.toHaveBeenCalled();
});

test('going down drops the connection', async () => {
  const client = connect('guest');
  await next(client.connection, 'connected');
  sandbox.setDown(true);
  // The listener is bound in the same turn as `setDown`, before the client can notice the drop.
  expect(await next(client.connection, 'state_change')).toMatchObject({ previous: 'connected' });
});
