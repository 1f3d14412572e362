import { NavigationRouteContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { createUserStore } from '@/core/stores/createUserStore';
import { onboardingStore } from './onboardingStore';

/** What was chosen, by listing and name. It outlives the flow. */
export const stepChoices = createUserStore<Record<string, unknown>>(() => ({}));

/**
 * What a host chooses for a listing. Whoever goes back from a step of the onboarding finds it there again when they
 * return; an editor forgets it with its screen, also where it is a step that the manage hub has opened.
 */
export function useStepChoice<Choice>(listingId: string | number | undefined, name: string) {
  const isStep = use(NavigationRouteContext)?.name.startsWith('Onboarding_');
  const key = `${listingId} ${name}`;
  const isKept = () =>
    isStep && onboardingStore.getState().enteredFrom !== EnteredFrom.HostExistingListingManagementV2;

  const [choice, setChoice] = useState(() =>
    isKept() ? (stepChoices.getState()[key] as Choice | undefined) : undefined,
  );

  function choose(next: Choice) {
    setChoice(next);
    if (isKept()) stepChoices.setState({ [key]: next });
  }

  return [choice, choose] as const;
}
