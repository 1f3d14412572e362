import { toDayText } from '@/components/utils/time/serverTimes';
import { wholeHours } from './wholeHours';

type Day = {
  date: string;
  /** The hours that are taken, whatever the name says. */
  availableTimes: readonly number[];
};

/** From this hour on, what is left of today counts in place of the whole day. */
const DAY_UNDER_WAY_HOUR = 8;

/** The dates on which no two consecutive hours of `hours` are open. */
export function getCompletelyBlockedDays(
  days: readonly Day[] | null | undefined,
  hours: readonly number[],
  listing: { advance_notice?: number | null },
): string[] {
  const now = new Date();
  const today = toDayText(now);
  const earliest = Math.ceil(now.getHours() + 1 + (listing.advance_notice ?? 0));
  const hoursToday = now.getHours() < DAY_UNDER_WAY_HOUR ? hours : wholeHours(earliest, Math.max(...hours));

  const isBlocked = ({ date, availableTimes: taken }: Day) => {
    const open = (date === today ? hoursToday : hours).filter((hour) => !taken.includes(hour));
    return !open.some((hour) => open.includes(hour + 1));
  };
  return (days ?? []).filter(isBlocked).map(({ date }) => date);
}
