/** A phone has no such key. */
export function useEscapeKey(_onEscape: (() => void) | undefined) {}
