/** In milliseconds. Random, so that a server that has just come back is not asked by everybody at once. */
export const pauseBeforeRetry = (retry: number) => Math.random() * Math.min(1500, 250 * 2 ** retry);
