/**
 * Wording for an empty result: the finding, then a suggestion.
 */
export const NOTHING_HERE = 'Nothing in this area';
export const TRY_ELSEWHERE = 'Try a different location or adjusting your filters';
