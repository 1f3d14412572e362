import { convertDecimalToTime } from '@/components/utils/time/clockTimes';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';

export type Visit = {
  /** yyyy-MM-dd */
  date: string;
  /** Decimal hours; 0 is midnight. */
  startTime?: number | null;
  endTime?: number | null;
};

function formatHours({ startTime, endTime }: Omit<Visit, 'date'>) {
  const times = [startTime, endTime].flatMap((hours) => (hours == null ? [] : convertDecimalToTime(hours)));
  return times.join(' to ');
}

const NON_BREAKING_SPACE = '\u00a0';

/** "Saturday, July 4 • 1:30 PM to 3:30 PM", on two lines where it does not fit on one. */
export const formatVisit = ({ date, ...hours }: Visit) =>
  [writeTranslatedDay(date, 'Thursday, July 4'), formatHours(hours).replaceAll(' ', NON_BREAKING_SPACE)]
    .filter(Boolean)
    .join(' • ');
