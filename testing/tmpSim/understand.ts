/*
 * Sorts a message shown to a person into what they would conclude from it. The patterns are tried
 * in order, so those that also catch a price stand before the general ones with the same
 * beginning; otherwise the sum would be lost.
 */
import { inMoney, type Knowledge } from './Wish';

/**
 * A sum without `done` tells a price and leaves open whether anything was done.
 */
type Meaning = Knowledge | 'the one before failed' | 'the one before is done' | 'something else' | { sums: string; done?: boolean };

/**
 * Commas go first, since Number cannot read them: 1,234.50 becomes 123450. Rounding mends
 * fractions such as 19.99 * 100, which falls just short of 1999.
 */
const readCents = (text = '') => Math.round(Number(text.replaceAll(',', '')) * 100);

/** The first that fits. */
const MEANINGS: [RegExp, (found: RegExpExecArray) => Meaning][] = [
  [/cannot tell yet|check whether it went through/, () => 'it is unsure'],
  [/^Your last (?:payment|request) went through: .* for \$([\d.,]*\d)\./, ([, sum]) => ({ done: true, sums: inMoney(readCents(sum)) })],
  [/^Your last (payment|request) went through/, () => 'it is done'],
  [/^Your earlier booking did not go through/, () => 'the one before failed'],
  [
    /^Your earlier booking went through: .* for \$([\d.,]*\d)\. What/,
    ([, sum]) => ({ sums: inMoney(readCents(sum)) }),
  ],
  [/^Your earlier booking went through/, () => 'the one before is done'],
  [
    /^The price has just changed. Your booking costs \$([\d.,]*\d)/,
    ([, sum]) => ({ sums: inMoney(readCents(sum)) }),
  ],
  [/^(Payment successful|The price has just changed)/, () => 'something else'],
];

/** What a person takes a message for. A refusal is in the server's own words, so that is the rest. */
export function understand(words: string): Meaning {
  for (const [pattern, read] of MEANINGS) {
    const found = pattern.exec(words);
    if (found) return read(found);
  }
  return 'it failed';
}
