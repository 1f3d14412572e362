import type { Page } from 'playwright-core';
import { isLive } from '../../../sandbox/data/Listing';
import { nextId, type World } from '../../../sandbox/data/World';
import { dim } from '../../lib/terminal';
import { countWork } from '../countWork';
import { inThousands, row } from '../figures';
import type { Measurement } from '../Measurement';
import { storedAfterVisit, withPhone } from '../phone';

const RESULTS = 500;
/** So that the last hundred, like the first, fetch pages on their way. */
const LISTINGS = 650;
const STEP_PX = 200;
/** On the way between the two that are measured. */
const STRIDE_PX = 800;
const LIMITS = { ratio: 1.2, mounted: 29, pins: 2 };

const LIST = '[data-testid="results-list"]';
const CARD = '[data-testid="listing-card"]';
const PIN = '[data-testid="map-pin"]';

export const measure: Measurement = async (bench) => {
  const { marketplace, url } = bench.app;
  marketplace.setGroup('search_v2_control');
  fillUp(marketplace.world);
  const stored = await storedAfterVisit(bench, 'guest');

  console.log(`Scrolling through ${RESULTS} of ${LISTINGS} results…`);
  const { first, last, mounted, pins } = await withPhone(bench.browser, stored, (page) => scroll(page, url));
  const ratio = last / first;

  console.log(`\n${dim(row('', ['first 100', 'last 100', 'figure', 'limit']))}`);
  console.log(
    row('A frame', [inThousands(first), inThousands(last), `${ratio.toFixed(2)}×`, `${LIMITS.ratio}×`]),
  );
  console.log(row('Cards held', ['', '', `${mounted}`, `${LIMITS.mounted}`]));
  console.log(`${row('Pins redrawn', ['', '', `${pins}`, `${LIMITS.pins}`])}\n`);

  return [
    ratio > LIMITS.ratio && 'The results cost more work the further down: something grows with the list.',
    mounted > LIMITS.mounted && 'The results list holds too many cards at a time.',
    pins !== LIMITS.pins && `Selecting a pin redrew ${pins} pins.`,
  ].filter((missed) => typeof missed === 'string');
};

/** Copies listings of Los Angeles until there are enough. */
function fillUp(world: World) {
  const originals = world.listings.filter((each) => isLive(each) && each.address.country === 'US');
  for (const listing of originals.slice(0, LISTINGS - originals.length))
    world.listings.push({ ...listing, id: nextId(world, 'listing') });
}

async function scroll(page: Page, url: string) {
  const work = await countWork(page);
  let mounted = 0;
  /** The work of a frame. */
  async function scrollOver(cards: number, step = STEP_PX) {
    await work.take();
    const scrolled = await page.evaluate(scrollInPage, { cards, step, list: LIST, card: CARD });
    mounted = Math.max(mounted, scrolled.mounted);
    return (await work.take()).steps / scrolled.frames;
  }

  await page.goto(url);
  await page.getByRole('tab', { name: 'Explore' }).click();
  // Else the first hundred would pay for the map's start and for cold code, and hide a slow end.
  await page.getByText('Pools', { exact: true }).click();
  await page.getByText(/^Showing \d+ pools$/).waitFor();
  await page.locator(PIN).first().waitFor({ state: 'attached' });
  await scrollOver(50);
  await page.getByRole('tab', { name: /Pools/ }).click();
  await page.getByText(/^Showing \d+ spaces$/).waitFor();

  const first = await scrollOver(100);
  await scrollOver(RESULTS - 200, STRIDE_PX);
  const last = await scrollOver(100);

  await page.getByRole('button', { name: 'Map', exact: true }).click();
  await selectPin(page, 0);
  return { first, last, mounted, pins: await selectPin(page, 1) };
}

/** Runs in the page: one step a frame, over so many cards' height. */
async function scrollInPage({
  cards,
  step,
  list,
  card,
}: {
  cards: number;
  step: number;
  list: string;
  card: string;
}) {
  const scroller = document.querySelector(list) as HTMLElement;
  const heights = [...document.querySelectorAll(card)].map((each) => each.parentElement?.offsetHeight ?? 0);
  const end = scroller.scrollTop + (cards * heights.reduce((sum, each) => sum + each)) / heights.length;
  const giveUpAt = performance.now() + 180_000;
  let frames = 0;
  let mounted = 0;
  while (scroller.scrollTop < end) {
    if (performance.now() > giveUpAt) throw new Error('The list ended early.');
    const from = scroller.scrollTop;
    scroller.scrollTop = from + step;
    await new Promise(requestAnimationFrame);
    // Idle frames at the end of a page would make that stretch look cheap.
    if (scroller.scrollTop > from) frames++;
    mounted = Math.max(mounted, scroller.querySelectorAll(card).length);
  }
  return { frames, mounted };
}

/** Answers with the number of pins that were drawn again: React gives the element of each new properties. */
function selectPin(page: Page, index: number) {
  return page.locator(PIN).evaluateAll(async (pins, chosen) => {
    const key = Object.keys(pins[0] ?? {}).find((name) => name.startsWith('__reactProps')) ?? '';
    const before = pins.map((pin) => Reflect.get(pin, key));
    (pins[chosen] as HTMLElement).click();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    return pins.filter((pin, at) => !pin.isConnected || Reflect.get(pin, key) !== before[at]).length;
  }, index);
}
