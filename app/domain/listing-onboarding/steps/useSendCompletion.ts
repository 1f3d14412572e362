/*
 * Sends a finished step to the server and sorts the answer into one of two shapes, so that a
 * caller needs only to test `steps`. A refusal carries the whole answer, from which the caller can
 * tell the host the reason.
 */
import { useRepeatableMutation } from '@/core/graphql/useRepeatableMutation';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useOnboardingV2 } from '@/core/onboarding/useOnboardingV2';
import { completeOnBoardingScreen } from '@/domain/listing-onboarding/onboardingScreenDocuments';

export type CompletedStep = { listingId: string | number; onboardingScreenName: string };

/** Marks a step as done on the server. Gives the listing's steps, or the answer that has none. */
export function useSendCompletion() {
  const onboardingV2 = useOnboardingV2();
  const [send] = useRepeatableMutation(completeOnBoardingScreen);

  return async (step: CompletedStep) => {
    const answer = await send({
      variables: {
        input: { ...step, requestAvailabilityScreen: true, requestVerificationScreen: true, onboardingV2 },
      },
    });
    const result = answer.data?.completeOnboardingScreen;
    if (result?.__typename === 'CompleteOnboardingScreenResponse')
      return { steps: result.listingOnboardingScreens };

    // Reached by a failed request as well as by an answer of another type; the error is logged if
    // there is one, else the result.
    Logger.ddReport({
      name: 'Screen completion',
      message: 'There was an issue completing screen',
      stacktrace: toLogJson(answer.error ?? result),
    });
    return { refusal: answer };
  };
}
