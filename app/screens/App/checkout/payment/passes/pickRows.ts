import type { Status } from './StatusRow';

type Candidate = [type: Status['type'], holds: boolean, row: string];

/** The rows whose condition holds. */
export const pickRows = (candidates: Candidate[]): Status[] =>
  candidates.filter(([, holds]) => holds).map(([type, , row]) => ({ type, row }));
