/*
 * Starts an identity check and, when the answer holds an address for it, opens that page in the
 * app's web view. A refused or empty answer ends in a toast instead. The caller gets a submit
 * function with its busy flag, and hears of the return through `onReturn`.
 */
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { delay } from '@/core/delay';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { refreshUserCache } from '@/core/session/refreshUserCache';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { verifyGuest } from './verificationDocuments';

/** The page of the check slides in over the screen, which stays busy until it is covered. */
const UNTIL_COVERED_MS = 300;

const report = (message: string, details: unknown) =>
  Logger.ddReport({ message, name: 'GuestVerification', stacktrace: toLogJson(details) });

const showFailure = (text1: string) => showToast({ type: ToastTypes.API_ERROR, text1 });

/** Opens the verification service's own page. `onReturn` runs when the person comes back from it. */
export function useIdentityCheck(onReturn: () => void) {
  const navigation = useAppNavigation();
  const [verify] = useMutation(verifyGuest, ownErrors);

  return useSubmit(async (isInFront) => {
    SegmentService.client?.userPressedProfileVerificationUploadID({});
    const { data, error } = await verify();
    // Goes on to the branches below, where the missing answer also brings up the toast.
    if (error) report('There was an error getting user verifications', error);

    const answer = data?.verifyGuest;
    // Covers both an error type and no answer at all; past it, `url` is known to the type checker.
    if (answer?.__typename !== 'VerifyGuestResponse') {
      report('Error verifying user', answer);
      showFailure('Error verifying user');
    } else if (!answer.url) {
      showFailure('Error while verifying, please try again');
    } else if (isInFront()) {
      // Runs when the page is left, whatever the check found, so `onReturn` has to ask for the
      // outcome itself.
      const onBack = () => {
        onReturn();
        void refreshUserCache();
      };
      navigation.navigate('WebViewComponent', { url: answer.url, usesCamera: true, onBack });
    }
    // Awaited inside the submit, which therefore stays busy while the page slides in.
    await delay(UNTIL_COVERED_MS);
  });
}
