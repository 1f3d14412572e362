import { gzipSync } from 'node:zlib';
import { dim } from '../../lib/terminal';
import { median, row } from '../figures';
import type { Measurement } from '../Measurement';
import { CPU_SLOWDOWN, type Stored, storedAfterVisit, withPhone } from '../phone';
import { FIRST_SCREENS, type FirstScreen, watchStart } from '../watchStart';

const RUNS = 11;

type Start = { title: string; url: string; screen: FirstScreen; stored?: Stored; limit?: number };

export const measure: Measurement = async (bench) => {
  const { url } = bench.app;
  const [guest, host] = [await storedAfterVisit(bench, 'guest'), await storedAfterVisit(bench, 'host')];
  const starts: Start[] = [
    { title: 'One word', url: bench.word.url, screen: { selector: '#root', text: 'Splash' } },
    { title: 'Signed out', url, screen: FIRST_SCREENS.signedOut, limit: 4 },
    { title: 'Guest', url, screen: FIRST_SCREENS.guest, stored: guest, limit: 5 },
    { title: 'Host', url, screen: FIRST_SCREENS.host, stored: host, limit: 5 },
  ];
  const runOnce = ({ url, screen, stored }: Start) =>
    withPhone(bench.browser, stored, (page) => watchStart(page, url, screen));

  console.log(`Starting each ${RUNS} times in turn, on a processor slowed ${CPU_SLOWDOWN}×…`);
  const results = [];
  // The first round warms up, and shows what each start fetches.
  for (const start of starts) {
    const { scripts } = await runOnce(start);
    results.push({ ...start, sizes: await sizesOf(scripts), times: [] as number[] });
  }
  for (let run = 0; run < RUNS; run++) {
    for (const start of results) start.times.push((await runOnce(start)).ms);
  }

  const oneWord = median(results[0]?.times ?? []);
  console.log(`\n${dim(row('', ['median', 'min', 'max', 'scripts', 'gzip', 'ratio', 'limit']))}`);
  return results.flatMap(({ title, times, sizes, limit }) => {
    const ratio = median(times) / oneWord;
    console.log(
      row(title, [
        ...[median(times), Math.min(...times), Math.max(...times)].map((ms) => `${Math.round(ms)} ms`),
        ...sizes.map((bytes) => `${Math.round(bytes / 1000)} kB`),
        ...(limit ? [`${ratio.toFixed(2)}×`, `${limit}×`] : []),
      ]),
    );
    return limit && ratio > limit
      ? [`"${title}" starts too slowly: load less on the way to its first screen.`]
      : [];
  });
};

/** The scripts together: raw, and as they would travel. */
async function sizesOf(urls: string[]) {
  const scripts = await Promise.all(
    urls.map(async (url) => Buffer.from(await (await fetch(url)).arrayBuffer())),
  );
  return [scripts, scripts.map((script) => gzipSync(script))].map((parts) => Buffer.concat(parts).length);
}
