/*
 * Writes the texts of the bar's summary from a search input. getDetailsText joins day, time and
 * guests with bullets, and each part has a fallback, so an empty search still gives three parts.
 * getKindText names a space type in the plural.
 */
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { isValid } from 'date-fns/isValid';
import pluralize from 'pluralize';
import { sumGuests } from '@/components/utils/sumGuests';
import { readDeviceClock } from '@/components/utils/time/deviceClock';
import { arenaForListingType } from '@/domain/listings/type-names/arenaForListingType';
import type { SpaceType } from '@/domain/search/categories/categories';
import { homesAsMansions } from '@/domain/search/categories/replaceText';
import type { DynamicSearchInput } from '@/domain/search/DynamicSearchInput';
import { formatShortDay, getDateAndOffset, readDay } from '@/domain/search/searchDates';
import { writeRangeWithoutMiddle } from '@/domain/search/writeRangeWithoutMiddle';

/** "Pools", "Courts" … */
export function getKindText({ listing_type }: SpaceType) {
  const arena = arenaForListingType(listing_type ?? undefined);
  // The replacement runs last, on the capitalised plural, which is how "home" ends up as
  // "Mansions".
  return homesAsMansions(pluralize(arena.charAt(0).toUpperCase() + arena.slice(1)));
}

/**
 * The first match wins: weekend, then a complete range, then a single day.
 */
function getDateText(input: DynamicSearchInput) {
  const { weekend, date, flexibleStartDate, flexibleEndDate } = input;
  if (weekend) return weekend === 'this_weekend' ? 'This Weekend' : 'Next Weekend';
  // The search goes by the range: a day beside it only marks the middle.
  if (isValid(readDay(flexibleStartDate)) && isValid(readDay(flexibleEndDate))) {
    // 1 to 5 July has a middle day and reads "Jul 03  ±2". 3 to 4 July has none, so
    // writeRangeWithoutMiddle supplies "Jul 3 – 4".
    const { centerDate, offset } = getDateAndOffset(flexibleStartDate, flexibleEndDate);
    return writeRangeWithoutMiddle(input) ?? `${centerDate}  ±${offset}`;
  }

  // A search from a link may bring only half a range.
  const day = readDay(date || flexibleStartDate);
  if (!isValid(day)) return 'Any day';
  // The difference in days is the index: 0 is today, 1 tomorrow. Anything else, such as 2 or -1,
  // finds nothing and gets the written date.
  return ['Today', 'Tomorrow'][differenceInCalendarDays(day, readDeviceClock())] ?? formatShortDay(day);
}

function getTimeText({ flexibleDuration, start_time, end_time }: DynamicSearchInput) {
  if (flexibleDuration) return `${flexibleDuration}hr Deze`;
  // One time alone counts as none, and undefined lets getDetailsText put in the wording of the
  // bar's generation.
  return start_time && end_time ? `${start_time} - ${end_time}` : undefined;
}

function getPartyText(input: DynamicSearchInput) {
  const total = sumGuests(input);
  return total > 0 ? pluralize('guest', total, true) : 'Add guests';
}

export const getDetailsText = (input: DynamicSearchInput, anyTime: string) =>
  [getDateText(input), getTimeText(input) ?? anyTime, getPartyText(input)].join(' • ');
