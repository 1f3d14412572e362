/*
 * Checks the support that the other journeys stand on: one pinned clock shared by the sandbox and
 * its phones, separate storage for each phone, and errors that surface when the apps are closed.
 * The first test follows the date through birthdays, a reset and the browser's own Date. The
 * second plants timers in the page and moves the clock over them. The third compares what several
 * phones see of one account.
 */
import type { Page } from 'playwright-core';
import { demoUser } from '../sandbox/data/lookups';
import { DAY, HOUR, MINUTE } from '../sandbox/data/time';
import { demoAccounts } from '../sandbox/demoAccounts';
import { closeApps, openApp } from './support/openApp';
import { fill, press, see, seeNo, tab } from './support/see';

const NOW = '2041-03-09T10:00-08:00';

async function openPrivateInfo(page: Page) {
  await tab(page, 'Profile').click();
  await press(page, 'Private info');
}

/** The picker starts on the birthday of somebody who turns 18 today, by the phone's clock. */
async function pickLatestBirthday(page: Page) {
  await press(page, 'Birthday');
  await press(page, 'Confirm');
}

test('two phones and their sandbox live on the pinned day, and move on to the next together', async () => {
  const { page, sandbox, clock, openPhone } = await openApp({
    as: 'guest',
    now: NOW,
    before: ({ marketplace }) => {
      for (const user of marketplace.world.users) user.birthday = null;
    },
  });
  // 10:00 at eight hours behind UTC is 18:00 UTC, still on March 9.
  expect(sandbox.marketplace.world.createdAt.toISOString()).toMatch(/^2041-03-09T18:00/);
  await openPrivateInfo(page);
  await pickLatestBirthday(page);
  // Eighteen years before the pinned 2041-03-09.
  await see(page, '03/09/2023');

  const hostPhone = await openPhone({ as: 'host' });
  await clock.advance(DAY);
  // Loads the app anew, so that its picker is built on the day after the move.
  await hostPhone.reload();
  await openPrivateInfo(hostPhone);
  await pickLatestBirthday(hostPhone);
  // A sandbox that was still on the day before would refuse somebody under 18.
  await press(hostPhone, 'Save');
  await see(hostPhone, 'Profile updated');
  await seeNo(hostPhone, 'Profile updated');
  expect(demoUser(sandbox.marketplace.world, 'host').birthday).toBe('2023-03-10');

  sandbox.reset();
  // The reset world is dated by the moved clock. The pattern takes 18:00 to 18:09, which leaves
  // room for the time that the test itself has taken.
  expect(sandbox.marketplace.world.createdAt.toISOString()).toMatch(/^2041-03-10T18:0/);
  expect(await page.evaluate(() => new Date().toISOString())).toMatch(/^2041-03-10T18:0/);
});

test('moving the clock ends the long waits that are due, and cuts no short one', async () => {
  const { page, clock } = await openApp({ now: NOW });
  // The handle keeps pointing at the array inside the page, so names that the timers push later
  // can still be read through it.
  const ended = await page.evaluateHandle((minute) => {
    const names: string[] = [];
    setTimeout(() => names.push("a request's time-out"), 20_000);
    setTimeout(() => names.push('an hour'), 60 * minute);
    setTimeout(() => names.push('two hours'), 120 * minute);
    // Ticks once per move, however many minutes the move spans: the hour below yields a single
    // tick.
    setInterval(() => names.push('a tick'), minute);
    clearTimeout(setTimeout(() => names.push('called off'), minute));
    return names;
  }, MINUTE);
  async function endedOnceThereAre(count: number) {
    // Waits for at least this many, then reads them all, so a timer that ended too soon shows up
    // as an extra name. Sorting makes the order of ending irrelevant.
    await page.waitForFunction(([names, least]) => names.length >= least, [ended, count] as const);
    return (await ended.jsonValue()).sort();
  }

  await clock.advance(HOUR);
  expect(await endedOnceThereAre(2)).toEqual(['a tick', 'an hour']);
  // 125 minutes after the start, so the two-hour wait is due, while the 20-second one is still
  // left to run in real time.
  await clock.advanceTo('2041-03-09T12:05-08:00');
  expect(await endedOnceThereAre(4)).toEqual(['a tick', 'a tick', 'an hour', 'two hours']);
  await expect(clock.advanceTo(NOW)).rejects.toThrow('only forward');
});

test('a second phone starts empty, and sees what the first has saved', async () => {
  const { page, openPhone } = await openApp({ as: 'guest' });
  await tab(page, 'Profile').click();
  await see(page, demoAccounts.guest.name);
  await see(await openPhone(), 'Escape Locally.');

  await press(page, 'Edit profile');
  await fill(page, 'FIRST NAME', 'May');
  await press(page, 'Save');
  await see(page, 'May Alvarez');

  // The third phone of this test, after the one that opened signed out, hence "phone 3" in the
  // error below.
  const second = await openPhone({ as: 'guest' });
  await tab(second, 'Profile').click();
  await see(second, 'May Alvarez');

  // The wait for the error starts before the error is reported, or it could be missed.
  await Promise.all([
    second.waitForEvent('pageerror'),
    second.evaluate(() => reportError(new Error('Out of sight'))),
  ]);
  await expect(closeApps()).rejects.toThrow(/phone 3: Error: Out of sight/);
  expect(second.isClosed()).toBe(true);
});
