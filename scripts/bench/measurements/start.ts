/*
 * Measures what the app does before its first screen, for a signed-out visitor, a guest and a
 * host. Each start is counted once for its work and then timed in separate runs, each on a fresh
 * phone with the same stored state. Only the work is held against a limit; time and script sizes
 * are just printed.
 */
import { gzipSync } from 'node:zlib';
import { dim } from '../../lib/terminal';
import { inThousands, median, row } from '../figures';
import type { Measurement } from '../Measurement';
import { type Stored, storedAfterVisit, withPhone } from '../phone';
import { countStart, FIRST_SCREENS, type FirstScreen, watchStart } from '../watchStart';

const RUNS = 3;
/** By the processor's time, code costs as much when it first runs as in so many later runs. */
const FIRST_RUN = 600;

type Start = { title: string; screen: FirstScreen; stored?: Stored; limit: number };

export const measure: Measurement = async (bench) => {
  const { url } = bench.app;
  const starts: Start[] = [
    { title: 'Signed out', screen: FIRST_SCREENS.signedOut, limit: 732_000 },
    {
      title: 'Guest',
      screen: FIRST_SCREENS.guest,
      stored: await storedAfterVisit(bench, 'guest'),
      limit: 983_000,
    },
    {
      title: 'Host',
      screen: FIRST_SCREENS.host,
      stored: await storedAfterVisit(bench, 'host'),
      limit: 1_130_000,
    },
  ];

  console.log(`Starting each ${RUNS + 1} times…\n`);
  console.log(dim(row('', ['scripts', 'gzip', 'time', 'work', 'limit'])));
  const missed: string[] = [];
  for (const { title, screen, stored, limit } of starts) {
    const { code, steps } = await withPhone(bench.browser, stored, (page) => countStart(page, url, screen));
    // Each character that ran is charged once for its first run, and its repeats at a 600th. With
    // 500,000 characters and 60,000,000 steps that makes 600,000.
    const work = code + steps / FIRST_RUN;
    const runs: Awaited<ReturnType<typeof watchStart>>[] = [];
    for (let run = 0; run < RUNS; run++)
      runs.push(await withPhone(bench.browser, stored, (page) => watchStart(page, url, screen)));

    // Sizes come from the first timed run's scripts alone.
    const sizes = await sizesOf(runs[0]?.scripts ?? []);
    console.log(
      row(title, [
        ...sizes.map((bytes) => `${Math.round(bytes / 1000)} kB`),
        `${Math.round(median(runs.map(({ ms }) => ms)))} ms`,
        inThousands(work),
        inThousands(limit),
      ]),
    );
    if (work > limit) missed.push(`"${title}" does too much before its first screen: load and draw less.`);
  }
  console.log();
  return missed;
};

/** The scripts together: raw, and as they would travel. */
async function sizesOf(urls: string[]) {
  const scripts = await Promise.all(
    urls.map(async (url) => Buffer.from(await (await fetch(url)).arrayBuffer())),
  );
  // Each script is compressed by itself, as separate files would be, and the lengths are added up.
  // The order, raw then gzip, must match the table's columns.
  return [scripts, scripts.map((script) => gzipSync(script))].map((parts) => Buffer.concat(parts).length);
}
