/*
 * Builds status rows for the pass cards, either from plain reasons or from candidates that carry
 * their own condition.
 */
import type { Status } from './StatusRow';

type Candidate = [type: Status['type'], holds: boolean, row: string];

export const asErrors = (reasons: string[]): Status[] => reasons.map((row) => ({ type: 'error', row }));

/** The rows whose condition holds. */
export const pickRows = (candidates: Candidate[]): Status[] =>
  candidates.filter(([, holds]) => holds).map(([type, , row]) => ({ type, row }));
