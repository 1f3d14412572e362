import { StackActions } from '@react-navigation/native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';

/** The screens on which the assistant is at work, by the step that follows. */
const ASSISTANT_BEFORE: Record<string, string> = {
  Onboarding_V2_ListingTitle: 'Onboarding_V2_VextaBranding',
  Onboarding_V2_BasePrice: 'Onboarding_V2_VextaPricing',
};

/** The way back from these steps. Where the assistant's screen lies behind one, nobody has to watch it again. */
export function goBackPastAssistant() {
  const routes = RootNavigation.openRoutes();
  const [before, step] = routes.slice(-2);
  const assistant = step && ASSISTANT_BEFORE[step.name];
  // Pressed twice, it still goes back once.
  if (!assistant) return;

  const count = before?.name === assistant ? 2 : 1;
  if (routes.length > count && whereabouts.mayGoBack()) RootNavigation.dispatch(StackActions.pop(count));
  else navigateOut();
}
