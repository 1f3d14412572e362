import { dayAfter, toDayInZone } from '@/components/utils/time/serverTimes';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { passMonths } from './listingPassesQueries';

/** A month of a pass that is bought now, by the clocks of its space. */
export type PassMonth = {
  /** yyyy-MM-dd, the day on which a renewal would follow. Empty where the server doesn't say it. */
  end: string;
  /** "Jul 4", if the season cuts the month short: no other follows. */
  lastDay?: string;
};

const FOUR_WEEKS = 28;

function readMonth(passExpiration: string | null | undefined, zone: Zone): PassMonth {
  const end = toDayInZone(passExpiration, zone);
  const isCutShort = !!end && end < dayAfter(toDayInZone(Date.now(), zone), FOUR_WEEKS);
  return { end, lastDay: isCutShort ? writeTranslatedDay(end, 'Jul 4') : undefined };
}

/** Without a `month`, nobody knows yet whether it renews: promise neither, and sell nothing. */
export function usePassMonth(listingId: number, passId: string) {
  const { data, loading, error, reload } = useQuery(passMonths, {
    variables: { listingId, input: { listingId, includeV3Passes: true } },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  const answer = error ? undefined : data;
  const row = answer?.listingPassesV2.find(({ id }) => String(id) === passId);

  return {
    month: answer && readMonth(row?.passExpiration, answer.poolPublic?.time_zone),
    problem: error && !loading ? "We couldn't check how long your pass would last." : undefined,
    retry: reload,
  };
}
