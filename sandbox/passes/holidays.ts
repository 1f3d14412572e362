import type { Country } from '../data/countries';
import { DAY, dayText } from '../data/time';

/** Those that fall on the same date each year, as MM-dd. */
const dates: Record<Country, string[]> = {
  US: ['01-01', '06-19', '07-04', '11-11', '12-25'],
  CA: ['01-01', '07-01', '09-30', '12-25', '12-26'],
  AU: ['01-01', '01-26', '04-25', '12-25', '12-26'],
  NZ: ['01-01', '01-02', '02-06', '04-25', '12-25', '12-26'],
};

/** Days are counted as `dayIn` does. */
export const isHoliday = (country: Country, day: number) => dates[country].includes(dayText(day).slice(5));

/** As yyyy-MM-dd, over the year from this day on. */
export function holidaysFrom(country: Country, day: number): string[] {
  const year = new Date(day * DAY).getUTCFullYear();
  return [year, year + 1]
    .flatMap((each) => dates[country].map((date) => `${each}-${date}`))
    .filter((date) => date >= dayText(day) && date < dayText(day + 365));
}
