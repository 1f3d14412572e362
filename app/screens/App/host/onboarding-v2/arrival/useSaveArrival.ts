/*
 * Sends the host's arrival answer to the server and passes back whether it was accepted. A refusal
 * ends the function early with false, so the stored choice is dropped and the analytics event sent
 * only after the server has taken the answer.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { SaveListingAccessInstructionMutationVariables } from '@/core/graphql/generated';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { dropStepChoice } from '@/core/onboarding/useStepChoice';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { saveListingAccessInstruction } from '@/domain/listing-access/accessDocuments';

/**
 * `pool_id` is left out because the hook adds it from its own `listingId`; callers give only the
 * answers.
 */
type Arrival = Omit<SaveListingAccessInstructionMutationVariables['data'], 'pool_id'>;

/** Saves how guests arrive, and tells the host if that failed. */
export function useSaveArrival(listingId: string | number | undefined) {
  const [send] = useRepeatableMutation(saveListingAccessInstruction);

  return async (arrival: Arrival, pressedSaveExit: boolean): Promise<boolean> => {
    const answer = await send({ variables: { data: { pool_id: Number(listingId), ...arrival } } });
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'] })) return false;
    // Must stay below the refusal check: a refused save returns first and leaves the choice in
    // place for another try.
    dropStepChoice(listingId, 'greeting');

    SegmentService.client?.hostBookingHostPrivacy({
      enteredFrom: EnteredFrom.HostExistingListingManagement,
      hostHasSecurityCameras: null,
      hostHomeOptionSelected: arrival.host_interaction_setting,
      listingId,
      poolId: listingId,
      pressedSaveExit,
    });
    return true;
  };
}
