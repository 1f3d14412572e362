/*
 * Tests the gallery of components apart from the app's journeys: each shelf's layout, pictures and
 * control names on a small screen, a guest counter worked by keyboard, and a time range dragged by
 * touch. Exhibits are found by name, and the checks stay within the one that was found.
 */
import type { Locator } from 'playwright-core';
import { findExhibit, openGallery } from './support/openGallery';

// A line of the accessibility tree with a control's role and no name.
const NAMELESS_CONTROL = /^\s*- (button|checkbox|radio|slider|switch|textbox)\b(?! ").*/gm;

const waitUntilChosen = (place: Locator, role: 'checkbox' | 'radio' | 'switch', name: string) =>
  place.getByRole(role, { name, checked: true }).waitFor();

test('every shelf draws on a small phone, with its pictures, and names each control', async () => {
  const page = await openGallery();
  await page.setViewportSize({ width: 320, height: 640 });
  const gallery = page.getByTestId('gallery');
  const pictures: string[] = [];
  page.on('response', (response) => {
    if (response.url().includes('/static/')) pictures.push(`${response.status()}`);
  });

  const shelves = await page.getByRole('tab').allInnerTexts();
  // Guards the loop below, which would pass without checking anything if no tabs were found.
  expect(shelves).toContain('Passes');
  for (const shelf of shelves) {
    await page.getByRole('tab', { name: shelf, exact: true }).click();
    await page.getByRole('tab', { name: shelf, exact: true, selected: true }).waitFor();
    // Brings the lower part of the shelf into view, for pictures that load when they are scrolled
    // to.
    await gallery.getByRole('heading').last().scrollIntoViewIfNeeded();

    // The shelf's name is on both sides, so a failure tells which one it was. The match is null
    // when no control lacks a name, and otherwise lists the lines at fault.
    expect({
      shelf,
      nameless: (await gallery.ariaSnapshot()).match(NAMELESS_CONTROL),
      tooWideBy: await gallery.evaluate((view) => view.scrollWidth - view.clientWidth),
    }).toEqual({ shelf, nameless: null, tooWideBy: 0 });
  }
  // Repeated statuses collapse into one. An empty set fails too, so at least one picture must have
  // been answered.
  expect(new Set(pictures)).toEqual(new Set(['200']));
});

test('a party is counted by keyboard alone', async () => {
  const page = await openGallery();
  const filter = (await findExhibit(page, 'GuestsFilter')).getByTestId('guests-less');
  const type = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key);
  };

  // Past the other mode to the adults: one fewer. Then past their plus and the children's minus.
  await filter.getByRole('radio', { name: '15 or less' }).focus();
  await type('Tab', 'Tab', 'Space', 'Tab', 'Tab', 'Tab', 'Tab');
  // Fills whichever field the Tabs have led to, with a letter among the digits.
  await page.locator(':focus').fill('1x4');
  // An arrow key moves the choice within a group of radio buttons.
  await filter.getByRole('radio', { name: '15 or less' }).press('ArrowRight');
  await waitUntilChosen(filter, 'radio', 'Over 15');

  // The counters are still laid out, and Tab must pass them by.
  await type('Tab', 'Tab', 'ArrowRight', 'PageUp', 'Tab', 'Space');
  await waitUntilChosen(filter, 'checkbox', 'Must allow pets');
  // One ArrowRight and one PageUp on the slider must have brought the box to 26.
  expect(await filter.getByRole('textbox', { name: 'Guests' }).inputValue()).toBe('26');

  await (await findExhibit(page, 'ThumbToggle')).getByRole('switch', { name: 'Instant book' }).press('Space');
  await waitUntilChosen(page.locator('body'), 'switch', 'Instant book');
});

test('a finger drags the check-in past the check-out, and the range never closes', async () => {
  const page = await openGallery();
  const filter = (await findExhibit(page, 'TimeFilter')).getByTestId('time-specific');
  const thumbs = filter.getByRole('slider');
  const box = await thumbs.first().boundingBox();
  if (!box) throw new Error('The slider is not drawn.');

  // Touches are sent through the browser's debugging protocol, which lets one finger go down, move
  // in stages and lift.
  const screen = await page.context().newCDPSession(page);
  await screen.send('Emulation.setTouchEmulationEnabled', { enabled: true });
  // A point on the first thumb's centre line, shifted sideways by the distance.
  const at = (distance: number) => [{ x: box.x + box.width / 2 + distance, y: box.y + box.height / 2 }];
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  for (const distance of [20, 60, 120, 220]) {
    await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(distance) });
  }
  // A lifted finger leaves no points, hence the empty list.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });

  // Waits for the old label to go, so the values are read after the drag has taken effect.
  await filter.getByText('12:00PM').waitFor({ state: 'hidden' });
  const [checkIn, checkOut] = await thumbs.evaluateAll((all) =>
    all.map((thumb) => Number(thumb.ariaValueNow)),
  );
  // The values count minutes from midnight: 720 is 12:00 PM.
  expect(checkIn).toBeGreaterThan(720);
  // The check-out is pushed along and stays half an hour ahead: a check-in at 900 would put it at
  // 930.
  expect(checkOut).toBe(Number(checkIn) + 30);
});
