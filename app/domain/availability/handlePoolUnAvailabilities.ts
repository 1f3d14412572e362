import { wholeHours } from './wholeHours';

type Day = {
  /** The hours that the host has blocked, each as "09:00:00". */
  poolUnAvailabilities?: readonly { date: string; time: string }[] | null;
  /** Only the hour counts: "09:30", 9.5 and 9 are the same. */
  startTime: string | number;
  endTime: string | number;
  date: string;
  /** From `getBookingsTimes`. */
  bookingTimes: readonly number[];
};

const hourOf = (time: string | number) => Number.parseInt(String(time), 10);

/** Whether more than one hour of the day is neither blocked nor booked. */
export function handlePoolUnAvailabilities({
  poolUnAvailabilities,
  startTime,
  endTime,
  date,
  bookingTimes,
}: Day): boolean {
  const blocked = (poolUnAvailabilities ?? []).filter((entry) => entry.date === date).map(({ time }) => time);
  const isFree = (hour: number) =>
    !blocked.includes(`${String(hour).padStart(2, '0')}:00:00`) && !bookingTimes.includes(hour);
  return wholeHours(hourOf(startTime), hourOf(endTime)).filter(isFree).length > 1;
}
