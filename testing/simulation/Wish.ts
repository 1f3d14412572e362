/** What somebody knows of a thing that they have asked for. */
export type Knowledge = 'nothing' | 'it failed' | 'it is done' | 'it is unsure';

/** As the marketplace's books have it. */
export interface Truth {
  /** Absent where it has been done and undone since: then either is true. */
  isDone?: boolean;
  /** What it cost, or gave back. */
  sums?: string;
}

/** A thing that a person asks for by a press, and may ask for again as long as they don't have it. */
export interface Wish {
  /** Tells it from every other one. */
  name: string;
  knows: Knowledge;
  /** What the person was told that it costs, or gives back. Absent where nobody has named it. */
  sums?: string;
  readTruth(): Truth;
  /** Looks at the screen that shows it, where there is one. Otherwise only messages tell. */
  look?(): Promise<Knowledge>;
  /** Looks for it after a sign-out, which takes away the message that would have told. */
  find?(): Promise<Knowledge>;
}

/** Holds what is true right after a press. If something later changes it, any belief about it is right. */
export function holdTruth(readTruth: () => Truth): () => Truth {
  const held = readTruth();
  return () => (readTruth().isDone === held.isDone ? held : {});
}

const isOpen = ({ knows }: Wish) => knows === 'nothing' || knows === 'it is unsure';

/** After two presses at two prices, nobody knows which one was paid until the app says so. */
function chooseSums(before: Wish, { sums = before.sums }: Pick<Wish, 'sums'>) {
  return sums === before.sums || !isOpen(before) ? sums : undefined;
}

/** All that one person has asked for, and how far it agrees with what is so. */
export class Wishes {
  private readonly all: Wish[] = [];

  /** Takes up an earlier wish of that name, unless it is known to be done. Without `sums`, the earlier ones stay. */
  begin(wish: Omit<Wish, 'knows'>): Wish {
    const before = this.all.find(({ name, knows }) => name === wish.name && knows !== 'it is done');
    if (before) return Object.assign(before, { sums: chooseSums(before, wish), knows: 'nothing' });
    const begun: Wish = { ...wish, knows: 'nothing' };
    this.all.push(begun);
    return begun;
  }

  /** The latest that nothing is known of, whose name begins like that, for that sum. */
  findOpen = (except?: Wish, about = '', sums?: string) =>
    this.all.findLast(
      (wish) =>
        isOpen(wish) &&
        wish !== except &&
        wish.name.startsWith(about) &&
        (!sums || !wish.sums || wish.sums === sums),
    );

  /** `act` is the same person's, on another phone. What failed here and is done by that proves nobody wrong. */
  async doElsewhere<T>(act: () => Promise<T>): Promise<T> {
    const failed = this.all.filter((wish) => wish.knows === 'it failed' && wish.readTruth().isDone === false);
    const result = await act();
    for (const wish of failed)
      if (wish.readTruth().isDone) Object.assign(wish, { knows: 'it is done', sums: undefined });
    return result;
  }

  learn(wish: Wish | undefined, knows: Wish['knows']) {
    if (!wish) return;
    wish.knows = knows;
    const [hours] = /^book .* with /.exec(wish.name) ?? [];
    if (!hours || knows !== 'it is done') return;
    // Nobody can have the same hours twice.
    for (const other of this.all)
      if (isOpen(other) && other.name.startsWith(hours)) other.knows = 'it failed';
  }

  findNamed = (name: string) => this.all.findLast((wish) => wish.name === name);

  /** Of all that has been asked for so far. */
  expectNoMessages() {
    for (const wish of this.all) if (isOpen(wish)) wish.look ??= wish.find;
  }

  async lookAgain() {
    for (const wish of this.all) if (isOpen(wish) && wish.look) wish.knows = await wish.look();
  }

  findLies(): string[] {
    return this.all.flatMap((wish) => {
      const { name, knows, sums } = wish;
      const truth = wish.readTruth();
      if (isOpen(wish)) return `Nobody said what came of this: ${name}.`;
      if (knows === 'it is done' && truth.isDone === false)
        return `This was said to be done, and is not: ${name}.`;
      if (knows === 'it failed' && truth.isDone) return `This was said to have failed, and is done: ${name}.`;
      if (truth.isDone && sums && sums !== truth.sums)
        return `${sums} was named, and it is ${truth.sums}: ${name}.`;
      return [];
    });
  }
}
