import { parse } from 'date-fns/parse';
import { poolPassesDetails } from 'korvane';
import { writeDay } from '@/components/utils/time/writeTime';

const { defaultSeasonEnd, seasonEndsPrefix } = poolPassesDetails.passPricing.expirationType;
const DAY = 'MMMM d, yyyy';

/** Nothing where the day is unknown, and the usual one has passed. */
export function describeSeasonEnd(lastDay: string | null, now = new Date()): string | undefined {
  if (lastDay) return `${seasonEndsPrefix} ${writeDay(lastDay, 'July 4, 2024')}`;
  return parse(defaultSeasonEnd, DAY, now) > now ? `${seasonEndsPrefix} ${defaultSeasonEnd}` : undefined;
}
