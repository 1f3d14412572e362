import type { Page, Request } from 'playwright-core';
import { drawFrames } from './support/drawFrames';
import { openApp } from './support/openApp';
import { see, tab } from './support/see';

const ANSWER_MS = 600;

/** Of Chromium's layout shift: how much of the screen moved, times how far. People feel 0.1. */
const MOST = { oneTab: 0.1, allTabs: 0.2 };

const PHONES = [
  { as: 'guest', first: 'Home', others: ['Explore', 'For You', 'Chat', 'Profile'] },
  { as: 'host', first: 'Today', others: ['Chat', 'Earnings', 'Pro', 'My Pool'] },
] as const;

test('what has arrived on a tab stays where it is while the rest is on its way', async () => {
  const shifts: Record<string, number> = Object.assign({}, ...(await Promise.all(PHONES.map(visitTabs))));

  const felt = Object.entries(shifts).filter(([, shift]) => shift > MOST.oneTab);
  expect(Object.fromEntries(felt)).toEqual({});
  expect(Object.values(shifts).reduce((sum, shift) => sum + shift)).toBeLessThanOrEqual(MOST.allTabs);
});

/** The layout shift of each tab at its first opening. */
async function visitTabs({ as, first, others }: (typeof PHONES)[number]) {
  const { page } = await openApp({
    as,
    storage: { 'app-store': { appView: as } },
    before: ({ marketplace }) => marketplace.faults.delay({ ms: ANSWER_MS }),
  });
  const untilLoaded = watchLoading(page);
  await page.evaluate(countShifts);
  await see(page, first);

  const shifts: Record<string, number> = {};
  for (const label of [first, ...others]) {
    if (label !== first) await tab(page, label).click();
    await untilLoaded();
    shifts[`${as}'s ${label}`] = await page.evaluate(takeShift);
  }
  return shifts;
}

/** Returns a function that waits until every request of the page has ended, and no new one follows. */
function watchLoading(page: Page) {
  const awaited = new Set<Request>();
  let asked = 0;
  page.on('request', (request) => {
    awaited.add(request);
    asked++;
  });
  page.on('requestfinished', (request) => awaited.delete(request));
  page.on('requestfailed', (request) => awaited.delete(request));

  return async () => {
    let before: number;
    do {
      before = asked;
      await drawFrames(page, 30);
    } while (awaited.size > 0 || asked !== before);
  };
}

type Counting = Window & { layoutShift: number };
type LayoutShift = PerformanceEntry & { value: number; hadRecentInput: boolean };

/** Runs in the page. What follows a press at once is meant to move. */
function countShifts() {
  const counting = window as unknown as Counting;
  counting.layoutShift = 0;
  new PerformanceObserver((list) => {
    for (const { value, hadRecentInput } of list.getEntries() as LayoutShift[])
      if (!hadRecentInput) counting.layoutShift += value;
  }).observe({ type: 'layout-shift', buffered: true });
}

/** Runs in the page. */
function takeShift() {
  const counting = window as unknown as Counting;
  const { layoutShift } = counting;
  counting.layoutShift = 0;
  return layoutShift;
}
