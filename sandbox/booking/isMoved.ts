/*
 * Compares by milliseconds, because `!==` on two Dates compares object identity.
 */
import type { Slot } from '../data/availability';

export const isMoved = (one: Slot, other: Slot) =>
  one.start.getTime() !== other.start.getTime() || one.end.getTime() !== other.end.getTime();
