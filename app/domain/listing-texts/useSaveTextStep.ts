/*
 * Sends one text of a listing to the server during onboarding and tells the caller whether it was
 * stored. The returned function runs in a fixed order: without an id it stops, then it sends, then
 * it looks for a sign-out and a refusal, and only a stored text reaches the tracking.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useOnboardingListingType } from '@/core/onboarding/onboardingStore';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { trackListingProfile } from '@/domain/hosting/tracking/trackListingProfile';
import { savePoolInfo } from './listingTextDocuments';
import type { ListingText } from './textDraftStore';

/**
 * Saves a text of a listing in onboarding, and leaves the other one alone. False when it was not saved, which the host
 * then reads.
 */
export function useSaveTextStep(
  listingId: string | number | undefined,
  part: ListingText,
  storedTitle?: string | null,
) {
  const listingType = useOnboardingListingType();
  const [send] = useRepeatableMutation(savePoolInfo);

  return async function saveTexts(texts: { name?: string; description?: string }) {
    if (!listingId) return false;
    // Starts before the request, so that a sign-out while the answer is on its way is noticed;
    // such an answer counts as not saved and shows no message.
    const hasSignedOut = watchSession();
    const answer = await send({ variables: { data: { pool_id: listingId, ...texts } } });
    if (hasSignedOut()) return false;
    if (tellRefusal(answer, { doneStatuses: ['POOL_DATA_SAVED'] })) {
      Logger.ddReport({
        name: `Onboarding ${part}`,
        message: `There was an issue saving listing ${part}`,
        stacktrace: toLogJson(answer.error ?? answer.data),
      });
      return false;
    }
    // When only the description was sent, `texts.name` is undefined and the title already stored
    // is reported instead.
    trackListingProfile({
      listingId,
      listingType,
      enteredFrom: EnteredFrom.HostOnboardingFlow,
      title: texts.name ?? storedTitle,
      description: texts.description,
    });
    return true;
  };
}
