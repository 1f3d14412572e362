/*
 * Checks how a host's answers to requests are scored and how views are counted. setUp empties the
 * demo world of its bookings, and each test fills it with copies of one of them or with visits,
 * then reads the figures as the host. The clock stays at NOW until a test moves it on.
 */
import { type Booking, BookingStatus } from '../data/Booking';
import { DAY, HOUR, shifted } from '../data/time';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const NOW = new Date('2031-07-02T17:00:00Z');

function setUp() {
  let now = NOW;
  const marketplace = createMarketplace({ now: () => now });
  const { world } = marketplace;
  const template = world.bookings.find(({ listingId }) => listingId === 1);
  if (!template) throw new Error('The demo pool has had nobody.');
  // Emptied only after the template is taken. It also keeps past bookings from adding to the
  // views.
  world.bookings.length = 0;
  const send = async (as: 'guest' | 'host', field: string) => {
    const { data } = await ask<{ answer: object }>(marketplace, `{ answer: ${field} }`, {
      token: marketplace.signIn(as),
    });
    return data?.answer;
  };
  return {
    send,
    pass(milliseconds: number) {
      now = shifted(now, milliseconds);
    },
    /** Requests of a week ago, some of which their host has called off later. */
    request(count: number, hoursToAnswer: number | null, terms: Partial<Booking> = {}) {
      const createdAt = shifted(NOW, -7 * DAY);
      const confirmedAt = hoursToAnswer === null ? null : shifted(createdAt, hoursToAnswer * HOUR);
      // The terms come last, so they can replace the times set here, as those of a waiting request
      // do.
      for (let id = 0; id < count; id++)
        world.bookings.push({ ...template, isInstant: false, createdAt, confirmedAt, ...terms });
    },
  };
}

type Shop = ReturnType<typeof setUp>;
const calledOff = { status: BookingStatus.CancelledAdminHost };
const declined = { status: BookingStatus.Declined };
const waiting = { status: BookingStatus.Pending, createdAt: NOW };

test.each<[string, (shop: Shop) => void, string[]]>([
  [
    'answers within the hour, and keeps to it',
    ({ request }) => {
      // The five waiting requests have only just come in and must not lower the success rate: 8 of
      // 10 answered ones are 80%.
      request(8, 1);
      request(2, null, declined);
      request(5, null, waiting);
    },
    ['1 GREAT', '0 GREAT', '80 GREAT'],
  ],
  [
    'takes half a day, and declines or calls off many',
    ({ request }) => {
      // The median of 12, 12, 12, 12 and 1 hours is 12. One of five confirmed stays was called
      // off, 20%, but it still counts as accepted: 5 of 11 are 45%.
      request(4, 12);
      request(1, 1, calledOff);
      request(6, null, declined);
    },
    ['12 POOR', '20 POOR', '45 POOR'],
  ],
  ['has had no requests', () => {}, ['null null', 'null null', 'null null']],
])('a host who %s is rated so', async (_who, act, expected) => {
  const shop = setUp();
  act(shop);
  const scores = (await shop.send(
    'host',
    `performanceScores(data: { pool_id: 1 }) { median_response_time_hours median_response_time_rating
      cancellation_rate_percentage cancellation_rate_rating success_rate_percentage success_rate_rating }`,
  )) as object;
  const values = Object.values(scores);
  // The values come in the order in which the query names them, so each figure is followed by its
  // rating.
  expect([0, 2, 4].map((place) => `${values[place]} ${values[place + 1]}`)).toEqual(expected);
});

test('each guest counts once a day among the views, and the host never', async () => {
  const { send, pass } = setUp();
  const visit = (as: 'guest' | 'host') => send(as, 'poolPublic(id: 1) { id }');
  for (const as of ['host', 'guest', 'guest'] as const) await visit(as);
  // An hour more than a day, so that the first visit no longer hides the next.
  pass(DAY + HOUR);
  await visit('guest');
  expect(await send('host', 'performanceOverview(data: { pool_id: 1, period: WEEK }) { views }')).toEqual({
    views: 2,
  });
});
