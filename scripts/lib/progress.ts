import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { stripVTControlCharacters } from 'node:util';
import { dim, hasLiveLine, keepLastLine, red } from './terminal';
import { cacheFolder } from './workspace';

/** Times are in milliseconds since this program began. */
export type Work = {
  title: string;
  startedAt: number;
  lastTook?: number;
  counts?: { since: number; done: number; total: number; failed: number };
};

const MINUTE = 60_000;
const FAILURE_LINES = 8;

const underWay = new Set<Work>();
let isWatched = false;

/** Says what is under way: on a terminal in a line below all others, elsewhere once a minute. */
export function showProgress() {
  isWatched = true;
  const say = () => (underWay.size > 0 ? sayProgress([...underWay], performance.now()) : '');
  if (hasLiveLine) keepLastLine(say);
  else setInterval(() => underWay.size > 0 && console.log(say()), MINUTE).unref();
}

/** What a piece of work calls while it runs. */
export type Progress = ReturnType<typeof beginWork>;

export function beginWork(title: string) {
  const work: Work = { title, startedAt: performance.now(), lastTook: recall(title) };
  underWay.add(work);
  let hasShownFailure = false;

  return {
    count(done: number, total: number, failed: number) {
      work.counts = { since: performance.now(), ...work.counts, done, total, failed };
    },
    /** Shows the first failure at once: the full account comes when all else is done. */
    fail(account: string, name?: string) {
      if (!isWatched || hasShownFailure) return;
      hasShownFailure = true;
      if (name) console.log(red(`✗ ${name}`));
      const lines = stripVTControlCharacters(account).trim().split('\n').slice(0, FAILURE_LINES);
      console.log(dim(lines.map((line) => `  ${line}`.trimEnd()).join('\n')));
    },
    end(hasPassed: boolean) {
      underWay.delete(work);
      if (hasPassed && work.counts) remember(title, performance.now() - work.startedAt);
    },
  };
}

export function sayProgress(works: Work[], now: number) {
  const seconds = Math.floor(now / 1000);
  const clock = `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
  const parts = works.map((work) => {
    const { title, counts } = work;
    const left = timeLeft(work, now);
    return [
      counts ? `${title}: ${counts.done} of ${counts.total} files` : title,
      counts?.failed && `${counts.failed} failed`,
      left && `about ${Math.ceil(left / MINUTE)} min left`,
    ]
      .filter(Boolean)
      .join(', ');
  });
  return `${clock}  ${parts.join(' · ')}`;
}

/** By the last time, or by the pace once a fifth is done. The latter errs upwards: long files come first. */
function timeLeft({ startedAt, lastTook = 0, counts }: Work, now: number) {
  const guesses = [startedAt + lastTook - now];
  if (counts && counts.done * 5 >= counts.total) {
    guesses.push(((now - counts.since) / counts.done) * (counts.total - counts.done));
  }
  const sound = guesses.filter((guess) => guess > 0);
  return sound.length > 0 && Math.min(...sound);
}

const recordOf = (title: string) => path.join(cacheFolder('durations'), title);
const remember = (title: string, took: number) => writeFileSync(recordOf(title), String(took));

function recall(title: string) {
  try {
    return Number(readFileSync(recordOf(title), 'utf8'));
  } catch {
    return undefined;
  }
}
