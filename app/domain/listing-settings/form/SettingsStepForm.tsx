import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { OnboardingScreenName } from '@/core/enums/onboarding';
import { watchSession } from '@/core/lateAnswers/watchSession';
import { navigateBackToManage } from '@/core/onboarding/leaveOnboarding';
import { useOnboardingEnteredFrom } from '@/core/onboarding/onboardingStore';
import { tellUndone } from '@/core/toast/tellRefusal';
import { useStepSave } from '@/domain/listing-onboarding/steps/useStepSave';
import { useCustomListingType } from '@/domain/listing-settings/useCustomListingType';
import { detailsFailure } from './detailsFailure';
import { SpaceSettingsDynamicForm, type SpaceSettingsDynamicFormProps } from './SpaceSettingsDynamicForm';

type Props = Pick<SpaceSettingsDynamicFormProps, 'listingId' | 'progressStep' | 'screen' | 'totalSteps'> & {
  screenName: OnboardingScreenName;
  /** False until the form has its stored values. */
  hasAnswer: boolean;
  continueDisabled?: boolean;
  /** False keeps the host on the step: it has told them why. */
  save(): Promise<boolean>;
};

/** A step of the onboarding that is a settings form. It saves the host's own name for their space as well. */
export function SettingsStepForm({ screenName, hasAnswer, continueDisabled, save, ...form }: Props) {
  const isFromHub = useOnboardingEnteredFrom() === EnteredFrom.HostExistingListingManagementV2;
  const { loading, saveCustomListingType } = useCustomListingType(form.listingId);

  const { saveAndContinue, saveAndExit, saving } = useStepSave({
    screenName,
    hasAnswer,
    async save() {
      const hasSignedOut = watchSession();
      const typeAnswer = await saveCustomListingType();
      if (hasSignedOut() || !(await save())) return false;
      // Only now, as a save clears the toast of the one before.
      return !tellUndone(typeAnswer, detailsFailure.failureText);
    },
  });

  return (
    <SpaceSettingsDynamicForm
      isOnboarding
      {...form}
      footerProps={{ handleContinue: saveAndContinue, continueDisabled, saving }}
      screenProps={{
        // For the first generation, in which this button saves and leaves: an arrow would promise the step before.
        leftType: isFromHub ? 'left' : 'close',
        onLeftPress: isFromHub ? navigateBackToManage : saveAndExit,
        onRightPress: saveAndExit,
        loading,
      }}
    />
  );
}
