import { useEffect, useRef, useState } from 'react';
import { delay } from '@/core/delay';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { notifyError } from '@/core/toast/notifyError';
import {
  type DetailedSchedule,
  deleteUnavailabilityEvent,
  type OverrideAnswer,
  type OverrideInput,
  saveListingAvailabilityOverride,
} from '@/screens/App/host/calendar/scheduleDocuments';
import { SLIDE_MS } from './BlockCard';

type Options = {
  onSaved(schedule: DetailedSchedule, sent: OverrideInput): void;
  /** Called once the block's card has left. */
  onDeleted(id: string): void;
  /** The answer to a change got lost, so it may have been made or not. */
  onUnanswered(): void;
};

/** Sends what the host changes on the selected days: one save at a time, and deletions beside it. */
export function useScheduleChanges({ onSaved, onDeleted, onUnanswered }: Options) {
  const [saveOverride] = useMutation(saveListingAvailabilityOverride, ownErrors);
  const [deleteEvent] = useMutation(deleteUnavailabilityEvent, ownErrors);
  const [saveAnswer, setSaveAnswer] = useState<OverrideAnswer>();
  const [underWay, setUnderWay] = useState(0);
  const isSaving = useRef(false);
  const settled = useRef<Promise<unknown>>(Promise.resolve());

  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  function follow<Result>(change: Promise<Result>): Promise<Result> {
    setUnderWay((count) => count + 1);
    settled.current = Promise.allSettled([settled.current, change]);
    return change.finally(() => setUnderWay((count) => count - 1));
  }

  function tell(text: string, name: string, error: unknown, variables: object) {
    notifyError(text, name, error, variables);
    if (error instanceof Error && !isServerRefusal(error)) onUnanswered();
  }

  async function sendSave(input: OverrideInput) {
    const hasSignedOut = watchSession();
    const { data, error } = await saveOverride({ variables: { input } });
    const answer = data?.saveListingAvailabilityOverride;
    if (hasSignedOut()) return;
    setSaveAnswer(answer);
    if (answer?.__typename === 'SaveListingAvailabilityOverrideResponse') onSaved(answer, input);
    // A conflict is for the sheet of blocked hours to tell, as long as there is one.
    else if (answer?.__typename !== 'OverlappingBookingError' || hasLeft.current)
      tell(
        'Error saving time blocks',
        'Calendar v2 - Error on saveListingAvailabilityOverride query',
        error ?? answer,
        input,
      );
  }

  function save(input: OverrideInput) {
    if (isSaving.current) return;
    isSaving.current = true;
    void follow(sendSave(input)).finally(() => {
      isSaving.current = false;
    });
  }

  async function sendDeletion(id: string) {
    const hasSignedOut = watchSession();
    const outcome = await deleteEvent({ variables: { id } });
    const isDeleted = readMutationAnswer(outcome).done;
    if (!isDeleted && !hasSignedOut())
      tell(
        'Error deleting event',
        'Calendar v2 - Error on deleteUnavailabilityEvent mutation',
        outcome.error ?? outcome.data?.deleteUnavailabilityEvent,
        { id },
      );
    return isDeleted;
  }

  /** Resolves to whether the server has deleted it. */
  function deleteBlock(id: string): Promise<boolean> {
    const deletion = sendDeletion(id);
    void follow(
      deletion.then(async (isDeleted) => {
        if (!isDeleted) return;
        await delay(SLIDE_MS);
        onDeleted(id);
      }),
    );
    return deletion;
  }

  return {
    save,
    saveAnswer,
    deleteBlock,
    isChanging: underWay > 0,
    /** Resolves when nothing is on its way any more. */
    whenSettled: () => settled.current,
  };
}
