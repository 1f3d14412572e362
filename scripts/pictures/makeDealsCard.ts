// Photographs a search result that has a deal, for the hosts who could have one: npx tsx
// scripts/pictures/makeDealsCard.ts
import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { startSandbox } from '../../sandbox/startSandbox';
import { browserBundle, ensureBuilt } from '../lib/bundles';
import { chromiumOptions } from '../lib/chromium';
import { serveBuild } from '../lib/serveBuild';
import { root } from '../lib/workspace';
import { lighten } from './lighten';

const FILE = 'app/screens/App/host/promo-codes/assets/deals-listing-card.png';
const DENSITY = 2.5;
const LISTING = 'Ninety-Degree Swim in View Park';
/** The card is shown small, so it is taken from a small phone. */
const PHONE = { width: 320, height: 640 };

async function makeDealsCard() {
  const build =
    process.env.JOURNEYS_BUILD ?? (await ensureBuilt(browserBundle, () => console.log('Building the app…')));
  const sandbox = await startSandbox({ port: 0, fallback: { request: serveBuild(build) } });
  const browser = await chromium.launch(await chromiumOptions());
  try {
    const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: DENSITY, locale: 'en-US' });
    await page.addInitScript(
      "window.lagunexSimulatorSettings = { locationPermission: 'granted', pushPermission: 'authorized' }",
    );
    await page.goto(sandbox.url);
    await page.getByLabel('Close and browse as a guest').click();
    await page.getByRole('tab', { name: 'Explore' }).click();
    const cards = page.getByTestId('listing-card');
    await cards.first().waitFor();
    // So high that all results fit on it.
    await page.setViewportSize({ ...PHONE, height: 9000 });
    const card = cards.filter({ hasText: LISTING });
    await card.getByText(/^Deal/).waitFor();
    // Its photo fades in.
    await page.waitForTimeout(3000);
    writeFileSync(path.join(root, FILE), lighten(await frame(page, await card.screenshot())));
  } finally {
    await browser.close();
    await sandbox.close();
  }
}

/** On white paper with round corners, and nothing around it. */
async function frame(page: Page, card: Buffer) {
  await page.setContent(`
    <style>
      body { margin: 0; background: none }
      div { width: max-content; padding: 8px 8px 4px; border-radius: 28px; overflow: hidden; background: white }
      img { display: block; zoom: calc(1 / ${DENSITY}) }
    </style>
    <div><img src="data:image/png;base64,${card.toString('base64')}"></div>`);
  return page.locator('div').screenshot({ omitBackground: true });
}

void makeDealsCard();
