// A global is slow to reach inside Jest, and the dice roll tens of thousands of times a world.
const { floor, imul } = Math;

/** Chance that falls the same way for the same seed. */
export class Dice {
  private state: number;

  constructor(seed: number) {
    this.state = seed;
  }

  private next(): number {
    this.state = (this.state + 0x9e3779b9) | 0;
    let mixed = imul(this.state ^ (this.state >>> 16), 0x21f0aaad);
    mixed = imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  }

  chance(probability: number): boolean {
    return this.next() < probability;
  }

  /** A whole number, both ends included. */
  between(low: number, high: number): number {
    return low + floor(this.next() * (high - low + 1));
  }

  pick<T>(items: readonly T[]): T {
    const item = items[floor(this.next() * items.length)];
    if (item === undefined) throw new Error('There is nothing to pick from.');
    return item;
  }

  /** Deals in a random order, and repeats an item only when all have been dealt. */
  deck<T>(items: readonly T[]): () => T {
    let left: T[] = [];
    return () => {
      if (left.length === 0) left = items.slice();
      const item = this.pick(left);
      left.splice(left.indexOf(item), 1);
      return item;
    };
  }

  some<T>(items: readonly T[], count: number): T[] {
    const deal = this.deck(items);
    return items.slice(0, count).map(deal);
  }
}
