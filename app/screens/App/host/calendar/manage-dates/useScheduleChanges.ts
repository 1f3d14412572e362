import { useEffect, useRef, useState } from 'react';
import { readIso } from '@/components/utils/time/readTime';
import { getInstantOfHour, type Zone } from '@/components/utils/time/zones';
import { delay } from '@/core/delay';
import { ListingAvailabilityOverrideStatus } from '@/core/enums/availability';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { notifyError, notifyUnsaved } from '@/core/toast/notifyError';
import { readServerHours } from '@/domain/listing-availability/serverHours';
import { useOwnCalendar } from '@/screens/App/host/calendar/calendarStore';
import {
  type DetailedSchedule,
  deleteUnavailabilityEvent,
  type OverrideAnswer,
  type OverrideInput,
  saveListingAvailabilityOverride,
} from '@/screens/App/host/calendar/scheduleDocuments';
import { SLIDE_MS } from './BlockCard';
import { describeAvailability } from './describeSchedule';

type Options = {
  /** The listing's time zone. */
  zone: Zone;
  onSaved(schedule: DetailedSchedule, sent: OverrideInput): void;
  /** Called once the block's card has slid away. */
  onDeleted(id: string): void;
  /** Asks the server for these days as they are now, and shows them. Resolves to undefined if it can't be reached. */
  lookAgain(days: string[]): Promise<DetailedSchedule | undefined>;
};

/**
 * Sends the host's changes to the selected days: one save at a time, and deletions alongside. If an answer gets lost,
 * the schedule is loaded again to see whether the change was made.
 */
export function useScheduleChanges({ zone, onSaved, onDeleted, lookAgain }: Options) {
  const calendar = useOwnCalendar();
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

  function follow(change: Promise<boolean>): Promise<boolean> {
    void calendar.getState().followChange(change);
    setUnderWay((count) => count + 1);
    settled.current = Promise.allSettled([settled.current, change]);
    return change.finally(() => setUnderWay((count) => count - 1));
  }

  const lookAfter = async (error: unknown, days: string[]) =>
    error && !isServerRefusal(error) ? lookAgain(days) : undefined;

  /** Resolves to whether the change was made. */
  async function sendSave(input: OverrideInput): Promise<boolean> {
    const hasSignedOut = watchSession();
    const { data, error } = await saveOverride({ variables: { input } });
    const answer = data?.saveListingAvailabilityOverride;
    const found = await lookAfter(error, input.days);
    if (hasSignedOut()) return false;
    const isFoundMade = found && isMade(found, input, zone);
    const conflict = answer?.__typename === 'OverlappingBookingError' ? answer : undefined;
    setSaveAnswer(answer);
    const saved =
      answer?.__typename === 'SaveListingAvailabilityOverrideResponse' ? answer : isFoundMade && found;
    if (saved) onSaved(saved, input);
    // While the screen is open, its sheet of blocked hours shows the conflict. It knows only its own saves, so all
    // others ignore bookings that overlap.
    else if (!conflict || hasLeft.current)
      (isFoundMade === false ? notifyError : notifyUnsaved)(
        'Error saving time blocks',
        'Calendar v2 - Error on saveListingAvailabilityOverride query',
        error ?? (conflict ? { ...conflict, message: 'There are reservations in these hours.' } : answer),
        input,
      );
    return !!saved;
  }

  function save(input: OverrideInput) {
    if (isSaving.current) return;
    isSaving.current = true;
    void follow(sendSave(input)).finally(() => {
      isSaving.current = false;
    });
  }

  async function sendDeletion(id: string, days: string[]) {
    const hasSignedOut = watchSession();
    const outcome = await deleteEvent({ variables: { id } });
    const found = await lookAfter(outcome.error, days);
    const isDeleted = readMutationAnswer(outcome).done || (!!found && !hasBlock(found, id));
    if (!isDeleted && !hasSignedOut())
      (found ? notifyError : notifyUnsaved)(
        'Error deleting event',
        'Calendar v2 - Error on deleteUnavailabilityEvent mutation',
        outcome.error ?? outcome.data?.deleteUnavailabilityEvent,
        { id },
      );
    return isDeleted;
  }

  /** Resolves to whether the server has deleted the block. */
  function deleteBlock(id: string, days: string[]): Promise<boolean> {
    const deletion = sendDeletion(id, days);
    void follow(
      deletion.then(async (isDeleted) => {
        if (!isDeleted) return false;
        await delay(SLIDE_MS);
        onDeleted(id);
        return true;
      }),
    );
    return deletion;
  }

  return {
    save,
    saveAnswer,
    deleteBlock,
    isChanging: underWay > 0,
    /** Resolves once all changes have been answered. */
    whenSettled: () => settled.current,
  };
}

/** Whether a schedule shows that a change was made. Undefined if it can't tell. */
function isMade(schedule: DetailedSchedule, change: OverrideInput, zone: Zone): boolean | undefined {
  if (change.listingStatus === ListingAvailabilityOverrideStatus.PARTIALLY_UNAVAILABLE)
    return areBlocked(schedule, change, zone);
  const { currentState } = describeAvailability(schedule);
  // "MIXED" can't tell: one of the days may be closed by other settings.
  return currentState === 'MIXED' ? undefined : currentState === change.listingStatus;
}

/** The server merges adjacent blocks, so the wanted hours may be part of a longer one. */
function areBlocked({ schedules }: DetailedSchedule, { days, unavailableTimes }: OverrideInput, zone: Zone) {
  const blocks = schedules.flatMap(({ events }) => events).filter(({ bookingId }) => !bookingId);
  const isBlocked = (start: number, end: number) =>
    blocks.some(({ from, to }) => readIso(from) <= start && end <= readIso(to));
  const wanted = (unavailableTimes ?? []).map((time) =>
    readServerHours(time.unavailableFrom, time.unavailableTo),
  );
  return days.every((day) =>
    wanted.every(([from, to]) =>
      isBlocked(getInstantOfHour(day, from, zone), getInstantOfHour(day, to, zone)),
    ),
  );
}

const hasBlock = ({ schedules }: DetailedSchedule, id: string) =>
  schedules.some(({ events }) => events.some((event) => String(event.unavailabilityEventId) === id));
