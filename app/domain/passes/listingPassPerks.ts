import { convertNumberToTimeString, convertTimeToDecimal } from '@/components/utils/time/clockTimes';
import { DateTimeFormats } from '@/components/utils/time/DateTimeFormats';
import { TimeType } from '@/core/enums/passes';
import type { ListingPass } from './listingPassesQueries';
import { getPassTagline } from './passKindRules';

/** When a listing opens or closes, as "HH:mm:ss". */
type Clock = string | null | undefined;

const LAST_MINUTE = 23 + 59 / 60;

/** "7am", "7:15pm". Nothing for midnight, which is no opening time worth naming. */
function clockText(time: Clock) {
  const hours = convertTimeToDecimal(time, DateTimeFormats.TIME);
  // The latest closing time that a host can choose.
  if (hours >= LAST_MINUTE) return '12am';
  return convertNumberToTimeString(hours, { format: Number.isInteger(hours) ? 'haaa' : 'h:mmaaa' });
}

function timesText(pass: ListingPass, opens: Clock, closes: Clock, [before, between]: [string, string]) {
  const isForMornings = pass.timeType === TimeType.MORNINGS;
  const from = clockText(opens);
  const to = isForMornings ? '11am' : clockText(closes);
  if (from && to) return `${before} ${from} ${between} ${to}`;
  return isForMornings ? 'before 11am' : 'any time';
}

const hoursPerk = ({ hoursPerMonth }: ListingPass) =>
  hoursPerMonth ? [`Get ${hoursPerMonth} hours free every month`] : [];

/** On the cards among which a guest chooses. */
export function checkoutListingPassPerksBrowse(pass: ListingPass, opens?: Clock, closes?: Clock): string[] {
  const days = pass.enabledForWeekends ? 'Access weekdays & weekends' : 'Access Mon-Thursday';
  const tagline = getPassTagline(pass.type);
  return [
    ...hoursPerk(pass),
    `${days} ${timesText(pass, opens, closes, ['from', 'to'])}`,
    `Bring ${pass.maxGuestCount ?? 0} guests free every visit`,
    ...(tagline ? [tagline] : []),
  ];
}

/** Beside the price, where a guest buys the pass. */
export function checkoutListingPassPerksCheckout(pass: ListingPass, opens?: Clock, closes?: Clock): string[] {
  const days = pass.enabledForWeekends ? 'Valid any day' : 'Valid any weekday (Mon - Thu)';
  return [
    ...hoursPerk(pass),
    `Bring up to ${pass.maxGuestCount ?? 0} guests free`,
    'Hours roll over up to 3 months as long as pass is active',
    pass.enabledForHolidays ? days : `${days}, except holidays`,
    `Reserve any available times ${timesText(pass, opens, closes, ['between', 'and'])}`,
  ];
}
