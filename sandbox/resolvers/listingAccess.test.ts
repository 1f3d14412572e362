/*
 * Tests who gets to see a pool's door code and when, and which saves of access instructions are
 * refused. `setUp` leaves a single booking at listing 1, and each row of the first table changes
 * that stay or the people around it. The host then saves a new code through the API, and the demo
 * guest's view of the reservation must show either that code or null.
 */
import { addInvite } from '../booking-invites/bookingInvites';
import { type Booking, BookingStatus } from '../data/Booking';
import { demoUser, listingById } from '../data/lookups';
import { DAY, HOUR, shifted } from '../data/time';
import type { World } from '../data/World';
import { ask } from '../engine/ask';
import { createMarketplace } from '../marketplace';

const now = new Date('2027-06-21T19:00:00Z');
const SAVE = `mutation ($data: SpecialAccessInput!) { answer: saveListingAccessInstruction(data: $data) { status message } }`;

/** The demo guest has one booking at the demo host's pool: a stay in three days. */
function setUp() {
  const marketplace = createMarketplace({ now });
  const { world } = marketplace;
  const guestId = demoUser(world, 'guest').id;
  const isThere = ({ listingId }: Booking) => listingId === 1;
  const stay = world.bookings.find((each) => isThere(each) && each.guestId === guestId);
  if (!stay) throw new Error('The demo guest has never booked the pool.');
  world.bookings = world.bookings.filter((each) => each === stay || !isThere(each));
  // A moved stay is two hours long wherever it goes, and an earlier departure is forgotten. Moved
  // to three hours ago, it ended one hour before `now`, which still counts as just leaving.
  const move = (start: Date) =>
    Object.assign(stay, { start, end: shifted(start, 2 * HOUR), leftAt: undefined });
  Object.assign(move(shifted(now, 3 * DAY)), { status: BookingStatus.Confirmed, cancellation: null });
  // The check for missing directions is skipped unless a test turns it back on, as the last
  // refused row does, so that it can't get in the way of the others.
  const save = async (data: object) =>
    (
      await ask<{ answer: { status: string; message: string | null } }>(marketplace, SAVE, {
        token: marketplace.signIn('host'),
        variables: { data: { pool_id: 1, skip_instructions_validation: true, ...data } },
      })
    ).data?.answer;
  return { marketplace, world, guestId, stay, move, save };
}

const block = (world: World) => demoUser(world, 'host').blockedUserIds.push(demoUser(world, 'guest').id);

// biome-ignore format: a table reads best one row a line
test.each<[name: string, isTold: boolean, timing: string, change: (given: ReturnType<typeof setUp>) => unknown]>([
  ['who has paid', true, 'Immediately', () => {}],
  ['who only asks', false, 'Immediately', ({ stay }) => Object.assign(stay, { status: BookingStatus.Pending })],
  ['who has called it off', false, 'Immediately', ({ stay }) => Object.assign(stay, { status: BookingStatus.Cancelled })],
  ['who comes in three days', false, 'FortyEightHoursBefore', () => {}],
  ['who comes in two days', true, 'FortyEightHoursBefore', ({ move }) => move(shifted(now, 2 * DAY))],
  ['who comes in two days, a day before', false, 'TwentyFourHoursBefore', ({ move }) => move(shifted(now, 2 * DAY))],
  ['who is just leaving', true, 'Immediately', ({ move }) => move(shifted(now, -3 * HOUR))],
  ['who has been there', false, 'Immediately', ({ move }) => move(shifted(now, -3 * DAY))],
  ['who is blocked, but still comes', true, 'Immediately', ({ world }) => block(world)],
  ['who is blocked and is just leaving', false, 'Immediately', ({ world, move }) => [block(world), move(shifted(now, -3 * HOUR))]],
  ['a friend who came along', true, 'Immediately', ({ world, stay, guestId }) => {
    // The stay passes to another guest, which leaves the joined invite as the demo guest's one
    // claim to the code.
    stay.guestId = demoUser(world, 'premium').id;
    addInvite(world, { bookingId: stay.id, firstName: 'Maya', lastName: 'B', joined: { userId: guestId, at: now } });
  }],
])('%s: knows the new door code: %s', async (_name, isTold, share_access_timing, change) => {
  const given = setUp();
  const { marketplace, stay, save } = given;
  // The change comes before the save, so both the save and the read meet it. A stay in two days
  // begins exactly 48 hours from `now`: it is just in time for the 48-hour timing and a day too
  // early for the 24-hour one.
  change(given);
  const special_access_instruction = 'The door opens with 7351.';
  expect(await save({ special_access_instruction, share_access_timing })).toMatchObject({ status: 'POOL_DATA_SAVED' });
  const { data } = await ask(
    marketplace,
    `{ booking: reservationDetails(id: ${stay.id}) { poolPrivate { special_access_instruction } } }`,
    { token: marketplace.signIn('guest') },
  );
  expect(data).toEqual({
    booking: { poolPrivate: { special_access_instruction: isTold ? special_access_instruction : null } },
  });
});

test.each([
  ['too long a text', { special_access_instruction: 'x'.repeat(2001) }],
  ['what is no photo', { access_photos: ['data:image/png;base64,AAAA'] }],
  ['an address elsewhere', { access_photos: ['https://elsewhere.test/gate.png'] }],
  ['too many photos', { access_photos: Array(21).fill('data:image/png;base64,AAAA') }],
  ['no way in for who comes alone', { special_access_instruction: ' ', skip_instructions_validation: false }],
])('%s is refused, and nothing else of that save is kept', async (_name, data) => {
  const { world, save } = setUp();
  const before = JSON.stringify(listingById(world, 1));
  // Two harmless changes go along with the refused one. Had the save written them before checking
  // the rest, the comparison of the whole listing below would show it.
  const sent = { is_security_cameras: true, host_interaction_setting: 'WillNotGreet', ...data };
  expect(await save(sent)).toEqual({ status: 'POOL_DATA_NOT_SAVED', message: expect.any(String) });
  expect(JSON.stringify(listingById(world, 1))).toBe(before);
});
