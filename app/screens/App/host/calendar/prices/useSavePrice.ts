import { useRef } from 'react';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { notifyError } from '@/core/toast/notifyError';
import { saveListingAvailabilityOverride } from '@/screens/App/host/calendar/scheduleDocuments';
import type { PriceChange } from './PriceModifierInfo';

/** Sends one change at a time. What was refused is told, and is not `onSaved`. */
export function useSavePrice(onSaved: (change: PriceChange) => void) {
  const [send, { loading }] = useMutation(saveListingAvailabilityOverride, ownErrors);
  const isSending = useRef(false);

  async function save(input: PriceChange) {
    if (isSending.current) return;
    isSending.current = true;
    const { data, error } = await send({ variables: { input } });
    isSending.current = false;

    const answer = data?.saveListingAvailabilityOverride;
    if (answer?.__typename === 'SaveListingAvailabilityOverrideResponse') onSaved(input);
    else
      notifyError(
        'Error saving discount/boost',
        'Calendar v2 - Error on saveListingAvailabilityOverrie query',
        error ?? answer,
        input,
      );
  }

  return [save, loading] as const;
}
