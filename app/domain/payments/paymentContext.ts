/**
 * For a request that may charge a card, whose sender tells of a failure itself. A bank takes its time, but Android
 * would wait for ever on a dead connection, and nobody could pay or leave meanwhile.
 */
export const paymentContext = { skipGenericErrorHandler: true, timeoutMs: 60_000 };
