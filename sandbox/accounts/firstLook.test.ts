/*
 * Checks that a demo account opens with nothing in the way, and that the prompts do come once time
 * has passed. Each `openAt` builds its own marketplace on a clock that moves only through `wait`.
 */
import { isPaid } from '../data/Booking';
import { bookingsOfGuest, demoUser } from '../data/lookups';
import { HOUR, shifted } from '../data/time';
import { type DemoMember, type DemoPerson, demoAccounts } from '../demoAccounts';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const OPENED = new Date('2031-07-02T12:10-07:00');

function openAt(start: Date) {
  let time = start;
  const marketplace = createMarketplace({ now: () => time });
  return {
    ...marketplace,
    // Waits add up, as each starts from the time the last one left.
    wait: (hours: number) => {
      time = shifted(time, hours * HOUR);
    },
    greetingOf: async (person: DemoPerson) =>
      (
        await ask(marketplace, '{ getPopups { name } latestBookingPendingReview { id } }', {
          token: marketplace.signIn(person),
        })
      ).data,
  };
}

const people: DemoPerson[] = ['guest', 'host', ...(Object.keys(demoAccounts.members) as DemoMember[])];

test.each([OPENED, new Date('2031-01-02T00:40-08:00')])(
  'nothing covers the first look of a demo account (%s)',
  async (start) => {
    const { greetingOf } = openAt(start);
    // The person stands on both sides so that a failure shows whose greeting differed.
    for (const person of people)
      expect([person, await greetingOf(person)]).toEqual([
        person,
        { getPopups: [], latestBookingPendingReview: null },
      ]);
  },
);

test('a stay that ends meanwhile asks for its review, and a booking for friends', async () => {
  const { greetingOf, wait, world } = openAt(OPENED);
  const visits = bookingsOfGuest(world, demoUser(world, 'guest').id).filter(isPaid);
  const running = visits.find(({ start, end }) => start < OPENED && end > OPENED);
  const coming = visits.find(({ start }) => start > OPENED);
  if (!running || !coming) throw new Error('The demo guest has no such stays.');

  // The clock now reads 14:40, and the running stay must have ended by then.
  wait(2.5);
  const latestBookingPendingReview = { id: String(running.id) };
  expect(await greetingOf('guest')).toEqual({ getPopups: [], latestBookingPendingReview });
  // Dates the booking 13:10, after the opening but an hour and a half before the clock, which
  // brings up the referral popup.
  coming.createdAt = shifted(OPENED, HOUR);
  expect(await greetingOf('guest')).toMatchObject({ getPopups: [{ name: 'guest_referral' }] });
});
