import { normalizeTag } from '@/core/onboarding/mergeItems';

/**
 * A tag is kept as its option's value. Where the host said how many there are, the number follows in brackets:
 * "Lounge chairs(4)".
 */

/** How many of it there are: one, where nobody counted. */
export const getCountFromStored = (tag: string) => Number(/\((\d+)\)$/.exec(tag)?.[1] ?? 1);

export const writeTag = (value: string, count: number) => `${value}(${count})`;

/** An option's own value may end in a number in brackets too. */
export const isTagOf = (value: string) => (tag: string) => tag === value || normalizeTag(tag) === value;
