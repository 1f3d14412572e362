/*
 * Sends the mutation that marks one onboarding step as done and, once the server accepts it, opens
 * what comes next from the list in the answer. `completeScreen` puts its arguments in a ref and
 * then starts the submit, which reads them from there. An answer of another type is logged and
 * handed to `onRefusal`. Both the refusal and the move onwards depend on `isInFront()`, asked
 * after the answer has come.
 */
import { useRef } from 'react';
import { useSubmit } from '@/components/form/useSubmit';
import { OnboardingScreenName } from '@/core/enums/onboarding';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { navigateBackToManage, navigateOut } from '@/core/onboarding/leaveOnboarding';
import type { OnboardingScreenEntry } from '@/core/onboarding/onboardingStore';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { useRefreshUserStatus } from '@/core/session/useRefreshUserStatus';
import { tellRefusal } from '@/core/toast/tellRefusal';
import { completeOnBoardingScreen } from './onboardingScreenDocuments';
import { openNextStep } from './openNextStep';

type Completion = {
  request: { input: { listingId: string | number; onboardingScreenName: string } };
  /** Hears the listing's steps, once the next screen is open. */
  onDone?(steps: OnboardingScreenEntry[]): void;
  nextScreenParams?: object;
};

type Options = {
  /** Tells the host why the step is not done, in place of a toast. */
  onRefusal?: (answer: Parameters<typeof tellRefusal>[0]) => void;
};

/** Marks a step of the onboarding as done, and opens the one that the server has next. */
export function useScreenCompletion({ onRefusal = tellRefusal }: Options = {}) {
  const onboardingV2 = useOnboardingV2();
  const refreshUserStatus = useRefreshUserStatus();
  const [send] = useMutation(completeOnBoardingScreen, ownErrors);
  const asked = useRef<Completion>(undefined);

  const [submit, loading] = useSubmit(async (isInFront) => {
    // Taken once, before the request is awaited, so a later `completeScreen` that replaces the ref
    // can't change the `onDone` or the params of this run.
    const completion = asked.current;
    if (!completion) return;
    const { input } = completion.request;
    const answer = await send({
      variables: {
        input: {
          ...input,
          requestAvailabilityScreen: true,
          requestVerificationScreen: true,
          onboardingV2,
        },
      },
    });

    const result = answer.data?.completeOnboardingScreen;
    // An answer without data leaves `result` undefined and ends up here too, beside the errors
    // that the server names by type. The log prefers `answer.error`, and takes the result where
    // there is none.
    if (result?.__typename !== 'CompleteOnboardingScreenResponse') {
      Logger.ddReport({
        name: 'Screen completion',
        message: 'There was an issue completing screen',
        stacktrace: toLogJson(answer.error ?? result),
      });
      if (isInFront()) onRefusal(answer);
      return;
    }

    // It comes before the check below, so the status is refreshed even if the host has left the
    // screen. Nothing waits for it.
    if (input.onboardingScreenName === OnboardingScreenName.Photos) void refreshUserStatus();
    // Whoever went back meanwhile is not carried off.
    if (!isInFront()) return;
    const steps = result.listingOnboardingScreens;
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

  return { completeScreen, loading, navigateOut, navigateBackToManage };
}
