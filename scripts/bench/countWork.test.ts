/*
 * Checks the counting of nested and neighbouring ranges against a sum done by hand.
 */
import { sumUp } from './countWork';

const range = (startOffset: number, endOffset: number, count: number) => ({ startOffset, endOffset, count });

test('a character counts as often as the innermost range around it ran', () => {
  const url = 'http://127.0.0.1/index.js';
  const functions = [
    { ranges: [range(0, 100, 1)] },
    // Ran five times, twice into its branch, never into what stands there.
    { ranges: [range(10, 60, 5), range(20, 40, 2), range(30, 40, 0)] },
    { ranges: [range(60, 70, 0)] },
  ];
  const ofTheBrowser = { url: '', functions: [{ ranges: [range(0, 9, 9)] }] };
  // Characters 0–10 and 70–100 ran once, 10–20 and 40–60 five times, 20–30 twice; the script
  // without an http address adds nothing.
  expect(sumUp([{ url, functions }, ofTheBrowser])).toEqual({ code: 80, steps: 40 + 30 * 5 + 10 * 2 });
});
