/** Chance that can be repeated: the same seed always falls the same way. */
export class Dice {
  constructor(private state: number) {}

  /** At least 0, and less than 1. */
  roll(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  }

  /** A whole number from `least` to `most`. */
  from = (least: number, most: number) => least + Math.floor(this.roll() * (most - least + 1));

  isLucky = (chance: number) => this.roll() < chance;

  pick<Choice>(choices: readonly Choice[]): Choice {
    const chosen = choices[this.from(0, choices.length - 1)];
    if (chosen === undefined) throw new Error('There is nothing to choose from.');
    return chosen;
  }
}
