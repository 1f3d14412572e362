import { format } from 'date-fns/format';
import { parse } from 'date-fns/parse';
import { parseISO } from 'date-fns/parseISO';
import { poolPassesDetails } from 'korvane';

const { defaultSeasonEnd, seasonEndsPrefix } = poolPassesDetails.passPricing.expirationType;
const DAY = 'MMMM d, yyyy';

/** Nothing where the day is unknown, and the usual one has passed. */
export function describeSeasonEnd(lastDay: string | null, now = new Date()): string | undefined {
  if (lastDay) return `${seasonEndsPrefix} ${format(parseISO(lastDay), DAY)}`;
  return parse(defaultSeasonEnd, DAY, now) > now ? `${seasonEndsPrefix} ${defaultSeasonEnd}` : undefined;
}
