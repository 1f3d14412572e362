type Slot<Time> = { start: Time; end: Time };
type Run<Time> = Slot<Time> & { slots: Slot<Time>[] };

/** Decimal hours of a day. */
export type Stretch = Slot<number>;

/**
 * Free time without its seams: slots that touch or overlap become one run, in order of their starts. `read` makes
 * times comparable; `goesOn` can ask for more than that no gap lies between an end and the next start.
 */
export function joinFreeTime<Time>(
  slots: readonly Slot<Time>[],
  read: (time: Time) => number,
  goesOn = (end: Time, start: Time) => read(end) >= read(start),
): Run<Time>[] {
  const runs: Run<Time>[] = [];
  for (const slot of [...slots].sort((one, other) => read(one.start) - read(other.start))) {
    const run = runs.at(-1);
    if (run && goesOn(run.end, slot.start)) {
      run.slots.push(slot);
      if (read(slot.end) > read(run.end)) run.end = slot.end;
    } else runs.push({ start: slot.start, end: slot.end, slots: [slot] });
  }
  return runs;
}

/** Until when free time goes on from an hour without a gap; that hour, where none does. */
export const getFreeUntil = (free: readonly Stretch[], hour: number) =>
  joinFreeTime(free, Number).find(({ start, end }) => start <= hour && hour <= end)?.end ?? hour;
