/*
 * Checks that what a host sets in the calendar or the listing's status reaches a guest's phone: a
 * surge for one day, blocked hours, and a season's end. Host and guest share one sandbox. Where
 * absence is the point, the guest first sees the price, hour or listing as it was or waits for a
 * loaded list, then looks again by opening the screen anew. The first two tests start through
 * openHostsPhone and reach the day through manageDay.
 */
import type { Page } from 'playwright-core';
import { listingById } from '../sandbox/data/lookups';
import { goToCheckout } from './support/goToCheckout';
import { openApp } from './support/openApp';
import { openEditor } from './support/openEditor';
import { openLink } from './support/openLink';
import { press, see, seeNo, tab } from './support/see';

const now = '2031-07-02T10:00-07:00';
const DAY = 'Friday, July 4, 2031';

/** Host and guest of one pool, whose guests are offered no passes. */
async function openHostsPhone() {
  const app = await openApp({ as: 'host', now });
  for (const pass of app.sandbox.marketplace.world.passes) pass.state = 'INACTIVE';
  return app;
}

async function manageDay(host: Page) {
  await openEditor(host, 'CalendarScreen');
  // Only the beginning of the name is fixed, since the button may say more about the day after its
  // date.
  const day = host.getByRole('button', { name: new RegExp(`^${DAY}`) });
  // A trial click waits until the button is ready and scrolls it into view, but does not press it.
  // The place measured next is thus the one that the real click uses.
  await day.click({ trial: true });
  const place = await day.boundingBox();
  await day.click();
  // An exact name is needed, because "Manage Availability" would match as well.
  await host.getByRole('button', { name: 'Manage', exact: true }).waitFor();
  // Or the next press would choose another week.
  expect(await day.boundingBox()).toEqual(place);
  await press(host, 'Manage');
}

test('a guest pays what the host asks for that day', async () => {
  const { page: host, openPhone } = await openHostsPhone();
  await manageDay(host);
  await press(host, /^Price/);
  // The picker comes by itself where nothing is set, and begins with a discount.
  for (const surge of ['10% surge', '20% surge']) await host.getByRole('radio', { name: surge }).click();
  await press(host, 'Apply Boost');
  await see(host, 'Guests pay 20% more than your default prices.');

  const guest = await openPhone({ as: 'guest' });
  await goToCheckout(guest, 1, DAY);
  // Three hours at 72 in place of 60, and the fee of a tenth.
  await press(guest, 'Confirm and pay • $237.60');
  await see(guest, /officially yours!$/);
});

test('the host blocks an afternoon, and the guest’s picker loses it', async () => {
  const { page: host, openPhone } = await openHostsPhone();
  const guest = await openPhone({ as: 'guest' });
  const hours = (name: string) => guest.getByRole('radio', { name });
  // Opens the listing from its link each time, so the second call reads the hours afresh. It ends
  // by waiting for an hour that stays free throughout, because count() does not wait and would
  // give 0 on a list that has not loaded.
  async function pickDay() {
    await openLink(guest, 'pooldetails/1');
    await press(guest, 'Continue');
    await press(guest, DAY);
    await tab(guest, 'Afternoon').click();
    await hours('4:00 PM — 7:00 PM').waitFor();
  }
  await pickDay();
  // Shows that the slot was on offer before, so that its absence at the end can only come from the
  // block.
  expect(await hours('1:00 PM — 4:00 PM').count()).toBe(1);

  await manageDay(host);
  await press(host, /^Manage Availability/);
  await press(host, 'Block hours');
  await press(host, 'Save unavailability');
  // The block from 2 to 4 cuts into the slot from 1 to 4, which has to go. The slot from 4 to 7
  // only touches its end and stays, as pickDay requires.
  await see(host, '2:00 PM - 4:00 PM');

  await pickDay();
  expect(await hours('1:00 PM — 4:00 PM').count()).toBe(0);
});

test('a listing leaves the search as its host goes off season, and is back once it is active again', async () => {
  const {
    page: host,
    sandbox,
    openPhone,
  } = await openApp({
    as: 'host',
    now,
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  const { title } = listingById(sandbox.marketplace.world, 1);
  const guest = await openPhone({ as: 'guest' });
  // The reload makes the guest's app ask again. The line with the number of results has to be
  // there before anyone judges whether the title is missing.
  async function search() {
    await guest.reload();
    await tab(guest, 'Explore').click();
    await see(guest, /^Showing \d+ \w+$/);
  }
  await search();
  await see(guest, title);

  await openEditor(host, 'ListingStatus');
  await press(host, /^Offseason/);
  await press(host, 'Continue');
  // The off season begins today, so the listing has to leave the search without the clock being
  // moved.
  await press(host, /July 2, 2031/);
  await press(host, 'Continue');
  await press(host, 'Set offseason dates');
  await press(host, 'See you next season!');
  await press(host, "I don't have an Nivlo");
  await see(host, 'Your listing is scheduled to go active on Thu, Apr 1, 2032');
  await search();
  await seeNo(guest, title);

  // The clock still stands in July, long before the date shown above, so it is the host's press
  // that brings the listing back.
  await press(host, /^Active/);
  await see(host, /^Your pool is live/);
  await search();
  await see(guest, title);
});
