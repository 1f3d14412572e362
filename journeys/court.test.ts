/*
 * Books a pickleball court as the demo guest, cancels one booking and checks in to another, and
 * looks for pool words on the way. The world is first cleared of the guest's other bookings and of
 * messages, so that a word found comes from the app's handling of a court. After the request is
 * sent, the two court bookings are edited directly in the world, which brings both to the stage
 * that the later screens need.
 */
import type { Locator, Page } from 'playwright-core';
import { BookingStatus } from '../sandbox/data/Booking';
import { HOUR, shifted } from '../sandbox/data/time';
import { messagesOf } from '../sandbox/messages/Message';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { poolWords } from './support/poolWords';
import { see, tab } from './support/see';

const now = '2031-07-02T12:10-07:00';
const COURT = 2;

/** Presses one after the other, and reads each screen before it is left. */
async function walk(page: Page, ...steps: (string | RegExp | Locator)[]) {
  for (const step of steps) {
    const isName = typeof step === 'string' || step instanceof RegExp;
    const control = isName ? page.getByRole('button', { name: step, exact: true }) : step;
    // A trial click waits until the control could be pressed but does not press it, so the words
    // are read from a screen that is ready.
    await control.click({ trial: true });
    // The step stands on both sides of the comparison so that a failure tells where the words were
    // found.
    expect([`before ${control}`, await poolWords(page)]).toEqual([`before ${control}`, []]);
    await control.click();
  }
}

test('who plays on a court reads nothing of pools', async () => {
  const { page, sandbox, clock } = await openApp({
    as: 'guest',
    now,
    simulator: { pushPermission: 'authorized' },
  });
  const { world } = sandbox.marketplace;
  // What this guest has booked and written before was about pools.
  world.bookings = world.bookings.filter(({ guestId, listingId }) => guestId !== 1 || listingId === COURT);
  // Empties the array itself instead of putting a new one in its place.
  messagesOf(world).length = 0;
  const radio = (name: string | RegExp) => page.getByRole('radio', { name });
  const checkbox = (name: string) => page.getByRole('checkbox', { name });

  await tab(page, 'Explore').click();
  await tab(page, 'Pickleball').click();
  await walk(page, /^Jasmine Terrace Pickleball/, 'Continue', 'Select date & time', 'Friday, July 4, 2031');
  await walk(page, radio('9:00 AM — 12:00 PM'), 'Continue', 'Continue', 'Continue');
  await walk(page, /^Send request/, 'See your request', 'Send message', 'Go back');

  // Expects a court booking from the starting world beside the one just requested.
  const [playing, cancelled] = world.bookings.filter(({ guestId }) => guestId === 1);
  if (!playing || !cancelled) throw new Error('The demo guest has not booked the court twice.');
  // Confirmed by hand, as no host's phone takes part.
  for (const stay of [playing, cancelled]) stay.status = BookingStatus.Confirmed;
  // Half an hour ahead of the sandbox's clock: a little after 12:40 PM, with the end two hours
  // later.
  playing.start = shifted(clock.now(), HOUR / 2);
  playing.end = shifted(playing.start, 2 * HOUR);

  // The page that is still open would show the request for a moment.
  await openLink(page, 'reservations/upcoming/guest');
  await openLink(page, `reservation-details/${cancelled.id}`);
  await walk(page, 'Cancel Reservation', radio("This day didn't work out"), 'Next');
  await walk(
    page,
    radio(/^Continue with refund/),
    'Next',
    radio(/cash refund/),
    'Confirm cancellation',
    'Done',
  );

  await openLink(page, 'reservations/upcoming/guest');
  await tab(page, 'Today').click();
  // The dialog is not open yet when this locator is built. It is looked up when its turn comes.
  await walk(page, 'Check in', page.getByRole('dialog').getByRole('button', { name: 'Check in now' }));
  await walk(page, checkbox('I agree to these host rules'), 'I agree');
  await walk(page, checkbox('I agree to community rules'), 'I agree');
  await walk(page, checkbox('I agree to these rules'), 'I agree');
  await walk(page, 'Confirm', 'No thanks');
  await see(page, "You're checked in");
  // The walk reads a screen before a press, not after it, so the last screen has to be read here.
  expect(await poolWords(page)).toEqual([]);
});
