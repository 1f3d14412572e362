import { StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { onboardingStore } from '@/core/onboarding/onboardingStore';

/** The screens on which the assistant is at work, by the step that follows. */
const ASSISTANT_BEFORE: Record<string, string> = {
  Onboarding_V2_ListingTitle: 'Onboarding_V2_VextaBranding',
  Onboarding_V2_BasePrice: 'Onboarding_V2_VextaPricing',
};

/** The way back from these steps. Where the assistant's screen lies behind one, nobody has to watch it again. */
export function goBackPastAssistant() {
  const [before, step] = RootNavigation.openRoutes().slice(-2);
  const assistant = step && ASSISTANT_BEFORE[step.name];
  // Pressed twice, it still goes back once.
  if (!assistant) return;

  const count = before?.name === assistant ? 2 : 1;
  for (let index = 0; index < count; index++) onboardingStore.getState().undoPath();
  const hasStepBefore = RootNavigation.openRoutes().length > count;
  if (hasStepBefore && whereabouts.mayGoBack()) RootNavigation.dispatch(StackActions.pop(count));
  else navigateOut();
}
