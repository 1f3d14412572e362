import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { useApolloClient } from '@/core/graphql/hooks';
import { useRenewedSave } from '@/core/graphql/renewForms';
import { watchSession } from '@/core/lateAnswers/watchSession';
import {
  type OnboardingScreenEntry,
  useOnboardingEnteredFrom,
  useOwnOnboarding,
} from '@/core/onboarding/onboardingStore';
import { hideToast } from '@/core/toast/showToast';
import { refreshHostListing } from '@/domain/listings/refreshHostListing';
import { useScreenCompletion } from './useScreenCompletion';

type Options = {
  screenName: OnboardingScreenName;
  /**
   * False keeps the host on the step: it has told them why. It hears whether they leave with this save, which
   * is also so in the manage hub.
   */
  save(pressedSaveExit: boolean): Promise<boolean>;
  /** Without an answer, "Save & exit" leaves without saving. */
  hasAnswer?: boolean;
  /** Hears the listing's steps, once the next one is open. */
  onCompleted?(steps: OnboardingScreenEntry[]): void;
};

/** The two ways on from a step, each of which saves first. In the manage hub, both lead back to it. */
export function useStepSave({ screenName, save, hasAnswer = true, onCompleted }: Options) {
  const isFromHub = useOnboardingEnteredFrom() === EnteredFrom.HostExistingListingManagementV2;
  const { completeScreen, loading, navigateOut, navigateBackToManage } = useScreenCompletion();
  const leave = isFromHub ? navigateBackToManage : navigateOut;
  const isLeaving = useRef(false);
  const client = useApolloClient();
  const onboarding = useOwnOnboarding();
  const saveAnew = useRenewedSave(save);

  const [submit, isSaving] = useSubmit(async (isInFront, leaves: boolean) => {
    isLeaving.current = leaves;
    hideToast();
    const hasSignedOut = watchSession();
    if (!(await saveAnew(leaves)) || hasSignedOut()) return;
    // The first step's save is what makes the listing. A payout account needs none, and nothing follows it then.
    const { listingId } = onboarding.getState();
    if (isFromHub && listingId) await refreshHostListing(client, listingId);
    if (!isInFront()) return;
    if (isLeaving.current || !listingId) leave();
    else completeScreen({ input: { listingId, onboardingScreenName: screenName } }, onCompleted);
  });

  function saveAndExit() {
    const isSaved = loading;
    if (isSaved || !hasAnswer) {
      leave();
      return;
    }
    submit(true);
    // The save may have begun with the other button.
    isLeaving.current = true;
  }

  return { saveAndContinue: () => submit(isFromHub), saveAndExit, saving: isSaving || loading };
}
