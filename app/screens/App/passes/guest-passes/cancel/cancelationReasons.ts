/** The server gets the very text. */
export const CANCELATION_REASONS = [
  'I cannot find enough availability',
  'The pass did not meet my expectations',
  'I am uncomfortable with the host',
  'I purchased by accident',
  'I no longer need the pass',
  'Other',
] as const;

/**
 * The union of the exact texts above: `as const` keeps them from widening to string, so a new
 * entry extends this type too.
 */
export type CancelationReason = (typeof CANCELATION_REASONS)[number];
