/*
 * Follows a guest whose inquiry the host has pre-approved, from the message thread to checkout.
 * openAgreed builds the sandbox and the inquiry and hands back the live world, which the tests
 * change in place or read at the end. When the yes has come to nothing, the guest must see what is
 * free now. While it holds, they can pay at once for its own day, but another day goes to the host
 * as a request.
 */
import { inquire } from '@testing/inquire';
import { follow, openAs, press, pressInSheet, readAtRest } from '@testing/wholeApp';
import { act } from '@testing-library/react-native';
import { useUserStore } from '@/core/stores/userStore';
import { useSelectDateTimeStore } from '@/domain/availability/selectDateTimeStore';
import { BookingStatus } from '../../sandbox/data/Booking';
import { type Listing, ListingStatus } from '../../sandbox/data/Listing';
import { listingById } from '../../sandbox/data/lookups';

const DAY = '2031-07-02';
/** The opening hours of that day, on which it has just struck noon. */
const ANY_TIME = {
  start: new Date('2031-07-02T15:00Z'),
  end: new Date('2031-07-03T05:00Z'),
  leftOpen: 'hours' as const,
};

/** Daniel wants two days of notice, and has said yes to any time today. */
async function openAgreed(booking_timeslots: boolean) {
  const { marketplace } = await openAs('guest', ({ world }) => {
    // At noon on July 2, 48 hours of notice reach to noon on July 4, so a time offered today can
    // come only from the host's yes.
    const pool = listingById(world, 1);
    pool.instantUpTo = 0;
    pool.availability.noticeHours = 48;
    // Runs before the inquiry is made, so the new booking is not declined with the others.
    for (const booking of world.bookings) booking.status = BookingStatus.Declined;
  });
  await act(async () => useUserStore.getState().setUserExperiments({ booking_timeslots }));
  const party = { adults: 2, children: 0, infants: 0, pets: 0 };
  const inquiry = await inquire(marketplace, { ...ANY_TIME, party });
  inquiry.status = BookingStatus.PreApproved;
  return { world: marketplace.world, inquiry };
}

const unlist = (pool: Listing) => Object.assign(pool, { status: ListingStatus.Paused });

// The boolean sets booking_timeslots, so unlisting is tried with both ways of choosing. The first
// row moves the clock to 10 PM on July 2, the close of the opening hours; 48 hours on is 10 PM on
// July 4, which leaves July 5 as the first free day.
test.each<[string, isLengthFirst: boolean, (pool: Listing) => unknown, string]>([
  ['its day is over', false, () => jest.setSystemTime(ANY_TIME.end), 'Saturday, July 5, 2031 is selected'],
  ['the host has unlisted the space', false, unlist, 'No day is free at the moment'],
  ['the host has unlisted the space', true, unlist, 'No day is free at the moment'],
])('who is too late for a yes reads what is free now: %s', async (_, isLengthFirst, change, words) => {
  const { world } = await openAgreed(isLengthFirst);
  change(listingById(world, 1));
  await follow('messages/2');
  await press('Finalize booking');
  expect(await readAtRest()).toContain(words);
});

/**
 * Takes the whole list as find passes it: "12:00 PM" is skipped when "12:00 PM is disabled" is on
 * the screen too.
 */
const isOffered = (time: string, _: number, words: string[]) =>
  /^\d+:\d\d [AP]M/.test(time) && !/ is /.test(time) && !words.includes(`${time} is disabled`);

test.each([
  ['a start and an end', false, ['12:30 PM', '3:30 PM'], 'button'],
  ['a length first', true, ['12:30 PM — 3:30 PM'], 'radio'],
] as const)(
  "a host's yes is for all that is left of its day, and for no other: who chooses %s",
  async (_, isLengthFirst, hours, role) => {
    const { world, inquiry } = await openAgreed(isLengthFirst);
    await follow('messages/2');
    await press('Finalize booking');
    expect((await readAtRest()).find(isOffered)).toBe(hours[0]);
    for (const time of hours) await press(time, role);
    await press('Continue');
    await readAtRest();
    await press('Continue');
    expect(await readAtRest()).toContain('Confirm and pay • $198.00');

    await press('Edit, Jul 2, 2031');
    await readAtRest();
    expect(useSelectDateTimeStore.getState().selectedDate).toBe(DAY);
    const other = { selectedDate: '2031-07-05', startTime: 12, endTime: 15 };
    // From 12 to 15 is again three hours, so the price stays at $198.00 and the day alone decides
    // between paying and asking.
    await act(async () => useSelectDateTimeStore.setState(other));
    await pressInSheet('Save date and time');
    expect(await readAtRest()).toContain('Send request • $198.00');
    await press(/^Send request/);
    expect(await readAtRest()).toContain('Request sent');
    // The request is a new booking at the end of the list; the inquiry keeps its yes.
    expect([inquiry, world.bookings.at(-1)].map((booking) => booking?.status)).toEqual([
      BookingStatus.PreApproved,
      BookingStatus.Pending,
    ]);
  },
);
