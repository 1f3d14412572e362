import { convertDecimalToTime } from '@/components/utils/time/clockTimes';

type TimeMode = 'timeInsert' | 'timeNumber' | 'displayFormattedTime' | 'displayTime';

export type FormattedTime = {
  /** Decimal hours, rounded to the half hour; 24 for midnight. NaN for a time that can't be read. */
  timeNumber: number;
  /** "2", or "02:30" */
  displayTimeNumber: string;
  /** "AM" or "PM" */
  timeFormat: string;
  /** "2 PM" */
  displayFormattedTime: string;
  /** "2 pm" */
  displayTime: string;
  /** The time in the form that the server stores. */
  timeInsert: string;
};

const MIDNIGHT = 24;

/** Reads "14:30:00", "02:30 PM" and, in the mode "timeNumber", 14.5. */
export function getFormattedTime(
  time: string | number | null | undefined,
  mode: TimeMode = 'timeInsert',
): FormattedTime {
  const fromNumber = mode === 'timeNumber' && typeof time === 'number' && Number.isFinite(time);
  const text = fromNumber
    ? `${Math.trunc(time)}:${Number.isInteger(time) ? '00' : '30'}:00`
    : String(time ?? '');
  const { hour, minutes } = readClock(text);

  const write = (pattern: string) => convertDecimalToTime(hour + minutes / 60, pattern);
  const displayTimeNumber = write(minutes ? 'hh:mm' : 'h');
  const timeFormat = write('a');
  const displayFormattedTime = `${displayTimeNumber} ${timeFormat}`.trim();
  const isShown = mode === 'displayFormattedTime' || mode === 'displayTime';
  return {
    timeNumber: (hour === 0 ? MIDNIGHT : hour) + (minutes ? 0.5 : 0),
    displayTimeNumber,
    timeFormat,
    displayFormattedTime,
    displayTime: displayFormattedTime.toLowerCase(),
    timeInsert: isShown ? write('HH:mm:ss') : text,
  };
}

const CLOCK = /^\s*(\d{1,2})(?::(\d\d))?(?::\d\d)?\s*(?:(am)|(pm))?\s*$/i;

function readClock(text: string) {
  const [, hours, minutes = '0', am, pm] = CLOCK.exec(text) ?? [];
  const hour = am || pm ? (Number(hours) % 12) + (pm ? 12 : 0) : Number(hours) % MIDNIGHT;
  return { hour, minutes: Number(minutes) };
}
