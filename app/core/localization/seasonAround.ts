/** The first and the last day, each at local midnight. */
export type Season = { startDate: Date; endDate: Date };

/** The span of a yearly season that is under way today, or else the next one. January is month 1. */
export function seasonAround(
  { firstMonth, months }: { firstMonth: number; months: number },
  today = new Date(),
): Season {
  const monthsSinceStart = (today.getMonth() + 1 - firstMonth + 12) % 12;
  const start = today.getMonth() - monthsSinceStart + (monthsSinceStart < months ? 0 : 12);
  return {
    startDate: new Date(today.getFullYear(), start, 1),
    endDate: new Date(today.getFullYear(), start + months, 0),
  };
}
