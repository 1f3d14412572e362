/*
 * Runs a typing line on fake timers and looks at it from both ends: what it sends is read from a
 * spy on `pusher.trigger`, and what it hears is fed in through `pusher.onEvent`. `setUp` opens the
 * line as user 1 of room 7 and keeps the last value that the line reported, so a test can move the
 * clock and then ask `isShown`.
 */
import { pusher } from '@/core/realtime/pusher';
import { openTypingLine } from './openTypingLine';

const CHANNEL = 'private-room.7';

function setUp() {
  const trigger = jest.spyOn(pusher, 'trigger').mockResolvedValue();
  let isShown = false;
  const line = openTypingLine('7', '1', (isTyping) => {
    isShown = isTyping;
  });
  const hear = (user: string | number) =>
    pusher.onEvent({ channelName: CHANNEL, eventName: 'client-typing', data: JSON.stringify({ user }) });
  return { ...line, trigger, hear, isShown: () => isShown };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a second of typing is told twice: at once, and when it may be told again', () => {
  const { sendTyping, trigger, close } = setUp();
  for (let key = 0; key < 10; key++) {
    sendTyping();
    jest.advanceTimersByTime(100);
  }
  // The ten calls span one second, within the two that must pass between sends. The first goes
  // out; the other nine merely note that there is more, which goes out at 2000 ms.
  expect(trigger.mock.calls).toEqual([[CHANNEL, 'client-typing', { user: '1' }]]);
  jest.advanceTimersByTime(10_000);
  expect(trigger).toHaveBeenCalledTimes(2);

  sendTyping();
  sendTyping();
  close();
  jest.advanceTimersByTime(10_000);
  // Of the two calls before `close`, the first is sent and the second waits for the timer that
  // `close` clears, so no fourth send follows.
  expect(trigger).toHaveBeenCalledTimes(3);
  expect(pusher.getListeners().has(CHANNEL)).toBe(false);
});

test("the other's typing shows until three seconds after its last sign, and not after their message", () => {
  const { hear, isShown, clearTypingIndicator, close } = setUp();
  const showsAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    return isShown();
  };
  // The user's own sign comes back as a number while the line holds the string '1'; the ids are
  // compared as strings.
  hear(1);
  expect(isShown()).toBe(false);
  hear(2);
  expect(showsAfter(2000)).toBe(true);
  hear(2);
  // 4900 ms after the first sign but 2900 after the second, which started the three seconds anew.
  expect(showsAfter(2900)).toBe(true);
  expect(showsAfter(200)).toBe(false);

  hear(2);
  clearTypingIndicator();
  expect(showsAfter(3000)).toBe(false);
  // 3000 ms after the message this sign is still ignored; the next one, at 4000, is past the limit
  // of 3500.
  hear(2);
  expect(showsAfter(1000)).toBe(false);
  hear(2);
  expect(isShown()).toBe(true);
  close();
  expect(isShown()).toBe(false);
});
