/** What a block does besides if a host has given it, for them to read before. */
export const BLOCKING_AS_HOST =
  'Visits that they have booked stand, but they can cancel them for a full refund. If they hold a monthly pass for your space, it ends and is refunded.';
