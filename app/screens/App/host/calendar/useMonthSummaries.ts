import { endOfMonth, startOfMonth } from 'date-fns';
import { useLayoutEffect } from 'react';
import { toDayText } from '@/components/utils/time/serverTimes';
import { useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { reportError } from '@/core/toast/notifyError';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { calendarStore } from './calendarStore';
import { summaryScheduleForListing } from './scheduleDocuments';

/** Brings what a host sees of a month's days into the calendar store, from today on. */
export function useMonthSummaries(listing: HostListing | undefined, month: Date, today: string) {
  const firstDay = toDayText(startOfMonth(month));
  const input = {
    listingId: listing?.id ?? '',
    from: firstDay < today ? today : firstDay,
    to: toDayText(endOfMonth(month)),
    offset: getListingTzOffset(listing?.time_zone),
  };
  const report = (error: unknown) =>
    reportError('Calendar v2 - Error on summaryScheduleForListing query', error, input);

  const { data, loading, error, refetch } = useQuery(summaryScheduleForListing, {
    ...loadAnew,
    // A month that was on screen before stays readable while it is asked for again.
    fetchPolicy: 'cache-and-network',
    variables: { input },
    skip: !listing,
    onError: report,
    onCompleted({ summaryScheduleForListing: answer }) {
      if (answer.__typename !== 'GetSummaryScheduleForListingResponse') report(answer);
    },
  });
  const answer = data?.summaryScheduleForListing;
  const summaries =
    answer?.__typename === 'GetSummaryScheduleForListingResponse' ? answer.summaries : undefined;

  // Before the days are painted, which would all look open without.
  useLayoutEffect(() => {
    if (summaries) {
      calendarStore.getState().setSummaries(Object.fromEntries(summaries.map((each) => [each.day, each])));
    }
  }, [summaries]);

  return {
    isLoading: loading && !summaries,
    hasFailed: !!listing && !loading && (!!error || !summaries),
    refresh: async () => {
      if (listing) await refetch().catch(() => undefined);
    },
  };
}
