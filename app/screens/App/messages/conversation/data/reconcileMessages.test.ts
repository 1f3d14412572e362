/*
 * Checks how a conversation's list takes in the server's messages, whether they come as an echo,
 * as the answer to a send or in a fetched page. The reconcile functions return a list whose order
 * is not settled, so the tests pass it through `inOrder` before they compare ids, newest first.
 * The cases turn on equal texts: an echo has no pending id to go by, so it may take the wrong row
 * until the answer puts that right.
 */
import type { MessageEntity } from '@/screens/App/messages/records/messageEntity';
import { addMissed, addOlderPage, inOrder, startAnew } from './mergePages';
import {
  filterMissedMessages,
  type HeldMessage,
  keyOfMessage,
  reconcileEchoMessage,
  reconcileSentMessage,
} from './reconcileMessages';

const ME = '1';
const OTHER = '2';

/** Sent at 12:00 and so many seconds. */
function write(id: string | number, message: string, senderId = ME, seconds = 0): HeldMessage {
  // The seconds fill a two-digit field, so they must stay between 0 and 59.
  const createdAt = `2027-06-21 12:00:${String(seconds).padStart(2, '0')}`;
  return { id: String(id), message, senderId, createdAt, readAt: null } as MessageEntity;
}

const idsOf = (messages: readonly HeldMessage[]) => messages.map(({ id }) => id);

/**
 * Puts each item first in turn and orders the rest behind it: four events give 24 orders. Items
 * are told apart by `!==`, so two equal strings would both drop out at once.
 */
function allOrders<Item>(items: readonly Item[]): Item[][] {
  if (items.length < 2) return [[...items]];
  return items.flatMap((item) =>
    allOrders(items.filter((each) => each !== item)).map((rest) => [item, ...rest]),
  );
}

/**
 * Same writer, text and second, and no `writtenAfter`: nothing but the pending id tells the two
 * apart.
 */
const sendTwice = () => inOrder([write('b_pending', 'ok'), write('a_pending', 'ok')]);

test.each(allOrders(['echo 11', 'echo 12', 'answer a', 'answer b']))(
  'the same text sent twice stays twice after %s, %s, %s, %s',
  (...events) => {
    // An echo takes the first pending row with its text. If echo 11 comes first it takes
    // `b_pending`, though 11 belongs to a; the answer for a then moves 11 to a's row and gives the
    // other row its id `b_pending` back.
    const serverIds: Record<string, number> = { a: 11, b: 12 };
    let messages = sendTwice();
    for (const event of events) {
      const [kind, name = ''] = event.split(' ');
      const { next } =
        kind === 'echo'
          ? reconcileEchoMessage(messages, write(name, 'ok'), true)
          : reconcileSentMessage(messages, `${name}_pending`, write(serverIds[name] ?? 0, 'ok'));
      messages = inOrder(next);
      expect(messages).toHaveLength(2);
      // A row's key must survive the change of ids, and two rows must not end up with the same
      // one.
      expect(new Set(messages.map(keyOfMessage)).size).toBe(2);
    }
    expect(idsOf(messages)).toEqual(['12', '11']);
  },
);

test.each(allOrders(['echo', 'answer']))(
  'of two equal texts, the one that failed stays not sent: %s, %s',
  (...events) => {
    let messages = sendTwice();
    for (const event of events) {
      const sent = write(11, 'ok');
      const { next } =
        event === 'echo'
          ? reconcileEchoMessage(messages, sent, true)
          : reconcileSentMessage(messages, 'a_pending', sent);
      messages = inOrder(next);
    }
    // No answer comes for b here. Even where the echo had taken its row, b must be pending again,
    // or a text that was not sent would look sent.
    expect(idsOf(messages)).toEqual(['b_pending', '11']);
  },
);

// Each row gives the incoming message, whether it is the user's own, the expected action and the
// ids afterwards. Equal words from the other person count as an echo up to one second apart, so
// second 1 is skipped and second 2 is added.
test.each<[string, HeldMessage, boolean, string, string[]]>([
  ['a known id', write(5, 'Hi!', OTHER), false, 'skipped-id', ['x_pending', '5']],
  [
    'the same words a second later',
    write(6, 'Hello', OTHER, 1),
    false,
    'skipped-content',
    ['x_pending', '5'],
  ],
  [
    'the same words two seconds later',
    write(6, 'Hello', OTHER, 2),
    false,
    'prepended',
    ['x_pending', '6', '5'],
  ],
  [
    "the user's own words from the other person",
    write(6, 'Yes', OTHER),
    false,
    'prepended',
    ['x_pending', '6', '5'],
  ],
  ['other words of the user, from elsewhere', write(6, 'Yes!'), true, 'prepended', ['x_pending', '6', '5']],
  ['what the user has sent', write(6, 'Yes'), true, 'replaced-pending', ['6', '5']],
])('an echo of %s', (_what, incoming, isOwn, action, ids) => {
  // The pending 'Yes' can be replaced by an own message of the same words, but it does not count
  // as already said when the other person writes 'Yes'.
  const held = inOrder([write('x_pending', 'Yes'), write(5, 'Hello', OTHER)]);
  const outcome = reconcileEchoMessage(held, incoming, isOwn);
  expect(outcome.action).toBe(action);
  expect(idsOf(inOrder(outcome.next))).toEqual(ids);
});

test('an answer to a message that is no longer held changes nothing', () => {
  const held = [write(5, 'Yes')];
  expect(reconcileSentMessage(held, 'x_pending', write(6, 'Yes'))).toEqual({ next: held, action: 'no-op' });
});

test('a page that is known but for one message brings that one, in its place', () => {
  const held = inOrder([
    write('x_pending', 'Coming'),
    write(9, 'Here?', OTHER, 9),
    write(5, 'Hello', OTHER, 5),
  ]);
  const page = [write(9, 'Here?', OTHER, 9), write(7, 'Where?', OTHER, 7), write(5, 'Hello', OTHER, 5)];

  // 9 and 5 are known by their ids; 7 has an unknown id and words that nobody has said.
  expect(idsOf(filterMissedMessages(page, held))).toEqual(['7']);
  const next = addMissed(held, page, ME);
  expect(idsOf(next)).toEqual(['x_pending', '9', '7', '5']);
  // `toBe` asks for the same object: a row that was already held is not to be swapped for its
  // equal from the page.
  expect(next[1]).toBe(held[1]);
});

test('an unsent message is never older than those before it, whatever the clock of the phone', () => {
  // The phone's clock says second 3, but message 8 was already there at second 40, so the unsent
  // one takes over that time.
  const [unsent] = inOrder([write('x_pending', 'Hi', ME, 3), write(8, 'Hello', OTHER, 40)]);
  expect(unsent?.createdAt).toBe('2027-06-21 12:00:40');
});

test('beginning again keeps what is not sent and what came in meanwhile, and drops the rest', () => {
  // The set passed below holds the ids known before. 3 is in it and not on the page, so it goes; 9
  // is not in it, so it came in meanwhile and stays.
  const held = inOrder([
    write('x_pending', 'ok', ME, 50),
    write(9, 'New', OTHER, 9),
    write(3, 'Old', OTHER, 3),
  ]);
  const page = [write(8, 'ok', ME, 8), write(7, 'Hi', OTHER, 7)];
  // "ok" was known before: it is not the one that is being sent.
  expect(idsOf(startAnew(held, page, new Set(['3', '8']), ME))).toEqual(['x_pending', '9', '8', '7']);
  // Now 8 was not known before, so its 'ok' is taken for the server's copy of `x_pending`, and the
  // two become one.
  expect(idsOf(startAnew(held, page, new Set(['3']), ME))).toEqual(['9', '8', '7']);
});

test('an older page that new messages have moved down adds each of its messages once', () => {
  const held = [write(9, 'c', OTHER, 9), write(8, 'b', OTHER, 8)];
  // 8 is both held and on the page, as happens when a new message pushes it across the page's
  // edge.
  expect(idsOf(addOlderPage(held, [write(8, 'b', OTHER, 8), write(7, 'a', OTHER, 7)]))).toEqual([
    '9',
    '8',
    '7',
  ]);
});
