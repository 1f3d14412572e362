/*
 * Covers a host's daily work: accepting and declining requests, finding what is behind each tab,
 * and setting the day the season opens. The app's navigation differs with two settings, so a
 * Generation describes them and reaches both the phone's storage, through hostPhone, and the
 * sandbox's flags, through keepGeneration. The tests with two phones let a change on one show up
 * on the other. Money is checked in the ledger, where a charge may appear for an accepted request
 * but not for a declined one.
 */
import { offerPopups } from '../sandbox/accounts/popups';
import { ledgerOf } from '../sandbox/booking/ledger';
import { BookingStatus } from '../sandbox/data/Booking';
import { demoUser, listingById } from '../sandbox/data/lookups';
import type { Sandbox } from '../sandbox/startSandbox';
import { clearDiary } from './support/clearDiary';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { fill, press, see, seeNo, tab } from './support/see';

const now = '2031-07-02T10:00-07:00';
const simulator = { pushPermission: 'authorized' } as const;

/** Its host is always asked. */
const ASKING_POOL_ID = 38;

/**
 * Both values have to be given to the phone and to the server alike. The tests use three of the
 * four pairs, and none has the Pro tab without the second onboarding.
 */
type Generation = { onboardingV2: boolean; proTab: boolean };

/** Starts a phone in the host's view. */
const hostPhone = (generation: Generation) =>
  ({ as: 'host', storage: { 'app-store': { appView: 'host', ...generation } } }) as const;

/** So that the phone stays in the generation that it starts in. */
function keepGeneration({ marketplace }: Sandbox, { onboardingV2, proTab }: Generation) {
  marketplace.setFlag('onboarding_v2', onboardingV2);
  marketplace.setFlag('pro_tab_mobile', proTab);
}

test.each<Generation>([
  { onboardingV2: false, proTab: false },
  { onboardingV2: true, proTab: false },
  { onboardingV2: true, proTab: true },
])('a request reaches the host at once, and their yes the guest (%j)', async (generation) => {
  const { page, sandbox, openPhone } = await openApp({ as: 'guest', now, simulator });
  const { world } = sandbox.marketplace;
  // The pool is handed to the demo host, so that the request arrives on the phone opened below.
  listingById(world, ASKING_POOL_ID).hostId = demoUser(world, 'host').id;
  clearDiary(sandbox);
  keepGeneration(sandbox, generation);
  const host = await openPhone(hostPhone(generation));
  // The host's phone is open and empty before the request is made. As it is never reloaded, the
  // request has to reach it by itself.
  await see(host, 'No upcoming reservations!');

  await goToCheckout(page, ASKING_POOL_ID, 'Friday, July 4, 2031');
  await page.getByRole('radio', { name: 'Friend hangout' }).click();
  await press(page, 'Continue');
  await press(page, /^Send request/);
  await see(page, /^Request sent/);
  // The newest booking is the last in the list. This is the world's own object and not a copy, so
  // its status can be read again after the host has answered.
  const booking = world.bookings.at(-1);

  if (generation.onboardingV2) await see(host, 'You have 1 pending booking');
  await press(host, /^Accept/);
  // Waits until the host's screen shows the booking, because the status is read right after it
  // without any waiting.
  await see(host, 'Upcoming');
  expect(booking?.status).toBe(BookingStatus.Confirmed);
  // For arrays toMatchObject compares the length too, so there must be exactly one charge, over
  // the full price of this booking.
  expect(ledgerOf(world).filter(({ kind }) => kind === 'charge')).toMatchObject([
    { bookingId: booking?.id, amount: booking?.price.total },
  ]);
  await openLink(page, `reservation-details/${booking?.id}`);
  await see(page, 'Your booking is confirmed');
});

test('a request is declined with a reason, which the guest reads', async () => {
  const { page, sandbox, openPhone } = await openApp({ as: 'guest', now });
  const { world } = sandbox.marketplace;
  // Called with the guest this time, and not without one as above: a single pending request has to
  // be left for the host to decline.
  clearDiary(sandbox, demoUser(world, 'guest'));
  const host = await openPhone(hostPhone({ onboardingV2: true, proTab: true }));
  await see(host, 'You have 1 pending booking');

  await press(host, 'Decline request');
  await press(host, 'Decline anyways');
  await press(host, 'Continue with declining');
  await host.getByRole('radio', { name: 'Poor weather conditions' }).click();
  // The button belongs to the dialog with the reasons, and the search is kept within it.
  await host.getByRole('dialog').getByRole('button', { name: 'Next' }).click();
  await fill(host, 'Your note', 'A storm is coming. Try next week?');
  await press(host, 'Confirm decline');
  await see(host, /^Keep your score up/);
  await press(host, 'Take me to availability settings.');
  await press(host, 'Save');
  // The empty list comes first, so that the pending request is looked for on a screen that has
  // loaded.
  await see(host, 'No upcoming reservations!');
  await seeNo(host, 'You have 1 pending booking');

  await openLink(page, `messages/${demoUser(world, 'host').id}`);
  await see(page, 'A storm is coming. Try next week?');
  // The whole ledger is searched, so a charge to anyone would make this fail.
  expect(ledgerOf(world).filter(({ kind }) => kind === 'charge')).toEqual([]);
});

/**
 * Maps the label of a tab to a text that shows its content. These three are shared by the two
 * generations without the Pro tab.
 */
const dashboard = {
  Hosting: 'Olive Grove Saltwater Pool',
  Performance: 'Overview',
  Marketing: 'Boost bookings with promos!',
};
const home = { Today: 'Reservations', Chat: 'Yuki Ishida' };
const hub = { 'My Pool': 'Manage your pool' };

test.each<[Generation, Record<string, string>]>([
  [
    { onboardingV2: false, proTab: false },
    {
      Bookings: 'Reservations',
      Inbox: 'Messages',
      Calendar: 'July 2031',
      ...dashboard,
      Profile: 'Daniel Okafor',
    },
  ],
  [
    { onboardingV2: true, proTab: false },
    { ...home, Calendar: 'July 2031', ...dashboard, ...hub },
  ],
  [
    { onboardingV2: true, proTab: true },
    { ...home, Earnings: 'Vexta score', Pro: 'Manage guests', ...hub },
  ],
])('every tab of a host opens what it is for (%j)', async (generation, tabs) => {
  const { page } = await openApp({
    ...hostPhone(generation),
    now,
    before: (sandbox) => keepGeneration(sandbox, generation),
  });
  // The tabs are visited one after another in the order written, all in one session, so each has
  // to open from the one before it.
  for (const [label, content] of Object.entries(tabs)) {
    // The dashboard has tabs of its own.
    await tab(page, label)
      .or(page.getByRole('radio', { name: label }))
      .click();
    await see(page, content);
  }
});

test('a host says when the season opens, and guests can come from that day on', async () => {
  const { page, openPhone } = await openApp({
    as: 'host',
    now: '2031-04-02T10:00-07:00',
    storage: { 'app-store': { appView: 'host' } },
    // The question about the season is offered before the app opens, as the first press already
    // answers it.
    before: ({ marketplace: { world } }) => offerPopups(world, demoUser(world, 'host').id, ['opt_in']),
  });
  await press(page, 'Not yet, select an open date');
  await press(page, 'Set your opening date');
  await press(page, 'Thursday, April 10, 2031');
  await press(page, 'Confirm');
  await press(page, 'Confirm date');
  await press(page, 'Review summer checklist');
  await see(page, 'Make sure your listing "Olive Grove Saltwater Pool" settings are up to date');

  const guest = await openPhone({ as: 'guest' });
  await openLink(guest, 'pooldetails/1');
  await press(guest, 'Continue');
  await press(guest, 'Select date & time');
  // It is April 2, and the host chose April 10. The guest is led to that first open day and not to
  // one of the eight before it.
  await see(guest, 'on Thursday, Apr 10');
});
