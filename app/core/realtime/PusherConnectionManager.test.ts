/*
 * Tests the connection keeper against a fake client whose state is held in `phone`, with time
 * faked so that minutes pass at once. `setUp` starts a keeper on a standing connection. `report`
 * and `moveTo` first change what the keeper can read and then call its handler, as it looks at
 * both.
 */
import type { ConnectionState } from '@/platform/realtime/types';
import { PusherConnectionManager } from './PusherConnectionManager';

const MINUTE = 60_000;

/** A started keeper whose first connection is up. */
function setUp() {
  const phone = { state: 'CONNECTED' as ConnectionState, appState: 'active', isSignedIn: true };
  const report = (state: ConnectionState) => {
    phone.state = state;
    keeper.handleConnectionStateChange(state);
  };
  const moveTo = (appState: string) => {
    phone.appState = appState;
    keeper.handleAppStateChange(appState);
  };
  const removeListener = jest.fn();
  // The listeners passed in are dropped, since the tests call the handlers themselves. All three
  // subscriptions share one remover, so its calls can be counted.
  const listen = () => removeListener;
  // Reports from within the call, so the keeper's handler runs again before its own `connect()`
  // has returned.
  const connect = jest.fn(() => report('CONNECTING'));
  const disconnect = jest.fn(() => report('DISCONNECTED'));
  const keeper = new PusherConnectionManager({
    client: { connect, disconnect, getConnectionState: () => phone.state, subscribeConnectionState: listen },
    appState: { getCurrentState: () => phone.appState, addChangeListener: listen },
    netInfo: { addListener: listen },
    shouldConnect: () => phone.isSignedIn,
    disconnectDelayMs: 15 * MINUTE,
  });
  keeper.start();
  return { keeper, phone, report, moveTo, connect, disconnect, removeListener };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a drop is answered at once, and failed attempts ever later, counted from their start', () => {
  const { report, connect } = setUp();
  report('DISCONNECTED');
  expect(connect).toHaveBeenCalledTimes(1);

  const failOnce = () => {
    const startedAt = Date.now();
    jest.advanceTimersByTime(3000);
    // The second report finds the state already DISCONNECTED and must not count as another
    // failure.
    report('DISCONNECTED');
    report('DISCONNECTED');
    jest.advanceTimersToNextTimer();
    return (Date.now() - startedAt) / 1000;
  };
  // The first failure makes the interval 10 s * 2 = 20 s; 3 s have passed since the attempt began,
  // so the timer waits 17. Then come 40 and 80, and 160 is capped at 120.
  expect(Array.from({ length: 5 }, failOnce)).toEqual([20, 40, 80, 120, 120]);
  expect(connect).toHaveBeenCalledTimes(6);

  report('CONNECTED');
  // The success has set the failures back to 0, and a drop from CONNECTED adds none: 10 s - 3 s
  // leaves 7 to wait.
  expect(failOnce()).toBe(10);
});

test.each(['CONNECTING', 'DISCONNECTED'] as const)(
  '%s at the end of an outage, it connects at once',
  (state) => {
    const { keeper, report, connect } = setUp();
    report('DISCONNECTED');
    // After CONNECTING this is a failed attempt, so a retry is pending when `connectAnew` comes
    // and has to be replaced by it.
    if (state === 'DISCONNECTED') report(state);
    connect.mockClear();

    keeper.connectAnew();
    expect(connect).toHaveBeenCalledTimes(1);
    report('CONNECTED');
    keeper.connectAnew();
    jest.runAllTimers();
    expect(connect).toHaveBeenCalledTimes(1);
  },
);

test('the connection outlasts 14 minutes in the background but not 15, and returns with the app', () => {
  const { moveTo, connect, disconnect } = setUp();
  moveTo('background');
  jest.advanceTimersByTime(14 * MINUTE);
  moveTo('active');
  moveTo('background');
  // That makes 28 minutes in the background, but the return in between cleared the first timer and
  // the second started from zero.
  jest.advanceTimersByTime(14 * MINUTE);
  expect(disconnect).not.toHaveBeenCalled();

  jest.advanceTimersByTime(60 * MINUTE);
  expect(disconnect).toHaveBeenCalledTimes(1);
  expect(connect).not.toHaveBeenCalled();

  moveTo('active');
  expect(connect).toHaveBeenCalledTimes(1);
});

test('a wanted disconnection that is reported only after the return does not leave the app offline', () => {
  const { report, moveTo, connect, disconnect } = setUp();
  // The client stays CONNECTED for now, so the return finds a live connection and does not
  // connect; the late report has to bring that about.
  disconnect.mockImplementation(() => {});
  moveTo('background');
  jest.advanceTimersByTime(15 * MINUTE);
  expect(disconnect).toHaveBeenCalledTimes(1);

  moveTo('active');
  report('DISCONNECTED');

  expect(connect).toHaveBeenCalledTimes(1);
});

test.each([
  ['active', true, 1],
  ['background', true, 0],
  ['active', false, 0],
])(
  'offline nothing is tried; back online (%s, signed in: %s) brings %i connects',
  (appState, isSignedIn, n) => {
    const { keeper, phone, report, connect } = setUp();
    keeper.handleNetworkChange(false);
    report('DISCONNECTED');
    jest.advanceTimersByTime(10 * MINUTE);
    expect(connect).not.toHaveBeenCalled();

    Object.assign(phone, { appState, isSignedIn });
    keeper.handleNetworkChange(true);
    expect(connect).toHaveBeenCalledTimes(n);
  },
);

test.each<[string, (phone: ReturnType<typeof setUp>) => void]>([
  ['the end of an outage', ({ keeper }) => keeper.connectAnew()],
  [
    'an hour away',
    ({ moveTo }) => {
      moveTo('background');
      jest.advanceTimersByTime(60 * MINUTE);
      moveTo('active');
    },
  ],
])('after %s with nobody signed in, the failed connection of a sign-in is tried again', (_, pass) => {
  const setup = setUp();
  setup.phone.isSignedIn = false;
  setup.report('DISCONNECTED');
  pass(setup);
  expect(setup.connect).not.toHaveBeenCalled();

  setup.phone.isSignedIn = true;
  setup.report('CONNECTING');
  // The mark of a wanted disconnection must be gone by now, or this failure would be taken for one
  // and not retried.
  setup.report('DISCONNECTED');
  jest.runOnlyPendingTimers();
  expect(setup.connect).toHaveBeenCalledTimes(1);
});

test('subscribers hear each return of the connection once, whatever another one throws', () => {
  const { keeper, report } = setUp();
  const heard = jest.fn();
  keeper.onReconnect(() => {
    throw new Error('broken screen');
  });
  const leave = keeper.onReconnect(heard);

  // Only the second CONNECTED is a return: the first follows a connected start, and the third
  // repeats the state.
  for (const state of ['CONNECTED', 'RECONNECTING', 'CONNECTED', 'CONNECTED'] as const) report(state);
  leave();
  for (const state of ['RECONNECTING', 'CONNECTED'] as const) report(state);

  expect(heard).toHaveBeenCalledTimes(1);
});

test('stopping removes the listeners of a double start, and the timers', () => {
  const { keeper, report, removeListener } = setUp();
  keeper.start();
  report('DISCONNECTED');
  report('DISCONNECTED');
  // One retry timer: the first drop was answered at once, and the second report is the failure of
  // that attempt.
  expect(jest.getTimerCount()).toBe(1);

  keeper.stop();

  expect(removeListener).toHaveBeenCalledTimes(3);
  expect(jest.getTimerCount()).toBe(0);
});
