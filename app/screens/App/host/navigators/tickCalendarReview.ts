/*
 * Marks the calendar review as completed on the server and then in the to-do store, using the
 * first checklist that the store returns. It does nothing if there is no checklist, the item is
 * absent or completed, or a request for the listing is still running.
 */
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { clientRef } from '@/core/graphql/clientRef';
import { updateListingWakeupChecklist } from '@/domain/hosting/to-dos/toDoDocuments';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';

const REVIEW = WakeupChecklistItemName.ReviewCalendar;

const underWay = new Set<string>();

/** Whoever opens the calendar has reviewed it, which is one thing less to do before the season. */
export async function tickCalendarReview() {
  const { listingId, items: toDo = [] } = useToDoStore.getState().getFirstChecklist() ?? {};
  const isDue = toDo.some(({ name, isCompleted }) => name === REVIEW && !isCompleted);
  if (!listingId || !isDue || underWay.has(listingId) || !clientRef.client) return;

  // Added before the first `await`, so a second call straight after this one already finds it.
  underWay.add(listingId);
  const items = [{ name: REVIEW, isCompleted: true }];
  const answer = await clientRef.client
    .mutate({ mutation: updateListingWakeupChecklist, variables: { input: { listingId, items } } })
    .catch(() => undefined)
    .finally(() => underWay.delete(listingId));
  const checklist = answer?.data?.updateListingWakeupChecklist;
  if (checklist?.__typename === 'WakeupChecklist') {
    useToDoStore.getState().updateSingleCheckList(checklist);
  }
}
