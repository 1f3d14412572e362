import type { Availability, DayBlock } from '../data/Listing';

export const isAllDay = ({ from, to }: Pick<DayBlock, 'from' | 'to'>) => from <= 0 && to >= 24;

/** Nothing is left of the day for guests. */
export const closesDay = ({ from, to }: DayBlock, { opens, closes }: Availability) =>
  from <= opens && closes <= to;

/** Hours that touch or overlap are one block. A day that is blocked whole keeps its blocked hours beside it. */
export function withBlock(blocks: readonly DayBlock[], added: DayBlock): DayBlock[] {
  const joins = (other: DayBlock) =>
    other.day === added.day &&
    isAllDay(other) === isAllDay(added) &&
    other.from <= added.to &&
    added.from <= other.to;
  const joined = blocks.filter(joins);
  const whole = {
    ...added,
    from: Math.min(added.from, ...joined.map(({ from }) => from)),
    to: Math.max(added.to, ...joined.map(({ to }) => to)),
  };
  return [...blocks.filter((other) => !joins(other)), whole];
}
