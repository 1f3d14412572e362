// Makes the intro screen's film from its drawing, in a minute or two: npx tsx scripts/pictures/film/makeFilm.ts
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { root } from '../../lib/workspace';
import { type Format, type Shot, writeFilm } from './writeFilm';

const FOLDER = path.join(root, 'app/screens/App/auth/intro');
const SECONDS = 6;
/** Baseline H.264, which every phone and browser plays, at twice the drawing's size. */
const FORMAT = { codec: 'avc1.42e028', width: 780, height: 1688, framerate: 24, bitrate: 850_000 };

/** In the page, from shootFilm.js. */
declare function shootFilm(drawing: string, format: Format, seconds: number): Promise<Shot>;

const drawing = readFileSync(path.join(FOLDER, 'pool.source.svg'), 'utf8');
void writeFilm(path.join(FOLDER, 'welcome.mov'), FORMAT, (page) =>
  page.evaluate((order) => shootFilm(...order), [drawing, FORMAT, SECONDS] as const),
);
