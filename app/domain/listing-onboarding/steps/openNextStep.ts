import { OnboardingScreenName } from '@/core/enums/onboarding';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import { type OnboardingScreenEntry, onboardingStore } from '@/core/onboarding/onboardingStore';
import { openStep } from '@/core/onboarding/openStep';

/** Whether this app has the step: a newer server may name others. */
export const isKnownStep = (name: string): name is OnboardingScreenName =>
  Object.hasOwn(OnboardingScreenName, name);

/** Opens what follows once a step is done: the next one, the end, or the host's tabs if this app is too old. */
export function openNextStep(
  steps: readonly OnboardingScreenEntry[],
  onboardingV2: boolean,
  params?: object,
) {
  if (steps.every(({ isCompleted }) => isCompleted)) {
    openStep(onboardingV2 ? 'Onboarding_V2_YouAreLive' : 'AllSet');
    return;
  }

  const next = findNextStep(steps, onboardingV2);
  const name = next?.onboardingScreen.name;
  if (!next?.id || !name || !isKnownStep(name)) {
    navigateOut();
    return;
  }
  moveAlongPath(next);
  openStep(`Onboarding_${name}`, { ...params, isAdvancingScreen: true });
}

/**
 * The second generation goes on with whatever is still open, the first with the step behind the current one,
 * done or not. One that a link opened on its own has none behind it. The server sends the steps in their order,
 * which counts from 1.
 */
function findNextStep(steps: readonly OnboardingScreenEntry[], onboardingV2: boolean) {
  const { onboardingPath, onboardingIndex } = onboardingStore.getState();
  if (!onboardingV2 && onboardingPath.length > 0) return steps[onboardingIndex + 1];
  const open = steps.find(({ isCompleted }) => !isCompleted);
  return open && steps[open.onboardingScreen.order - 1];
}

function moveAlongPath({ onboardingScreen: next }: OnboardingScreenEntry) {
  const { increasePath, getLatestScreen } = onboardingStore.getState();
  increasePath();
  const reached = getLatestScreen()?.onboardingScreen;
  if (reached && reached.name !== next.name) increasePath(next.order - reached.order);
}
