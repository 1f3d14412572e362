/**
 * Pages count from 0, and `onTurn` gets 1 for the next, -1 for the previous.
 */
export type PageArrowsProps = { page: number; count: number; onTurn(step: 1 | -1): void };
