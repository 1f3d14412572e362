/**
 * Ties each status a score can have to the words shown for it; the type follows the object's keys,
 * so a new status fails to compile until it has a label.
 */
export const BookabilityScoreStatus = {
  AT_RISK: 'AT_RISK',
  NEEDS_WORK: 'NEEDS_WORK',
  GOOD: 'GOOD',
  GREAT: 'GREAT',
  EXCELLENT: 'EXCELLENT',
} as const;

export type BookabilityScoreStatus = keyof typeof BookabilityScoreStatus;

export const BOOKABILITY_SCORE_STATUS_LABELS: Record<BookabilityScoreStatus, string> = {
  AT_RISK: 'At risk',
  NEEDS_WORK: 'Needs work',
  GOOD: 'Decent score',
  GREAT: 'Great score',
  EXCELLENT: 'Excellent score',
};
