/**
 * Gives the list no key handlers, so `_scroll` is never called.
 */
export const invertedKeys = (_scroll: (distance: number) => void): object => ({});
