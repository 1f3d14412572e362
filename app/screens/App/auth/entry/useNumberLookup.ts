/*
 * Submits the stored phone number to a lookup and moves on to the code screen. The answer decides
 * between signing in and signing up: without a user_id, isCreatingAccount becomes true. State is
 * read when the submit runs and again after the request, because the number may change while it is
 * under way.
 */
import { useSubmit } from '@/components';
import { OnMethod } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLazyQuery } from '@/core/graphql/hooks';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { useAuthStore } from '@/core/stores/authStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { getAuthId } from '@/screens/App/auth/flow/authId';
import { lookupMobileNumberQuery } from '@/screens/App/auth/phone/phoneDocuments';

/** Asks whether the stored number signs in or signs up, and goes on to its code. */
export function useNumberLookup(navigation: StepProps<'AuthIntro'>['navigation']) {
  const [lookup] = useLazyQuery(lookupMobileNumberQuery, {
    fetchPolicy: 'network-only',
    context: { skipGenericErrorHandler: true },
  });

  return useSubmit(async (isInFront) => {
    const { countryCode, phoneNumber, setSignOnMethod, setIsCreatingAccount } = useAuthStore.getState();
    // Nothing is tracked or sent for an empty number.
    if (!phoneNumber) return;

    setSignOnMethod(OnMethod.Mobile);
    SegmentService.client?.userLeadNumberEntered({
      authId: getAuthId(),
      countryCode,
      mobileNumber: phoneNumber,
    });

    const number = { country_phone_code: countryCode, mobile_number: phoneNumber };
    const { data, error } = await lookup({ variables: { data: number } });

    // Comes before the check below, so a failure is logged even if the person has already left.
    if (error) {
      Logger.ddReport({
        name: 'Auth-Intro',
        message: 'User stuck in auth-intro',
        stacktrace: `Error on auth-intro. ${toLogJson({ ...number, error })}`,
      });
    }

    // Meanwhile the person may have left, chosen another way in, or corrected the number.
    if (!isInFront() || useAuthStore.getState().phoneNumber !== phoneNumber) return;
    // Has to return before the next lines, which would take the missing data for a new account.
    if (error) return showToast({ type: ToastTypes.API_ERROR, text1: error.message });

    setIsCreatingAccount(!data?.lookupMobileNumber?.user_id);
    navigation.navigate('VerifyMobile');
  });
}
