import { writeFileSync } from 'node:fs';
import path from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { chromiumOptions, refuseToLaunch } from '../../lib/chromium';
import { packMovie } from './packMovie';

export type Format = { codec: string; width: number; height: number; framerate: number; bitrate: number };

/** Bytes come as base64. */
export type Shot = { description: string; samples: string[] };

const toBytes = (base64: string) => Buffer.from(base64, 'base64');

/** `shoot` gets a page in which the functions of shootFilm.js are at hand. */
export async function writeFilm(file: string, format: Format, shoot: (page: Page) => Promise<Shot>) {
  const browser = await chromium.launch(await chromiumOptions()).catch(refuseToLaunch);
  const page = await browser.newPage();
  // Only a secure page gets an encoder, and a blank one is not.
  await page.route('**', (request) => request.fulfill({ contentType: 'text/html' }));
  await page.goto('https://localhost');
  await page.addScriptTag({ path: path.join(__dirname, 'shootFilm.js') });

  const { description, samples } = await shoot(page).finally(() => browser.close());
  const movie = packMovie({ ...format, description: toBytes(description), samples: samples.map(toBytes) });
  writeFileSync(file, movie);
  console.log(
    `Made ${path.basename(file)}: ${samples.length} frames, ${Math.round(movie.length / 1000)} kB.`,
  );
}
