import { WakeupChecklistItemName } from '@/core/enums/manage';
import { clientRef } from '@/core/graphql/clientRef';
import { updateListingWakeupChecklist } from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';

/** Whoever opens the calendar has reviewed it, which is one thing less to do before the season. */
export async function tickCalendarReview() {
  const listingId = useToDoStore.getState().getFirstChecklist()?.listingId;
  if (!listingId || !clientRef.client) return;

  const items = [{ name: WakeupChecklistItemName.ReviewCalendar, isCompleted: true }];
  const answer = await clientRef.client
    .mutate({ mutation: updateListingWakeupChecklist, variables: { input: { listingId, items } } })
    .catch(() => undefined);
  const checklist = answer?.data?.updateListingWakeupChecklist;
  if (checklist?.__typename === 'WakeupChecklist') {
    useToDoStore.getState().updateSingleCheckList(checklist);
  }
}
