import { useState } from 'react';
import type { DetailedScheduleForListingQuery } from '@/core/graphql/generated';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { loadAnew } from '@/core/graphql/loadAnew';
import { isDeepEqual } from '@/core/isDeepEqual';
import { reportError } from '@/core/toast/notifyError';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import {
  type DetailedSchedule,
  detailedScheduleForListing,
  type OverrideInput,
} from '@/screens/App/host/calendar/scheduleDocuments';

const SUCCESS = 'GetDetailScheduleForListingResponse';

/** Which may no longer be those on screen. */
export type AskedDays = Pick<OverrideInput, 'days' | 'listingId'>;

/** What is set and what happens on some days of a listing. */
export function useDetailedSchedule(listing: HostListing | null, days: string[]) {
  const client = useApolloClient();
  const [deletedIds, setDeletedIds] = useState<string[]>([]);
  const isAsked = !!listing && days.length > 0;
  const input = { listingId: listing?.id ?? '', days, offset: getListingTzOffset(listing?.time_zone) };

  const report = (error: unknown) =>
    reportError('Calendar v2 - Error on detailedScheduleForListing query', error, input);
  const { data, previousData, loading, observable, reload, updateQuery } = useQuery(
    detailedScheduleForListing,
    {
      ...loadAnew,
      // Something may have changed since the last question left.
      context: { ...loadAnew.context, queryDeduplication: false },
      variables: { input },
      skip: !isAsked,
      onError: report,
      onCompleted: ({ detailedScheduleForListing: answer }) => {
        if (answer.__typename !== SUCCESS) report(answer);
      },
    },
  );

  /** Asks anew without a word, and leaves what is shown if that fails. Resolves to what there is. */
  const lookAgain = ({ listingId, days: asked }: AskedDays) =>
    client
      .query({
        query: detailedScheduleForListing,
        variables: { input: { ...observable.variables.input, listingId, days: asked } },
        fetchPolicy: 'network-only',
        context: loadAnew.context,
      })
      .then(
        ({ data: found }) => read(found),
        () => undefined,
      );

  /** Takes the schedule that a save has answered with, if it still tells of the days on screen. */
  function show(saved: DetailedSchedule, sent: OverrideInput) {
    const shown = observable.variables.input;
    const isLatest =
      shown.listingId === sent.listingId &&
      isDeepEqual(shown.days, sent.days) &&
      !observable.getCurrentResult().loading;
    if (!isLatest) return reload();
    updateQuery(() => ({ detailedScheduleForListing: { ...saved, __typename: SUCCESS } }));
  }

  /** The server may still name a block that it has just deleted. */
  const withoutDeleted = (answer: DetailedSchedule | undefined) =>
    answer && {
      ...answer,
      schedules: answer.schedules.map((day) => ({
        ...day,
        events: day.events.filter(({ unavailabilityEventId: id }) => !id || !deletedIds.includes(String(id))),
      })),
    };
  const schedule = withoutDeleted(read(data));
  // Once a day has left the selection, the list stands until the new one has come.
  const listed = schedule ?? (loading ? withoutDeleted(read(previousData)) : undefined);

  return {
    schedule,
    listedDays: listed?.schedules,
    isLoading: loading,
    hasFailed: isAsked && !loading && !schedule,
    reload,
    lookAgain,
    show,
    forgetBlock: (id: string) => setDeletedIds((ids) => [...ids, id]),
  };
}

function read(data: DetailedScheduleForListingQuery | undefined): DetailedSchedule | undefined {
  const answer = data?.detailedScheduleForListing;
  return answer?.__typename === SUCCESS ? answer : undefined;
}
