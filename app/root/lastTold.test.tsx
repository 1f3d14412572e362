/*
 * Holds two kinds of promise against what the sandbox then does. For refunds, each row leads a
 * booking up to the last promise the guest reads, gets the money back and compares words and
 * amount in one assertion. For passes, the host changes something and undoes it while the member's
 * page is read in between and afterwards; the ledger and the messages then show whether a second
 * month was sold. Time passes by setting the clock, so the order of requests and jumps is part of
 * each case.
 */
import { ASKED_FROM, GUEST, POOL, type Pool } from '@testing/dealAtPool';
import { openPool } from '@testing/openPool';
import { follow, press, pressInSheet, readAtRest } from '@testing/wholeApp';
import { act, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useUserStore } from '@/core/stores/userStore';
import { ledgerOf } from '../../sandbox/booking/ledger';
import type { Booking } from '../../sandbox/data/Booking';
import { DAY, HOUR } from '../../sandbox/data/time';
import { messagesOf } from '../../sandbox/messages/Message';

/**
 * The g flag makes match return every hit, so at(-1) in readPromise is the last one on the screen;
 * without the flag it would be the first. With no hit, match gives null and the promise is
 * undefined.
 */
const PROMISES = /Get a full refund|non-refundable|only engage 24 hours after/g;
/** The latest promise on the screen of what comes back. */
const readPromise = async () => (await readAtRest()).join(' ').match(PROMISES)?.at(-1);

const openPage = ({ id }: Booking) =>
  act(async () => RootNavigation.navigate('ReservationDetails', { bookingId: id }));

/** Within a day from now, which is when a visit there can no longer be cancelled for free. */
const TOMORROW = {
  start_datetime: '2031-07-03T10:00:00.000-07:00',
  end_datetime: '2031-07-03T12:00:00.000-07:00',
};

interface Life {
  booking: Booking;
  promise: string | undefined;
}
type Live = (pool: Pool) => Promise<Life>;

/**
 * Builds a row's steps around an optional wish, which is passed on to book. The host asks for the
 * move, and the guest's navigator is opened straight at its review step. The promise is read
 * before the press on Accept changes, since that is what the guest agrees to.
 */
const letHostMove =
  (wish = {}): Live =>
  async ({ book, byGuest, byHost }) => {
    const booking = await book('2031-07-05', wish);
    await byHost('edit', { booking_id: booking.id, ...TOMORROW });
    const screen = 'EditBookingReviewChangesScreen';
    await act(async () => RootNavigation.navigate('EditBookingScreen', { bookingId: booking.id, screen }));
    const promise = await readPromise();
    await press('Accept changes');
    await readAtRest();
    await byGuest('cancel', { booking_id: booking.id, cancel_reason: 'Rain' });
    return { booking, promise };
  };

type Row = [who: string, live: Live, promise: string, back: 'all' | 'the fee'];

test.each<Row>([
  [
    'moves it to tomorrow, and cancels',
    async ({ book, byGuest }) => {
      const booking = await book('2031-07-05');
      // With this experiment on, the sheet offers whole ranges, so a single press sets both start
      // and end.
      await act(async () => useUserStore.getState().setUserExperiments({ booking_timeslots: true }));
      await act(async () => RootNavigation.navigate('EditBookingScreen', { bookingId: booking.id }));
      await press('Change, Date and time');
      await pressInSheet('3');
      await pressInSheet('10:00 AM — 12:00 PM');
      await pressInSheet('Save date and time');
      const promise = await readPromise();
      await press('Make changes');
      await readAtRest();
      await byGuest('cancel', { booking_id: booking.id, cancel_reason: 'Rain' });
      return { booking, promise };
    },
    'non-refundable',
    'the fee',
  ],
  ['lets the host move it to tomorrow, and cancels', letHostMove(), 'non-refundable', 'the fee'],
  [
    'agrees to tomorrow in place of what they asked for, and cancels',
    letHostMove({ adult_guests: ASKED_FROM }),
    'non-refundable',
    'the fee',
  ],
  [
    'is blocked the day before, and cancels',
    async ({ book, byGuest, byHost }) => {
      const booking = await book('2031-07-03');
      // The visit is tomorrow, when cancelling would otherwise bring back just the fee; after the
      // host's block the guest gets the full total.
      await byHost('blockUser', { block_user_id: booking.guestId });
      await openPage(booking);
      const promise = await readPromise();
      await byGuest('cancel', { booking_id: booking.id, cancel_reason: 'Rain' });
      return { booking, promise };
    },
    'Get a full refund',
    'all',
  ],
  [
    'asks for a refund in the last hour, and waits',
    async ({ book, byGuest, byHost }) => {
      const booking = await book('2031-07-03');
      // This is 47 hours after the visit ended. The host's refund follows 23 hours later, so 70
      // hours after the end but still within 24 hours of the guest's request.
      jest.setSystemTime(booking.end.getTime() + 2 * DAY - HOUR);
      await openPage(booking);
      await press('Request a refund');
      const promise = await readPromise();
      await byGuest('askForRefund', { booking_id: booking.id, message: 'It was cold.', reason: 'Other' });
      jest.setSystemTime(Date.now() + 23 * HOUR);
      await byHost('refund', { booking_id: booking.id, reason: 'Other' });
      return { booking, promise };
    },
    'only engage 24 hours after',
    'all',
  ],
])('what a guest was last told of a refund is what they get: who %s', async (_who, live, promised, back) => {
  const pool = await openPool();
  const { booking, promise } = await live(pool);
  const { total, serviceFee } = booking.price;
  // Even a "non-refundable" booking pays something back here: the service fee, not the total.
  expect([promise, pool.paidBack()]).toEqual([promised, back === 'all' ? total : serviceFee]);
});

/** What the member reads in "Manage Pass" of the next month. */
async function readNextMonth() {
  await follow('profile/manage-passes');
  await press('Manage Pass');
  await readAtRest();
  const [line] = screen.getAllByText(/^(Renews|Ends) on|no longer sells/, { includeHiddenElements: true });
  const words = String(line?.props.children);
  // Leaves the page again, so that a second call starts from the same place.
  await act(async () => RootNavigation.goBack());
  return words;
}

/**
 * The operation and its input as a tuple, so a table row can hold a request and byHost(...save)
 * can send it later.
 */
type Save = Parameters<Pool['byHost']>;
const sell = (percentageSavings: number, enabled = true): Save => [
  'bundles',
  { listingId: POOL, type: 'FIXED_HOURS', tiers: [{ hours: 8, enabled, percentageSavings }] },
];
const close = (pauseStart: string, pauseEnd: string): Save => [
  'availability',
  { listingId: POOL, status: 'ACTIVE', pauseStart, pauseEnd },
];
const OPEN: Save = ['availability', { listingId: POOL, status: 'ACTIVE', cancelPause: true }];
const ENDS = /^Ends on/;

// wait is the time between the change and its undoing, and written is the message the member has
// by the end; a row without it expects a renewal. An off season planned for half an hour (HOUR /
// 2) leaves no message, while after a full day the message stands and reopening does not bring the
// renewal back.
test.each<[host: string, save: Save, said: RegExp, wait: number, undo: Save, written?: RegExp]>([
  ['plans an off season', close('2031-07-20', '2031-10-15'), ENDS, DAY, OPEN, /no longer renews/],
  ['goes off season', close('2031-07-02', '2031-10-15'), ENDS, DAY, OPEN, /no longer renews/],
  ['takes it off sale', sell(20, false), /no longer sells/, DAY, sell(20), /no longer renews/],
  ['changes its price', sell(40), ENDS, DAY, sell(20), /renews only if Maya accepts/],
  ['plans an off season by mistake', close('2031-07-20', '2031-10-15'), ENDS, HOUR / 2, OPEN],
  ['closes for a week', close('2031-07-28', '2031-08-04'), /^Renews on/, DAY, sell(20)],
])('what a pass says of its next month is what happens: its host %s, and undoes it', async (...row) => {
  const [, save, said, wait, undo, written] = row;
  const { world, byHost, buyPass } = await openPool();
  await byHost(...sell(20));
  const { held } = await buyPass('FIXED_HOURS');
  const end = held.end.getTime();

  await byHost(...save);
  expect(await readNextMonth()).toMatch(said);
  jest.setSystemTime(Date.now() + wait);
  expect(await readNextMonth()).toMatch(said);
  await byHost(...undo);
  jest.setSystemTime(Date.now() + DAY);
  expect(await readNextMonth()).toMatch(written ? ENDS : /^Renews on/);

  // One day past the first month the 20 percent offer is on sale again in every row, so a pass
  // that was not renewed ended because of what its member had been told.
  jest.setSystemTime(end + DAY);
  await byHost(...sell(20));
  const months = ledgerOf(world).filter(({ userId, purpose }) => userId === GUEST && purpose === 'pass');
  const news = messagesOf(world).filter(
    ({ receiverId, text }) => receiverId === GUEST && /renews/.test(text),
  );
  const expected = written ? [1, [expect.stringMatching(written)]] : [2, []];
  // One ledger entry is the first month alone, and goes with exactly one message; two entries are
  // a renewal, with nothing written about it.
  expect([months.length, news.map(({ text }) => text)]).toEqual(expected);
});
