/*
 * Shows the first checklist in the to-do store and completes it there once its items are all done,
 * rendering nothing meanwhile.
 */
import { useEffect } from 'react';
import { StepsList } from '@/domain/hosting/to-dos/StepsList';
import { useToDoStore } from '@/domain/hosting/to-dos/toDoStore';

/** What to look at again before the season, a listing at a time. */
export function WakeUpChecklist() {
  const checklist = useToDoStore((state) => state.getFirstChecklist());
  // Undefined without a checklist, but true for one with no items, which is therefore completed at
  // once.
  const isDone = checklist?.items.every(({ isCompleted }) => isCompleted);
  useEffect(() => {
    if (checklist && isDone) useToDoStore.getState().completeChecklist();
  }, [checklist, isDone]);

  if (!checklist || isDone) return null;
  const { listingId, listingTitle, items } = checklist;
  return (
    <StepsList key={listingId} isWakeUp steps={items} listingId={listingId} listingName={listingTitle} />
  );
}
