/*
 * Turns a tier's earnings template and percentage into text pieces, plus flags for an even or a
 * greater result.
 */
import type { GuestTier } from '@/domain/listing-guests/guestDocuments';

/**
 * The spaces belong to the placeholder: splitting removes them, and the middle part brings its
 * own.
 */
const PLACEHOLDER = ' {EARNINGS_AMOUNT} ';

/** The sentence about a tier's earnings in three parts, of which the second is to be highlighted. */
export function buildText(tier: GuestTier | undefined) {
  if (!tier) return { strings: [], isEven: false, isGreater: false };
  const { earningsText, earningsPerc: percent, isTopTenPerc } = tier;
  const [before = '', after] = earningsText.split(PLACEHOLDER);
  // Both flags stay false for the top ten, whatever the percentage.
  const isEven = !isTopTenPerc && percent === 0;
  const isGreater = !isTopTenPerc && percent > 0;

  // A text without the placeholder stays whole, with nothing to highlight.
  if (after === undefined) return { strings: [before], isEven, isGreater };
  if (isTopTenPerc) {
    const strings = [`${before} within the`, ' Top 10% ', after.replace('than Lagunexs ', '')];
    return { strings, isEven, isGreater };
  }
  // The sign becomes a word: -20 reads "20% less".
  const comparison = isEven ? 'is on par' : `${Math.abs(percent)}% ${isGreater ? 'greater' : 'less'}`;
  return { strings: [before, ` ${comparison} `, after], isEven, isGreater };
}
