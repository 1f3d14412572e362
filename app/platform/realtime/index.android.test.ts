/*
 * Runs the Android realtime facility with the vendor's library and a socket against a sandbox
 * started in this process. One test takes a single client through subscription, an authorization
 * that times out, an outage and a recovery. Its steps build on each other: the states, the calls
 * and the joined channels pile up in shared mocks and lists, so their order matters.
 */
import { waitFor } from '@testing-library/react-native';
import { type Sandbox, startSandbox } from '../../../sandbox/startSandbox';
import { realtime } from './index.android';
import type { ConnectionState, RealtimeOptions } from './types';

jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
// The app's test environment would pick the package's browser stub.
jest.mock('ws', () => jest.requireActual('../../../node_modules/ws/index.js'));

const ROOM = 'private-room.1';
/**
 * The authorizer never settles for this channel, so only the timeout can end its subscription.
 */
const SLOW = 'private-room.2';

let sandbox: Sandbox;

// The client leaves first, so that the closing sandbox is not one more outage to it.
afterAll(async () => {
  await realtime.disconnect();
  await sandbox.close();
});

test("the phone's library subscribes, hears, gives up during an outage and takes its channels up again", async () => {
  // Node's socket class takes the place of the phone's global one, and must be there before the
  // library opens a connection.
  Object.assign(globalThis, { WebSocket: require('ws').WebSocket });
  sandbox = await startSandbox({ port: 0 });
  const { channels } = sandbox.marketplace;
  const states: ConnectionState[] = [];
  const options = {
    apiKey: 'sandbox',
    cluster: 'sandbox',
    server: `${new URL(sandbox.url).origin}/realtime`,
    activityTimeout: 45_000,
    pongTimeout: 20_000,
    maxReconnectionAttempts: 2,
    maxReconnectGapInSeconds: 1,
    authorizerTimeoutInSeconds: 0.1,
    // Signs with the sandbox's own `channels`, so the server accepts ROOM. SLOW is left hanging
    // until the 0.1 seconds of `authorizerTimeoutInSeconds` are over.
    onAuthorizer: async (name, socketId) =>
      name === SLOW
        ? new Promise(() => {})
        : { auth: channels.sign(socketId, name, '{}'), channel_data: '{}' },
    onConnectionStateChange: (state) => states.push(state),
    onEvent: jest.fn(),
    onError: jest.fn(),
    onSubscriptionError: jest.fn(),
    onSubscriptionSucceeded: jest.fn(),
  } satisfies RealtimeOptions;
  const typing = { channelName: ROOM, eventName: 'client-typing', data: '{}' };

  // Both channels are asked for before there is a connection, and must be taken up once it stands.
  await realtime.init(options);
  await realtime.subscribe({ channelName: ROOM });
  await realtime.subscribe({ channelName: SLOW });
  await realtime.connect();
  await waitFor(() => expect(options.onSubscriptionSucceeded).toHaveBeenCalledWith(ROOM));
  await waitFor(() => expect(options.onSubscriptionError).toHaveBeenCalled());
  expect(options.onSubscriptionError).toHaveBeenCalledWith(
    SLOW,
    `authorizer_timeout: ${SLOW}`,
    expect.anything(),
  );
  // Without this, the recovery would ask for SLOW again and run into the same timeout.
  await realtime.unsubscribe({ channelName: SLOW });
  await realtime.trigger(typing);

  sandbox.setDown(true);
  await waitFor(() => expect(realtime.connectionState).toBe('DISCONNECTED'));
  // The tries during the outage count as one "RECONNECTING", with no further "CONNECTING" between
  // them.
  expect(states).toEqual(['CONNECTING', 'CONNECTED', 'RECONNECTING', 'DISCONNECTED']);
  await expect(realtime.trigger(typing)).rejects.toThrow();

  sandbox.setDown(false);
  await realtime.connect();
  // The second success is ROOM again, though the test has not asked for it a second time.
  // Publishing waits for it, since an event sent earlier would find no subscriber.
  await waitFor(() => expect(options.onSubscriptionSucceeded).toHaveBeenCalledTimes(2));
  channels.publish(ROOM, 'message.created', { id: 1 });
  await waitFor(() => expect(options.onEvent).toHaveBeenCalled());
  // The exact list also proves that the client's own typing event has not come back to it, and
  // that the payload arrives as JSON text.
  expect(options.onEvent.mock.calls).toEqual([
    [{ channelName: ROOM, eventName: 'message.created', data: '{"id":1}' }],
  ]);
});
