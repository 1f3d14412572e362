import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { navigateBackToManage, navigateOutOf } from '@/core/onboarding/leaveOnboarding';
import { type OnboardingScreenEntry, useOwnOnboarding } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { openNextStep } from './openNextStep';
import { type CompletedStep, useSendCompletion } from './useSendCompletion';

type Completion = {
  request: { input: CompletedStep };
  /** Hears the listing's steps, once the next screen is open. */
  onDone?(steps: OnboardingScreenEntry[]): void;
  nextScreenParams?: object;
};

type Options = {
  /** Tells the host why the step is not done, in place of a toast. May have to ask for that first. */
  onRefusal?: (answer: Parameters<typeof tellRefusal>[0]) => unknown;
};

/** Marks a step of the onboarding as done, and opens the one that the server has next. */
export function useScreenCompletion({ onRefusal = tellRefusal }: Options = {}) {
  const onboardingV2 = useOnboardingV2();
  const refreshUserStatus = useRefreshUserStatus();
  const send = useSendCompletion();
  const onboarding = useOwnOnboarding();
  const asked = useRef<Completion>(undefined);

  const [submit, loading] = useSubmit(async (isInFront) => {
    const completion = asked.current;
    if (!completion) return;
    const { input } = completion.request;
    const { steps, refusal } = await send(input);
    if (!steps) {
      if (isInFront()) await onRefusal(refusal);
      return;
    }

    if (input.onboardingScreenName === OnboardingScreenName.Photos) void refreshUserStatus();
    // A host who went back meanwhile is not moved on.
    if (!isInFront()) return;
    openNextStep(steps, onboardingV2, completion.nextScreenParams);
    completion.onDone?.(steps);
  });

  function completeScreen(
    request: Completion['request'],
    onDone?: Completion['onDone'],
    nextScreenParams?: object,
  ) {
    asked.current = { request, onDone, nextScreenParams };
    submit();
  }

  return { completeScreen, loading, navigateOut: () => navigateOutOf(onboarding), navigateBackToManage };
}
