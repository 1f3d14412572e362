/*
 * Checks the line that tells how far the work is, with the clock fixed at 100 seconds, hence the
 * 1:40 before each expected text. The cases cover both ways to guess the time left.
 */
import { sayProgress, type Work } from './progress';

const seconds = (count: number) => count * 1000;
/**
 * Counting began at 40 s, so 60 s have passed: 25 files took 2.4 s each, and the other 75 need 180
 * s, or 3 min.
 */
const files = (done: number, failed = 0) => ({ since: seconds(40), done, total: 100, failed });
/**
 * Work began at 10 s: if it last took 300 s, 210 s are left, which rounds up to 4 min.
 */
const tests = (more: Partial<Work>): Work => ({ title: 'Unit tests', startedAt: seconds(10), ...more });

test.each<[string, Work[], string]>([
  ['only names what cannot be counted', [tests({}), { title: 'Lint', startedAt: 0 }], 'Unit tests · Lint'],
  ['guesses from the last time', [tests({ lastTook: seconds(300) })], 'Unit tests, about 4 min left'],
  ['guesses no more once that is over', [tests({ lastTook: seconds(80) })], 'Unit tests'],
  ['guesses nothing from the first files', [tests({ counts: files(2) })], 'Unit tests: 2 of 100 files'],
  [
    'goes by the pace of many files where that is quicker',
    [tests({ lastTook: seconds(900), counts: files(25, 3) })],
    'Unit tests: 25 of 100 files, 3 failed, about 3 min left',
  ],
  [
    'goes by the pace when the last time is over',
    [tests({ lastTook: seconds(50), counts: files(50) })],
    'Unit tests: 50 of 100 files, about 1 min left',
  ],
  ['guesses nothing at the end', [tests({ counts: files(100) })], 'Unit tests: 100 of 100 files'],
])('%s', (_name, works, line) => {
  expect(sayProgress(works, seconds(100))).toBe(`1:40  ${line}`);
});
