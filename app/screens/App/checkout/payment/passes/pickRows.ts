import type { Status } from './StatusRow';

type Candidate = [type: Status['type'], holds: boolean, row: string];

/** Those that hold, in their order. */
export const pickRows = (candidates: Candidate[]): Status[] =>
  candidates.filter(([, holds]) => holds).map(([type, , row]) => ({ type, row }));
