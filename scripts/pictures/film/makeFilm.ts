// Makes the intro screen's film from its drawing, in a minute or two: npx tsx scripts/pictures/film/makeFilm.ts
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium } from 'playwright-core';
import { chromiumOptions, refuseToLaunch } from '../../lib/chromium';
import { root } from '../../lib/workspace';
import { packMovie } from './packMovie';

const FOLDER = path.join(root, 'app/screens/App/auth/intro');
const SECONDS = 6;
/** Baseline H.264, which every phone and browser plays, at twice the drawing's size. */
const FORMAT = { codec: 'avc1.42e028', width: 780, height: 1688, framerate: 24, bitrate: 850_000 };

/** In the page, from shootFilm.js. Bytes come as base64. */
declare function shootFilm(
  drawing: string,
  format: typeof FORMAT,
  seconds: number,
): Promise<{ description: string; samples: string[] }>;

const toBytes = (base64: string) => Buffer.from(base64, 'base64');

async function makeFilm() {
  const browser = await chromium.launch(await chromiumOptions()).catch(refuseToLaunch);
  const page = await browser.newPage();
  // Only a secure page gets an encoder, and a blank one is not.
  await page.route('**', (request) => request.fulfill({ contentType: 'text/html' }));
  await page.goto('https://localhost');
  await page.addScriptTag({ path: path.join(__dirname, 'shootFilm.js') });

  const drawing = readFileSync(path.join(FOLDER, 'pool.source.svg'), 'utf8');
  const { description, samples } = await page
    .evaluate((order) => shootFilm(...order), [drawing, FORMAT, SECONDS] as const)
    .finally(() => browser.close());

  const movie = packMovie({ ...FORMAT, description: toBytes(description), samples: samples.map(toBytes) });
  writeFileSync(path.join(FOLDER, 'welcome.mov'), movie);
  console.log(`Made welcome.mov: ${samples.length} frames, ${Math.round(movie.length / 1000)} kB.`);
}

void makeFilm();
