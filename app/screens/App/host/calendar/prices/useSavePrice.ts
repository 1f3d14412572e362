import { useRef } from 'react';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { notifyError } from '@/core/toast/notifyError';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';
import { saveListingAvailabilityOverride } from '@/screens/App/host/calendar/scheduleDocuments';
import type { PriceChange } from './PriceModifierInfo';

type Options = {
  onSaved(change: PriceChange): void;
  /** The answer got lost, so the price may hold or not. */
  onUnanswered(): void;
};

/** Sends one change at a time. What was refused is told, and is not `onSaved`. */
export function useSavePrice({ onSaved, onUnanswered }: Options) {
  const [send, { loading }] = useMutation(saveListingAvailabilityOverride, ownErrors);
  const isSending = useRef(false);

  async function save(input: PriceChange) {
    if (isSending.current) return;
    isSending.current = true;
    const hasSignedOut = watchSession();
    const { data, error } = await send({ variables: { input } });
    isSending.current = false;
    if (hasSignedOut()) return;

    const answer = data?.saveListingAvailabilityOverride;
    if (answer?.__typename === 'SaveListingAvailabilityOverrideResponse') {
      showInMonth(input);
      onSaved(input);
    } else {
      notifyError(
        'Error saving discount/boost',
        'Calendar v2 - Error on saveListingAvailabilityOverrie query',
        error ?? answer,
        input,
      );
      if (error && !isServerRefusal(error)) onUnanswered();
    }
  }

  return [save, loading] as const;
}

/** The host may be back in the month already, which was then loaded before the price was saved. */
function showInMonth({ listingId, days, priceModifier }: PriceChange) {
  if (listingStore.getState().selectedListing?.id !== listingId) return;
  const { summaries, setSummaries } = calendarStore.getState();
  const known = days.flatMap((day) => summaries[day] ?? []);
  setSummaries(Object.fromEntries(known.map((summary) => [summary.day, { ...summary, priceModifier }])));
}
