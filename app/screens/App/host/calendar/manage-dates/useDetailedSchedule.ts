import { useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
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

/** Loads the detailed schedule of some days of a listing. */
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
      variables: { input },
      skip: !isAsked,
      onError: report,
      onCompleted: ({ detailedScheduleForListing: answer }) => {
        if (answer.__typename !== SUCCESS) report(answer);
      },
    },
  );

  /**
   * Asks the server once more without showing a loader or an error, for days that may no longer be selected. Resolves to
   * undefined if that fails.
   */
  const lookAgain = async (asked: string[]) =>
    read(await askServer(client, detailedScheduleForListing, { input: { ...input, days: asked } }));

  /** Shows the schedule that a save has returned, if those days are still selected. */
  function show(saved: DetailedSchedule, sent: OverrideInput) {
    const isLatest =
      isDeepEqual(observable.variables.input.days, sent.days) && !observable.getCurrentResult().loading;
    if (!isLatest) return reload();
    updateQuery(() => ({ detailedScheduleForListing: { ...saved, __typename: SUCCESS } }));
  }

  /** The server may still list a block that it has just deleted. */
  const withoutDeleted = (answer: DetailedSchedule | undefined) =>
    answer && {
      ...answer,
      schedules: answer.schedules.map((day) => ({
        ...day,
        events: day.events.filter(({ unavailabilityEventId: id }) => !id || !deletedIds.includes(String(id))),
      })),
    };
  const schedule = withoutDeleted(read(data));
  // While the schedule of a changed selection loads, the former one stays on screen.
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
