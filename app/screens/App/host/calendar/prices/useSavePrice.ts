import { useRef, useState } from 'react';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { notifyError, notifyUnsaved } from '@/core/toast/notifyError';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import type { ScheduleData } from '@/screens/App/host/calendar/CalendarRoutes';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';
import { saveListingAvailabilityOverride } from '@/screens/App/host/calendar/scheduleDocuments';
import type { PriceChange } from './PriceModifierInfo';

type Options = {
  onSaved(change: PriceChange): void;
  /** What is set on the days now, if the server can be reached. */
  lookAgain(): Promise<ScheduleData | undefined>;
  /** It is not what the host has sent. */
  onUnsaved(found: ScheduleData): void;
};

/** Sends one change at a time. Where its answer gets lost, the days themselves tell whether it holds. */
export function useSavePrice({ onSaved, lookAgain, onUnsaved }: Options) {
  const [send] = useMutation(saveListingAvailabilityOverride, ownErrors);
  const isLocked = useRef(false);
  const [isSaving, setIsSaving] = useState(false);

  async function save(input: PriceChange) {
    if (isLocked.current) return;
    isLocked.current = true;
    setIsSaving(true);
    const hasSignedOut = watchSession();
    const { data, error } = await send({ variables: { input } });
    const found = error && !isServerRefusal(error) ? await lookAgain() : undefined;
    isLocked.current = false;
    setIsSaving(false);
    if (hasSignedOut()) return;

    const answer = data?.saveListingAvailabilityOverride;
    const isFoundSaved = found && !found.hasMixedPrices && found.priceModifier === input.priceModifier;
    if (isFoundSaved || answer?.__typename === 'SaveListingAvailabilityOverrideResponse') {
      showInMonth(input);
      onSaved(input);
    } else {
      (found ? notifyError : notifyUnsaved)(
        'Error saving discount/boost',
        'Calendar v2 - Error on saveListingAvailabilityOverrie query',
        error ?? answer,
        input,
      );
      if (found) onUnsaved(found);
    }
  }

  return [save, isSaving] as const;
}

/** The host may be back in the month already, which was then loaded before the price was saved. */
function showInMonth({ listingId, days, priceModifier }: PriceChange) {
  if (listingStore.getState().selectedListing?.id !== listingId) return;
  const { summaries, setSummaries } = calendarStore.getState();
  const known = days.flatMap((day) => summaries[day] ?? []);
  setSummaries(Object.fromEntries(known.map((summary) => [summary.day, { ...summary, priceModifier }])));
}
