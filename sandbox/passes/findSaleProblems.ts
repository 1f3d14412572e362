/*
 * Compares the terms of a pass with the opening days, hours and pricing of its listing. The checks
 * are independent and run together, so the host gets the messages of those that fail at once, and
 * an empty list means that nothing stands in the way.
 */
import { isLive, type Listing } from '../data/Listing';
import type { HostPass } from '../data/Pass';
import { isDaily } from '../pricing/rates';
import { windowOf } from './passTimes';
import { isTyped, limitsOf } from './typedPassLimits';

export const BY_THE_DAY = 'A space that is rented out by the day cannot have passes by the hour.';

/** Why guests could not use a pass that they buy now. What is on sale already may wait for a paused space. */
export function findSaleProblems(
  pass: Pick<HostPass, 'days' | 'hours' | 'type'>,
  listing: Listing,
  current: HostPass | undefined,
): string[] {
  const { days, minHours } = listing.availability;
  const limits = isTyped(pass.type) ? limitsOf[pass.type] : { leastDays: 1, leastHours: 1 };
  // The stricter of the two decides: with a type limit of 1 and a shortest visit of 4 hours, a
  // window from 9 to 12 is too short.
  const leastHours = Math.max(limits.leastHours, minHours);
  const { from, to } = windowOf(pass, listing);
  const openDays = pass.days.filter((day) => days.includes(day)).length;
  const problems: [isWrong: boolean, message: string][] = [
    [isDaily(listing.pricing), BY_THE_DAY],
    [
      !isLive(listing) && current?.state !== 'ACTIVE',
      'Your space is not online, so nobody could use the pass.',
    ],
    [
      to - from < leastHours,
      `Your space is open for less than ${leastHours} hours in the time of this pass.`,
    ],
    [
      openDays < limits.leastDays,
      `Your space is open on ${openDays} of the days of this pass. It takes at least ${limits.leastDays}.`,
    ],
  ];
  return problems.flatMap(([isWrong, message]) => (isWrong ? [message] : []));
}
