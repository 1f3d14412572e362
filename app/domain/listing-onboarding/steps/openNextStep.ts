import { OnboardingScreenName } from '@/core/enums/onboarding';
import { navigateOut } from '@/core/onboarding/leaveOnboarding';
import {
  findOpenIndex,
  type OnboardingScreenEntry,
  onboardingStore,
} from '@/core/onboarding/onboardingStore';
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
 * The second generation goes on with the first open step, the first with the one behind the current step, done or
 * not. One that a link opened on its own has none behind it.
 */
function findNextStep(steps: readonly OnboardingScreenEntry[], onboardingV2: boolean) {
  const { onboardingPath, onboardingIndex } = onboardingStore.getState();
  if (!onboardingV2 && onboardingPath.length > 0) return steps[onboardingIndex + 1];
  return steps[findOpenIndex(steps)];
}

function moveAlongPath({ onboardingScreen: next }: OnboardingScreenEntry) {
  const { increasePath, getLatestScreen } = onboardingStore.getState();
  increasePath();
  const reached = getLatestScreen()?.onboardingScreen;
  if (reached && reached.name !== next.name) increasePath(next.order - reached.order);
}
