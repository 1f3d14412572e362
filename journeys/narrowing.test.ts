/*
 * Two journeys narrow the listing search and hold the app to the number on its "Show" button.
 * `show` reads that number and presses the button, and the tests then look for the same number in
 * the line above the results. The first journey sets place, day, time and party, with the service
 * down for part of the way. The second adds a price and an amenity by the pills, then clears both
 * and expects the number it began with.
 */
import type { Page } from 'playwright-core';
import { openApp } from './support/openApp';
import { press, see, seeNo, tab } from './support/see';

/**
 * Matches a label that already has its number: "Show 12 pools" fits, "Show pools" does not.
 * Waiting for it therefore waits for the count too.
 */
const SHOW = /^Show \d+ \w+$/;

/** Presses the button that names a number of listings, and answers with the number. */
async function show(page: Page) {
  await see(page, SHOW);
  const button = page.getByRole('button', { name: SHOW });
  // Read before the click, which may take the button away. The number stays text, such as "12", so
  // that it fits into labels; compare it by size only after `Number`.
  const [count] = /\d+/.exec(await button.innerText()) ?? [];
  await button.click();
  return count;
}

const pill = (page: Page, label: string | RegExp) =>
  page.getByRole('toolbar', { name: 'Quick filters' }).getByRole('button', { name: label });

test('by place, day, time and party, also without the network: the bar and the number keep their word', async () => {
  const { page, sandbox } = await openApp({
    as: 'guest',
    now: '2031-07-04T09:00-07:00',
    before: ({ marketplace }) => marketplace.setGroup('search_v2_control'),
  });
  await tab(page, 'Explore').click();
  await page.getByRole('button', { name: /^Change search/ }).click();

  await press(page, 'Change place: Los Angeles, CA');
  await page.getByPlaceholder('City or neighborhood').fill('silver lake');
  await press(page, 'Silver Lake, Los Angeles, CA, USA');
  await page.getByRole('button', { name: /^Tomorrow/ }).click();
  await see(page, 'What time works best?');
  await press(page, /^Who\?/);
  for (let guest = 0; guest < 3; guest++) await press(page, 'Increase Children (2-12)');
  await see(page, SHOW);

  sandbox.setDown(true);
  // Changed while nothing can be fetched. Three children less one leaves two, and with the one
  // adult who remains after the later press that makes the "3 guests" at the end.
  await press(page, 'Decrease Children (2-12)');
  await see(page, /can't reach Lagunex/);
  // The button has to become usable again during the outage, with or without a number, so the
  // pattern is looser than `SHOW`.
  await page.getByRole('button', { name: /^Show/, disabled: false }).waitFor();
  sandbox.setDown(false);
  await seeNo(page, /can't reach Lagunex/);
  await press(page, 'Decrease Adults (13+)');

  const count = await show(page);
  await see(page, `Showing ${count} spaces`);
  await see(page, /^Silver Lake/);
  await see(page, 'Tomorrow • 11:00 AM - 2:00 PM • 3 guests');
});

test('by price and must-haves from the pills, which the filters screen knows and clears', async () => {
  const { page } = await openApp({ as: 'guest' });
  await tab(page, 'Explore').click();
  await see(page, /^Pools in /);
  await page.getByRole('button', { name: /^Change search/ }).click();
  const all = await show(page);
  await see(page, `Showing ${all} pools`);

  await pill(page, 'Price').click();
  // Once the sheet has risen.
  await page.getByRole('button', { name: SHOW }).hover();
  const thumb = await page.getByRole('slider', { name: 'Price per hour, Maximum' }).boundingBox();
  // 22 pixels in from the corner of the box puts the pointer on the thumb. The drag to the left
  // then goes in 30 steps, so that the slider gets a run of moves and not one jump.
  await page.mouse.move((thumb?.x ?? 0) + 22, (thumb?.y ?? 0) + 22);
  await page.mouse.down();
  await page.mouse.move(120, thumb?.y ?? 0, { steps: 30 });
  await page.mouse.up();
  // The old number has to go first, or `show` could read the count from before the drag.
  await seeNo(page, `Show ${all} pools`);
  const cheap = await show(page);
  expect(Number(cheap)).toBeLessThan(Number(all));
  await see(page, `Showing ${cheap} pools`);
  await pill(page, /^Price: \$0-\$\d+\/hr$/).waitFor();

  await pill(page, 'Must haves').click();
  await page.getByRole('checkbox', { name: 'Wi-Fi' }).click();
  const cheapWithWifi = await show(page);
  await see(page, `Showing ${cheapWithWifi} pools`);
  await pill(page, /Wi-Fi/).waitFor();

  await press(page, 'Filters');
  // The filters screen speaks of listings where the pills speak of pools, but the number must be
  // the same. The 2 in the next label stands for the price and the Wi-Fi.
  await see(page, `Show ${cheapWithWifi} listings`);
  await press(page, 'Clear filters (2)');
  await see(page, `Show ${all} listings`);
  await show(page);
  await see(page, `Showing ${all} pools`);
  await pill(page, 'Price').waitFor();
});
