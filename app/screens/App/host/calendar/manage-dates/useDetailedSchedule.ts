import { useEffectEvent, useState } from 'react';
import { askServer } from '@/core/graphql/askServer';
import type { DetailedScheduleForListingQuery } from '@/core/graphql/generated';
import { useApolloClient, useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { isDeepEqual } from '@/core/isDeepEqual';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { reportError } from '@/core/toast/notifyError';
import { getListingTzOffset } from '@/domain/availability/getListingTzOffset';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { useHostBookingEvents } from '@/domain/hosting/reservations/useHostBookingEvents';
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
  const query = useQuery(detailedScheduleForListing, {
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    variables: { input },
    skip: !isAsked,
    onError: report,
    onCompleted: ({ detailedScheduleForListing: answer }) => {
      if (answer.__typename !== SUCCESS) report(answer);
    },
  });
  const { data, previousData, observable, updateQuery } = query;
  const [reloads, setReloads] = useState(0);
  const isLoading = query.loading || reloads > 0;
  const request = useLatestRequest(days.join());

  /**
   * Asks the server once more without showing a loader or an error, for days that may no longer be selected. If they
   * are, the answer is shown. Resolves to undefined if none comes, and what is shown stays.
   */
  async function lookAgain(asked: string[]) {
    const isLate = request.join();
    // Past the cache, where an error in place of a schedule would take the shown one away.
    const variables = { input: { ...input, days: asked } };
    const answer = await askServer(client, detailedScheduleForListing, variables, 'no-cache');
    const found = read(answer);
    if (found && !isLate()) updateQuery(() => answer);
    return found;
  }
  useHostBookingEvents(() => isAsked && lookAgain(days));

  /** Loads the schedule of the days that are selected by now. Says whether it has come. */
  const load = useEffectEvent(async () => {
    if (!read(data))
      return query.refetch().then(
        (answer) => !!read(answer.data),
        () => false,
      );
    setReloads((count) => count + 1);
    const found = await lookAgain(days);
    setReloads((count) => count - 1);
    return !!found;
  });

  /** Shows the schedule that a save has returned, if those days are still selected. */
  function show(saved: DetailedSchedule, sent: OverrideInput) {
    const isLatest =
      isDeepEqual(observable.variables.input.days, sent.days) && !observable.getCurrentResult().loading;
    if (!isLatest) return void load();
    // What is still on its way may be from before the save.
    request.drop();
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
  const listed = schedule ?? (isLoading ? withoutDeleted(read(previousData)) : undefined);

  return {
    schedule,
    listedDays: listed?.schedules,
    isLoading,
    hasFailed: isAsked && !isLoading && !schedule,
    reload: () => load(),
    lookAgain,
    show,
    forgetBlock: (id: string) => setDeletedIds((ids) => [...ids, id]),
  };
}

function read(data: DetailedScheduleForListingQuery | undefined): DetailedSchedule | undefined {
  const answer = data?.detailedScheduleForListing;
  return answer?.__typename === SUCCESS ? answer : undefined;
}
