/**
 * Splits a disclaimer into runs with their own decoration, whose texts, joined in order, give the
 * disclaimer back unchanged.
 */
export type DisclaimerRun = { text: string; underline: boolean; strikethrough: boolean };

/**
 * Only the word has a capturing group, so a match without it is a price. The word boundaries leave
 * "terminal" alone, and cents need two digits: "$5.5" gives "$5".
 */
const TERMS_OR_PRICE = /\b(terms?)\b|[$€£][\d,]+(?:\.\d{2})?/gi;

const plain = (text: string): DisclaimerRun => ({ text, underline: false, strikethrough: false });

/** Underlines "terms" and strikes the second price: a disclaimer names the offer, then what it replaces. */
export function parseDisclaimer(disclaimer: string): DisclaimerRun[] {
  const runs: DisclaimerRun[] = [];
  let position = 0;
  let prices = 0;

  for (const match of disclaimer.matchAll(TERMS_OR_PRICE)) {
    const [text, terms] = match;
    const isPrice = terms === undefined;
    if (isPrice) prices += 1;
    if (match.index > position) runs.push(plain(disclaimer.slice(position, match.index)));
    runs.push({ text, underline: !isPrice, strikethrough: isPrice && prices === 2 });
    position = match.index + text.length;
  }

  // An empty disclaimer still gives one empty run, so the result is never an empty list.
  if (position < disclaimer.length || runs.length === 0) runs.push(plain(disclaimer.slice(position)));
  return runs;
}
