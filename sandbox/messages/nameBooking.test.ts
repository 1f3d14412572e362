/*
 * Checks how messages between a guest and a host name a booking: by its day alone, or also by hour
 * and space once the two have more on that day. Each test gets its own marketplace from
 * `openChat`, acts for either side and compares the texts from `told`. A text is written when its
 * step happens, so the order of the awaited steps decides the wording.
 */
import { clearPool, dealAtPool, GUEST, POOL } from '../../testing/dealAtPool';
import { BookingStatus } from '../data/Booking';
import { listingById } from '../data/lookups';
import { createMarketplace } from '../marketplace';
import { messagesOf } from './Message';

const HOT_TUB = 3;

function openChat() {
  const marketplace = createMarketplace({ now: new Date('2031-07-07T10:00-07:00') });
  const { world } = marketplace;
  clearPool(world);
  // Earlier bookings of the guest could share a day with a new one and bring an hour into its
  // name.
  world.bookings = world.bookings.filter(({ guestId }) => guestId !== GUEST);
  const before = messagesOf(world).length;
  return {
    ...dealAtPool(marketplace),
    told: () =>
      messagesOf(world)
        .slice(before)
        .map(({ text }) => text),
  };
}

// The first visit is alone on its day and gets no hour; the second does. A canceled visit still
// counts, so the first is named with 10 AM even after the second is gone. The third is at another
// listing, which adds the title, once at the end of a move.
test('where two people have more than one visit on a day, each line fits only one', async () => {
  const { book, byGuest, byHost, told, world } = openChat();
  const tub = listingById(world, HOT_TUB);
  tub.instantUpTo = 10;
  const first = await book('2031-07-15');
  const second = await book('2031-07-15', { from: '18:00', to: '20:00' });
  await byHost('cancel', { booking_id: second.id, cancel_reason: 'Rain' });
  await byGuest('cancel', { booking_id: first.id, cancel_reason: 'Rain' });
  const third = await book('2031-07-15', { from: '14:00', to: '16:00', pool_id: HOT_TUB });
  const later = { start_datetime: '2031-07-15T16:00-07:00', end_datetime: '2031-07-15T18:00-07:00' };
  await byGuest('edit', { booking_id: third.id, ...later });
  expect(told()).toEqual([
    'Maya booked a visit on Tuesday, July 15',
    'Maya booked a visit on Tuesday, July 15 at 6 PM',
    expect.stringMatching(/^Daniel canceled the booking for Tuesday, July 15 at 6 PM\. Maya can choose/),
    'Maya canceled the booking for Tuesday, July 15 at 10 AM',
    `Maya booked a visit on Tuesday, July 15 at 2 PM (${tub.title})`,
    `Maya moved the booking from Tuesday, July 15 at 2 PM to Tuesday, July 15 at 4 PM (${tub.title})`,
  ]);
});

// The withdrawn offer is named while its successor stands on the same day, hence the 10 AM. The
// successor finds no other and reads like the first.
test('an offer that takes the place of one on the same day is told from it', async () => {
  const { byHost, told } = openChat();
  for (const from of ['10:00', '14:00'])
    await byHost('offer', {
      guest_user_id: GUEST,
      listing_id: POOL,
      start_datetime_utc: `2031-07-15T${from}-07:00`,
      end_datetime_utc: '2031-07-15T16:00-07:00',
      adult_guests: 2,
      special_offer_price: 90,
    });
  const sent = 'Daniel sent Maya a special offer for Tuesday, July 15. It is open for 72 hours at most.';
  const withdrawn = 'Daniel withdrew the special offer for Tuesday, July 15 at 10 AM';
  expect(told()).toEqual([sent, withdrawn, sent]);
});

test('what nobody has paid for or set a time for gives no other an hour, and gets none', async () => {
  const { book, byGuest, told, world } = openChat();
  const ask = { pool_id: POOL, message: 'Is there shade?', adult_guests: 2 };
  // The marketplace makes up a day for it: the next one.
  await byGuest('inquire', ask);
  // The status changes after this booking's message is written, so it is the next booking that
  // must ignore it. If it counted, the next text would end in "at 10 AM".
  (await book('2031-07-08', { from: '18:00', to: '20:00' })).status = BookingStatus.PaymentFailed;
  await book('2031-07-08');
  await byGuest('inquire', { ...ask, date: '2031-07-08' });
  expect(told().filter((text) => text !== ask.message)).toEqual([
    `Maya asked about ${listingById(world, POOL).title}`,
    'Maya booked a visit on Tuesday, July 8',
    'Maya booked a visit on Tuesday, July 8',
    'Maya asked about Tuesday, July 8',
  ]);
});

test.each([
  [
    'another day',
    '2031-07-17T10:00:00.000-07:00',
    'moved the booking from Tuesday, July 15 to Thursday, July 17',
  ],
  [
    'a day on which there is another visit',
    '2031-07-16T14:00:00.000-07:00',
    'moved the booking from Tuesday, July 15 to Wednesday, July 16 at 2 PM',
  ],
  ['later hours', '2031-07-15T14:00:00.000-07:00', 'changed the booking for Tuesday, July 15'],
])('a visit that is moved to %s', async (_, start_datetime, words) => {
  const { book, byGuest, told } = openChat();
  const { id } = await book('2031-07-15');
  // Gives July 16 a visit of its own, so only the second row gets an hour, and only for the day it
  // moves to.
  await book('2031-07-16');
  // Each row matches one of the two replacements, so the visit stays two hours long: T10 ends at
  // T12, T14 at T16.
  const end_datetime = start_datetime.replace('T10', 'T12').replace('T14', 'T16');
  await byGuest('edit', { booking_id: id, start_datetime, end_datetime });
  expect(told().at(-1)).toBe(`Maya ${words}`);
});
