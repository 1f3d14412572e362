/** What a block does besides if a host has given it, for them to read before. */
export const BLOCKING_AS_HOST = 'If they hold a monthly pass for your space, it ends and is refunded.';
