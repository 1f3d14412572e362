import { useState } from 'react';
import { useToday } from '@/components/utils/time/deviceClock';
import type { TimeText } from '@/components/utils/time/readTime';
import { dayAfter, toDayInZone } from '@/components/utils/time/serverTimes';
import { writeTranslatedDay } from '@/components/utils/time/writeTime';
import type { Zone } from '@/components/utils/time/zones';
import { askServer } from '@/core/graphql/askServer';
import type { PassMonthsQuery } from '@/core/graphql/generated';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useOnReturn } from '@/core/navigation/useOnReturn';
import { couldNotCheck } from '@/core/toast/couldNotCheck';
import { isPaying } from '@/domain/payments/paymentLock';
import { passMonths } from './listingPassesQueries';

/** A month of a pass that is bought now, by the clocks of its space. */
export type PassMonth = {
  /** yyyy-MM-dd, the day on which a renewal would follow. Empty where the server doesn't say it. */
  end: string;
  /** As many as a month promises. */
  hasThirtyDays: boolean;
  /** "Jul 4", if the season cuts the month short: no other follows. */
  lastDay?: string;
};

export const TOO_LATE = "The season ends too soon for another month, so this pass can't be brought back now.";

const FOUR_WEEKS = 28;
const WHOLE_MONTH = 31;

function readMonth(start: string, passExpiration: TimeText, zone: Zone): PassMonth {
  const end = toDayInZone(passExpiration, zone);
  const isCutShort = !!end && end < dayAfter(start, FOUR_WEEKS);
  return {
    end,
    hasThirtyDays: !end || end === dayAfter(start, WHOLE_MONTH),
    lastDay: isCutShort ? writeTranslatedDay(end, 'Jul 4') : undefined,
  };
}

/**
 * Without a `month`, nobody knows yet whether it renews: promise neither, and sell nothing. Null is one that did not load.
 * Where the server doesn't say its end, it counts as whole. It begins today, or once what is `paidUntil` then is over.
 */
export function usePassMonth(listingId: number, passId: string, paidUntil?: TimeText) {
  const client = useApolloClient();
  const variables = { listingId, input: { listingId, includeV3Passes: true } };
  const { data, loading, error, reload } = useQuery(passMonths, {
    variables,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  useOnReturn(() => !isPaying() && reload());
  const zone = data?.poolPublic?.time_zone;

  // An answer is judged by its own day, so that what is shown stays until the next one comes.
  const today = useToday(zone);
  const [askedOn, setAskedOn] = useState(today);
  if (!loading && askedOn !== today) setAskedOn(today);
  const start = paidUntil ? toDayInZone(paidUntil, zone) : askedOn;

  const read = ({ listingPassesV2: rows }: PassMonthsQuery) =>
    readMonth(start, rows.find(({ id }) => String(id) === passId)?.passExpiration, zone);
  const month = error || !data ? undefined : read(data);
  const hasFailed = !!error && !loading;

  /** Asked just before the payment: the host may have closed since. The screen draws this answer, too. */
  async function findMonthNews(): Promise<string | undefined> {
    const answer = await askServer(client, passMonths, variables);
    if (!answer) return couldNotCheck('how long your pass would last');
    const { end, lastDay } = read(answer);
    if (!end || lastDay === month?.lastDay) return undefined;
    if (paidUntil && lastDay) return TOO_LATE;
    return `Your pass would now last until ${writeTranslatedDay(end, 'Jul 4')}. Please take a look, then confirm again.`;
  }

  return {
    month: hasFailed ? null : month,
    /** Nobody can add a month that the season cuts short to one that still runs. */
    isTooLate: !!paidUntil && !!month?.lastDay,
    problem: hasFailed ? "We couldn't check how long your pass would last." : undefined,
    retry: reload,
    findMonthNews,
  };
}
