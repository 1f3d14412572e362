/*
 * Fills one chat with ten bookings and inquiries, then checks the order in which the chat speaks
 * of them. The deals are made one after another on a clock that only pass moves, and are then
 * changed by offers, edits and a booking that gets in the way. The last loop asks both people what
 * the chat names, declines that booking and asks again, so each round brings up the next in rank.
 */
import { ASKED_FROM, clearPool, dealAtPool, GUEST, POOL } from '../../testing/dealAtPool';
import { BookingStatus } from '../data/Booking';
import { bookingById, listingById } from '../data/lookups';
import { MINUTE, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace, type Marketplace } from '../marketplace';

const HOST = 2;

interface Answer {
  head: { booking: { id: string } };
  list: { rows: { participant: { id: string }; bookingForChat: { bookingId: string } }[] };
}

/** What the chat's head and its row in the list name, to the one and then to the other. */
async function readBoth(marketplace: Marketplace): Promise<number[]> {
  // Each side gives two ids, the chat's head and its row in the list, so readBoth returns four.
  const read = async (as: 'guest' | 'host') => {
    const other = as === 'guest' ? HOST : GUEST;
    const query = `{
      head: getBookingForChat(data: { user_id: ${other} }) { booking { id } }
      list: conversationList(input: { page: 1, pageSize: 50, search: "" }) { ... on ConversationListResponse {
        rows: conversationListItems { participant { id } bookingForChat { bookingId } } } }
    }`;
    const { data, error } = await ask<Answer>(marketplace, query, { token: marketplace.signIn(as) });
    if (!data) throw new Error(error);
    const row = data.list.rows.find(({ participant }) => participant.id === `${other}`);
    return [Number(data.head.booking.id), Number(row?.bookingForChat.bookingId)];
  };
  return [...(await read('guest')), ...(await read('host'))];
}

test('a chat speaks of what is open or near before all that was booked since', async () => {
  let now = new Date('2031-07-07T09:00-07:00');
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  clearPool(world);
  // Declined bookings count as over, so those from before can't come ahead of the ones made here.
  for (const booking of world.bookings)
    if (booking.guestId === GUEST) booking.status = BookingStatus.Declined;
  // Without this, a visit that starts within the hour might need more notice than is left.
  listingById(world, POOL).availability.noticeHours = 0;

  const { book, byGuest, byHost } = dealAtPool(marketplace);
  const timesOn = (day: string, to = '12:00') => ({
    start_datetime: `${day}T10:00-07:00`,
    end_datetime: `${day}T${to}-07:00`,
  });
  const inquire = async () => {
    await byGuest('inquire', { pool_id: POOL, message: 'Is there shade?', adult_guests: 2 });
    // The new inquiry is found by the highest id, so nothing else may be booked in between.
    return bookingById(world, Math.max(...world.bookings.map(({ id }) => id)));
  };
  const offer = async (booking_id: number, day: string) => {
    const { start_datetime: start_datetime_utc, end_datetime: end_datetime_utc } = timesOn(day);
    const what = { start_datetime_utc, end_datetime_utc, adult_guests: 2, special_offer_price: 90 };
    await byHost('offer', { booking_id, guest_user_id: GUEST, listing_id: POOL, ...what });
  };
  // The order matters, as most ranks put the latest first. Tomorrow's visit starts at 08:00 to be
  // less than 24 hours away from 09:00 today; at 10:00 it would not count as near.
  const steps = {
    'what was offered last': inquire,
    'what was offered before': inquire,
    'an offer for hours that are booked': inquire,
    'an inquiry': inquire,
    'a visit tomorrow': () => book('2031-07-08', { from: '08:00' }),
    'a visit in an hour': () => book('2031-07-07'),
    'a visit that its host wants to be longer': () => book('2031-07-14'),
    'a request': () => book('2031-07-15', { adult_guests: ASKED_FROM }),
    'a visit next week': () => book('2031-07-16'),
  };
  const names = new Map<number, string>();
  // A minute between deals gives each its own time, so that no two tie.
  const pass = () => {
    now = shifted(now, MINUTE);
  };
  for (const [name, deal] of Object.entries(steps)) {
    names.set((await deal()).id, name);
    pass();
  }
  const idOf = (sought: keyof typeof steps) => [...names].find(([, name]) => name === sought)?.[0] ?? 0;
  await offer(idOf('what was offered before'), '2031-07-18');
  pass();
  await offer(idOf('what was offered last'), '2031-07-19');
  await offer(idOf('an offer for hours that are booked'), '2031-07-21');
  // This visit overlaps the offer's hours from 10:00 to 12:00, so the offer loses its first rank
  // until the loop has declined the visit.
  names.set((await book('2031-07-21', { from: '09:00' })).id, 'the visit in its way');
  // Neither has been paid: the one still waits for its guest, and nobody has heard of the other.
  const longer = { booking_id: idOf('a visit that its host wants to be longer') };
  await byHost('edit', { ...longer, ...timesOn('2031-07-14', '13:00') });
  await byGuest('acceptChange', { ...longer, apple_google_pay: true });
  const later = { booking_id: idOf('a visit next week'), ...timesOn('2031-07-16', '13:00') };
  await byGuest('edit', { ...later, is_apple_google_pay: true });

  const spokenOf: (string | undefined)[][] = [];
  for (const _ of names) {
    const ids = await readBoth(marketplace);
    // Four equal ids shrink to one name. If the two people or the two places differ, the row has
    // more names and the comparison fails.
    spokenOf.push([...new Set(ids)].map((id) => names.get(id)));
    bookingById(world, ids[0] ?? 0).status = BookingStatus.Declined;
  }
  // The visit in an hour was booked after tomorrow's but starts sooner, and near visits go by
  // their start. The host's change was asked for after the request was made, so it comes before
  // it. The unpaid edit of next week's visit lifts it nowhere: it stays among the others ahead, by
  // the time it was booked.
  expect(spokenOf).toEqual([
    ['what was offered last'],
    ['what was offered before'],
    ['a visit in an hour'],
    ['a visit tomorrow'],
    ['a visit that its host wants to be longer'],
    ['a request'],
    ['the visit in its way'],
    ['an offer for hours that are booked'],
    ['a visit next week'],
    ['an inquiry'],
  ]);
});
