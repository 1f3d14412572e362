/*
 * Builds the perk lines shown for a pass, in one wording for browsing cards and another for the
 * checkout. Both lists draw on the same small helpers, so hours, guests, times and the holiday
 * exception stay in step. A helper with nothing to say returns an empty array, which the spread
 * drops, or an empty string, which leaves the sentence whole.
 */
import pluralize from 'pluralize';
import { wordForSpace } from '@/components/utils/text/wordForSpace';
import { readClockText, writeShortHour } from '@/components/utils/time/clockTimes';
import type { ListingTypeName } from '@/core/enums/listing';
import { getPassTagline } from '@/domain/passes/kinds/passKindRules';
import type { ListingPass } from '@/domain/passes/listingPassesQueries';
import { getDailyEnd, MIDNIGHT } from './getDailyEnd';
import { describeDays, describeValidDays } from './passDays';

/**
 * Only the first window's start is read, and the end comes from getDailyEnd. With ['between',
 * 'and'], a start gives "between … and …"; without one the words passed in go unused, and the text
 * is "before …" or, if the day also ends at midnight, "any time".
 */
function timesText(pass: ListingPass, [before, between]: [string, string]) {
  const hours = readClockText(pass.availableTimes?.[0]?.from);
  // Empty for midnight, which is no opening time worth naming.
  const from = hours && writeShortHour(hours);
  const to = getDailyEnd(pass);
  if (from) return `${before} ${from} ${between} ${to}`;
  return to === MIDNIGHT ? 'any time' : `before ${to}`;
}

/** Without a limit of its own, a pass covers as many as the space takes. */
const guestsOf = ({ maxGuestCount }: ListingPass, limit = '') =>
  maxGuestCount ? `${limit}${pluralize('guest', maxGuestCount, true)}` : 'your guests';

const hoursPerk = ({ hoursPerMonth }: ListingPass) =>
  hoursPerMonth ? [`Get ${hoursPerMonth} hours free every month`] : [];

/**
 * Begins with its own comma, since callers append it straight to a text. A missing flag counts as
 * not enabled.
 */
const exceptionOf = ({ enabledForHolidays }: ListingPass) => (enabledForHolidays ? '' : ', except holidays');

/** For the cards among which a guest chooses. */
export function checkoutListingPassPerksBrowse(pass: ListingPass, space?: ListingTypeName): string[] {
  const tagline = getPassTagline(pass.type);
  return [
    ...hoursPerk(pass),
    `Access ${describeDays(pass)} ${timesText(pass, ['from', 'to'])}${exceptionOf(pass)}`,
    `Bring ${guestsOf(pass)} free every visit`,
    ...(tagline ? [wordForSpace(tagline, space)] : []),
  ];
}

/** For the checkout, beside the price. */
export function checkoutListingPassPerksCheckout(pass: ListingPass): string[] {
  return [
    ...hoursPerk(pass),
    `Bring ${guestsOf(pass, 'up to ')} free`,
    'Hours roll over up to 3 months as long as pass is active',
    `Valid ${describeValidDays(pass)}${exceptionOf(pass)}`,
    `Reserve any available times ${timesText(pass, ['between', 'and'])}`,
  ];
}
