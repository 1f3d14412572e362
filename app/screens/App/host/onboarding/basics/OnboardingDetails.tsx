/*
 * Serves six routes with one component. `Details` takes the name of the route it stands on, looks
 * the step up in `STEPS`, and passes the form, the screen name and the progress to
 * `SettingsStepForm`. Its answers are saved through `useSaveSettings`, under the category that the
 * step names.
 */
import { useRoute } from '@react-navigation/native';
import type { ListingTypePropertiesCategory } from '@/core/enums/listing';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { forListing, type ListingStepProps } from '@/domain/listing-onboarding/steps/forListing';
import { detailsFailure } from '@/domain/listing-settings/form/detailsFailure';
import { type FormKey, getStepCategory } from '@/domain/listing-settings/form/formKeys';
import { SettingsStepForm } from '@/domain/listing-settings/form/SettingsStepForm';
import { useSaveSettings } from '@/domain/listing-settings/form/useSaveSettings';
import type { OnboardingStepParams } from '@/screens/App/host/onboarding/OnboardingStepParams';

/**
 * Kept apart from `RootRoutes` because its keys also type `STEPS`: a route added here without an
 * entry there doesn't compile.
 */
type DetailsRoutes = {
  Onboarding_Details: OnboardingStepParams | undefined;
  Onboarding_V2_Basics: OnboardingStepParams | undefined;
  Onboarding_V2_SpecialFeatures: OnboardingStepParams | undefined;
  Onboarding_V2_RestroomAccess: OnboardingStepParams | undefined;
  Onboarding_V2_PrivacyLevel: OnboardingStepParams | undefined;
  Onboarding_V2_AllowedActivities: OnboardingStepParams | undefined;
};

declare module '@/core/navigation/routes' {
  interface RootRoutes extends DetailsRoutes {}
}

type Step = {
  screenName: OnboardingScreenName;
  /**
   * Not unique to a step: `Onboarding_Details` and `Onboarding_V2_Basics` share `V2SpaceDetails`,
   * though their forms differ.
   */
  savedCategory: ListingTypePropertiesCategory;
  /** Only for steps of the second onboarding. */
  formKey?: FormKey;
  /**
   * Counts towards the 7 passed as `totalSteps`, from 3 for the basics to 7 for the allowed
   * activities.
   */
  progressStep?: number;
};

const STEPS: Record<keyof DetailsRoutes, Step> = {
  Onboarding_Details: { screenName: OnboardingScreenName.Details, savedCategory: 'V2SpaceDetails' },
  Onboarding_V2_Basics: {
    screenName: OnboardingScreenName.V2_Basics,
    savedCategory: 'V2SpaceDetails',
    formKey: 'space-basic',
    progressStep: 3,
  },
  Onboarding_V2_SpecialFeatures: {
    screenName: OnboardingScreenName.V2_SpecialFeatures,
    savedCategory: 'V2Features',
    formKey: 'space-special-features',
    progressStep: 4,
  },
  Onboarding_V2_RestroomAccess: {
    screenName: OnboardingScreenName.V2_RestroomAccess,
    savedCategory: 'V2Restroom',
    formKey: 'restroom',
    progressStep: 5,
  },
  Onboarding_V2_PrivacyLevel: {
    screenName: OnboardingScreenName.V2_PrivacyLevel,
    savedCategory: 'V2Privacy',
    formKey: 'privacy',
    progressStep: 6,
  },
  Onboarding_V2_AllowedActivities: {
    screenName: OnboardingScreenName.V2_AllowedActivities,
    savedCategory: 'V2Allowed',
    formKey: 'allowed',
    progressStep: 7,
  },
};

/**
 * The steps that ask for a space's details, one category each. The first onboarding asks for all of them in one step.
 */
function Details({ listingId }: ListingStepProps) {
  // The cast is a promise that this component is registered under these six routes alone. Under
  // another name the lookup gives undefined and the destructuring throws.
  const { name } = useRoute() as { name: keyof DetailsRoutes };
  const { screenName, savedCategory, formKey, progressStep } = STEPS[name];
  // Without a form key, as in `Onboarding_Details`, the form is 'space-details'.
  // `Onboarding_V2_PrivacyLevel` gives 'privacy' instead, saved under `V2Privacy` as step 6.
  const screen = formKey ?? 'space-details';
  const { save, hasAnswer } = useSaveSettings({
    listingId,
    category: getStepCategory(screen),
    savedCategory,
    ...detailsFailure,
  });

  // The form is told whether saving worked as a plain boolean, whatever `save` resolves to.
  return (
    <SettingsStepForm
      screen={screen}
      // The step on screen, which may lie behind the one that the host has reached.
      screenName={screenName}
      listingId={listingId}
      progressStep={progressStep}
      totalSteps={7}
      hasAnswer={hasAnswer}
      save={async () => !!(await save())}
    />
  );
}

export const OnboardingDetails = forListing(Details);
