import { useRef } from 'react';
import { useBackButtonProps } from '@/components/frames/header-scaffold/useBackButtonProps';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { navigateBackToManage, navigateOut } from '@/core/onboarding/leaveOnboarding';
import { useEditorSave } from '@/domain/listing-editors/useEditorSave';

type Options = {
  listingId: string | number | undefined;
  next: 'Onboarding_V2_GuestAccess' | 'Onboarding_V2_WelcomeKit';
  /** Without one, whoever leaves just leaves. */
  hasAnswer: boolean;
  /** False keeps the host on the step: it has told them why. */
  save(pressedSaveExit: boolean): Promise<boolean>;
};

/** The two ways on from a step, each of which saves first. In the manage hub, both lead back to it. */
export function useArrivalSave({ listingId, next, hasAnswer, save }: Options) {
  const { isFromManageV2Listing } = useBackButtonProps();
  const isLeaving = useRef(false);

  const [submit, saving] = useEditorSave({
    listingId,
    save: () => save(isFromManageV2Listing || isLeaving.current),
    leave() {
      if (isFromManageV2Listing) navigateBackToManage();
      else if (isLeaving.current) navigateOut();
      else RootNavigation.navigate(next, { isAdvancingScreen: true });
    },
  });

  function saveAndContinue() {
    isLeaving.current = false;
    submit();
  }

  function saveAndExit() {
    if (!hasAnswer) {
      navigateOut();
      return;
    }
    isLeaving.current = true;
    submit();
  }

  return { saving, onContinue: saveAndContinue, onSaveAndExit: saveAndExit };
}
