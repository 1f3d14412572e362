import { useRef } from 'react';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { navigateBackToManage, navigateOutOf } from '@/core/onboarding/leaveOnboarding';
import { useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { openStep } from '@/core/onboarding/openStep';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';

type Options = {
  listingId: string | number | undefined;
  next: 'Onboarding_V2_GuestAccess' | 'Onboarding_V2_WelcomeKit';
  /** Without an answer, "Save & exit" leaves without saving. */
  hasAnswer: boolean;
  /** Resolves to false, after telling the host why, to stay on the step. */
  save(pressedSaveExit: boolean): Promise<boolean>;
};

/**
 * The buttons "Continue" and "Save & exit", which both save first. If the step was opened from the manage hub, both
 * lead back there.
 */
export function useArrivalSave({ listingId, next, hasAnswer, save }: Options) {
  const { isFromManageV2Listing } = useBackButtonProps();
  const isLeaving = useRef(false);
  const onboarding = useOwnOnboarding();

  const [submit, saving] = useEditorSave({
    listingId,
    save: () => save(isFromManageV2Listing || isLeaving.current),
    leave() {
      if (isFromManageV2Listing) navigateBackToManage();
      else if (isLeaving.current) navigateOutOf(onboarding);
      else openStep(next, { isAdvancingScreen: true });
    },
  });

  function saveAndContinue() {
    isLeaving.current = false;
    submit();
  }

  function saveAndExit() {
    if (!hasAnswer) {
      navigateOutOf(onboarding);
      return;
    }
    isLeaving.current = true;
    submit();
  }

  return { saving, onContinue: saveAndContinue, onSaveAndExit: saveAndExit };
}
