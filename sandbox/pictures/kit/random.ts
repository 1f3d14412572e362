/**
 * Makes repeatable random numbers from keys, and helps with lists by index. `state` is private to
 * each generator and moves on with every draw, so the order of calls decides who gets which
 * number.
 */
export type Random = ReturnType<typeof createRandom>;

/** The same keys give the same sequence, on every machine. */
export function createRandom(...keys: (string | number)[]) {
  let state = 2166136261;
  for (const letter of keys.join('/')) state = Math.imul(state ^ letter.charCodeAt(0), 16777619);

  function next(): number {
    state = (state + 0x9e3779b9) | 0;
    let bits = Math.imul(state ^ (state >>> 16), 0x21f0aaad);
    bits = Math.imul(bits ^ (bits >>> 15), 0x735a2d97);
    // The shift makes the bits unsigned, so the result runs from 0 to just under 1 and `pick`
    // cannot step past its last item.
    return ((bits ^ (bits >>> 15)) >>> 0) / 2 ** 32;
  }

  return {
    between: (low: number, high: number) => low + next() * (high - low),
    around: (spread: number) => (next() * 2 - 1) * spread,
    chance: (probability: number) => next() < probability,
    pick: <T>(choices: readonly T[]) => cycle(choices, Math.floor(next() * choices.length)),
  };
}

/** The item at `index`, starting over past the end. */
export function cycle<T>(items: readonly T[], index: number): T {
  return items[index % items.length] as T;
}

export function times<T>(count: number, make: (index: number) => T): T[] {
  return Array.from({ length: count }, (_, index) => make(index));
}
