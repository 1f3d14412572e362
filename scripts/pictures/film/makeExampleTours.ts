// Makes the sandbox's example video tours, in a minute or two: npx tsx scripts/pictures/film/makeExampleTours.ts
import path from 'node:path';
import { drawHostTour, drawPovTour } from '../../../sandbox/pictures/tours/drawFilm';
import { root } from '../../lib/workspace';
import { type Format, type Shot, writeFilm } from './writeFilm';

const SECONDS = 8;
const FORMAT = { codec: 'avc1.42e01f', width: 960, height: 540, framerate: 24, bitrate: 320_000 };

/** In the page, from shootFilm.js. */
declare function shootFrames(drawings: string[], format: Format): Promise<Shot>;

async function makeExampleTours() {
  // 8 seconds at 24 frames make 192 drawings.
  const count = SECONDS * FORMAT.framerate;
  for (const [name, draw] of Object.entries({ 'pov-tour': drawPovTour, 'host-tour': drawHostTour })) {
    // Runs from 0 to exactly 1, as 191 / 191 for the last frame: these tours have an end, where a
    // loop would divide by `count`.
    const drawings = Array.from({ length: count }, (_, index) => draw(index / (count - 1)));
    // The inner function runs in the page, where this file's variables do not exist, so drawings
    // and format travel as its argument.
    await writeFilm(path.join(root, `sandbox/pictures/${name}.mp4`), FORMAT, (page) =>
      page.evaluate((order) => shootFrames(...order), [drawings, FORMAT] as const),
    );
  }
}

void makeExampleTours();
