/*
 * Draws the items of a wake-up checklist as a row of cards. A press looks up where the item is
 * handled, sends its tick and opens that screen without waiting for the answer. The checklist that
 * comes back goes into the to-do store, not into this component, so a card changes once its parent
 * passes new `steps`.
 */
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { openRouteEntry } from '@/domain/hosting/RouteEntry';
import { hostWakeUpNavigatorResolver } from './hostWakeUpNavigatorResolver';
import { StepCard } from './StepCard';
import { StepRow } from './StepRow';
import { updateListingWakeupChecklist } from './toDoDocuments';
import { useToDoStore, type WakeupChecklistItem } from './toDoStore';
import type { StepPager } from './useStepPager';

type Props = { steps: readonly WakeupChecklistItem[]; pager: StepPager; listingId: string };

/** A press opens what is to be looked at again, and ticks it. */
export function WakeUpSteps({ steps, pager, listingId }: Props) {
  const navigation = useAppNavigation();
  const [updateChecklist] = useRepeatableMutation(updateListingWakeupChecklist);

  async function tick(name: WakeupChecklistItem['name']) {
    const input = { listingId, items: [{ name, isCompleted: true }] };
    // Has to start before the request, so that a sign-out while it runs is noticed. The check then
    // comes first below: after a sign-out, neither `tellRefusal` runs nor the store is written.
    const hasSignedOut = watchSession();
    const answer = await updateChecklist({ variables: { input } });
    if (hasSignedOut() || tellRefusal(answer, { doneType: 'WakeupChecklist' })) return;
    const checklist = answer.data?.updateListingWakeupChecklist;
    if (checklist?.__typename === 'WakeupChecklist') {
      useToDoStore.getState().updateSingleCheckList(checklist);
    }
  }

  function open(name: WakeupChecklistItem['name']) {
    const entry = hostWakeUpNavigatorResolver(listingId)[name];
    // An item without an entry is not ticked either, as its host would have seen nothing.
    if (!entry) return;
    void tick(name);
    openRouteEntry(navigation, entry);
  }

  return (
    <StepRow pager={pager}>
      {steps.map(({ name, title, description, icon, isCompleted }) => (
        <StepCard
          key={name}
          title={title}
          description={description}
          icon={icon}
          isCompleted={isCompleted}
          onPress={() => open(name)}
        />
      ))}
    </StepRow>
  );
}
