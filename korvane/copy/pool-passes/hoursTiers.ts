/**
 * Sets out the tiers of monthly hours and their wording, built once on load.
 */
export type HoursTier = {
  min: number;
  /** The top tier has none. */
  max?: number;
  description: string;
  descriptionPrefix: string;
  descriptionAmount: string;
};

const SWIMMER = '\u{1F3CA}';
/**
 * Several code points drawn as one emoji. Without the zero-width joiner it would fall apart into
 * two.
 */
const MERMAID = '\u{1F9DC}\u200D\u2640\uFE0F';

/**
 * Builds the sentence from its parts so that they can't disagree. The prefix ends at 'for',
 * without a space, so whoever joins the parts has to add one.
 */
function describe(mark: string, descriptionAmount: string) {
  const descriptionPrefix = `${mark} Great for`;
  return { description: `${descriptionPrefix} ${descriptionAmount}`, descriptionPrefix, descriptionAmount };
}

/**
 * Both bounds are inclusive and meant for whole hours: 7 is in the first tier, 8 in the second.
 * Ranges must not overlap, as `findHoursTier` returns the first match.
 */
export const HOURS_TIERS: readonly HoursTier[] = [
  { min: 4, max: 7, ...describe(SWIMMER, '2 swims a month') },
  { min: 8, max: 12, ...describe(SWIMMER, 'a swim every week') },
  { min: 13, max: 15, ...describe(SWIMMER, '~6 swims/month') },
  { min: 16, max: 24, ...describe(MERMAID, '~2 swims/week') },
  { min: 25, ...describe(MERMAID, 'daily swims') },
];
