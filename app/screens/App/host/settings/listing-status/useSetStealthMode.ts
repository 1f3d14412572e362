/*
 * Sends the stealth flag with an optional reason, and lets `settle` decide whether it took effect,
 * by the reloaded flag if the answer was lost. No toast is shown here; the outcome goes back to
 * the caller to tell.
 */
import { useMutation } from '@/core/graphql/hooks';
import { useOwnListingSettings } from '@/domain/listing-availability/listingSettingsStore';
import { setListingStealthModeMutation } from './setListingStealthMode';
import { type Settle, settledOptions } from './useListingStatus';

type Reason = { stealthReason?: string; stealthReasonMessage?: string };

/** Hides a listing from search, or makes it visible again. */
export function useSetStealthMode(listingId: string, settle: Settle) {
  const settings = useOwnListingSettings();
  const [send] = useMutation(setListingStealthModeMutation, settledOptions);

  return async (stealthMode: boolean, reason?: Reason) => {
    const answer = await send({ variables: { listingId, stealthMode, ...reason } });
    const outcome = await settle(answer, {
      doneType: 'MutationResult',
      isMade: ({ stealth_mode }) => stealth_mode === stealthMode,
    });
    // The local copy follows only a change that was made, so a refusal leaves it as it was.
    if (outcome.done) settings.getState().setCustomSettings('isStealth', stealthMode);
    return outcome;
  };
}
