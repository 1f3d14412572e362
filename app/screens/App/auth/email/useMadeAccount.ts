import { useLazyQuery, useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/session/authStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { lookupMobileNumberQuery } from '@/screens/App/auth/phone/phoneDocuments';
import { emailLoginMutation } from './emailDocuments';
import { phoneOfSignUp } from './phoneOfSignUp';

export type Credentials = { email: string; password?: string };

/**
 * A sign-up whose answer got lost may have made the account, and every later try is then refused. This checks
 * whether the number or the password opens an account, and if so goes on to the code that signs in.
 */
export function useMadeAccount(navigation: StepProps<'EnterEmail' | 'EnterPassword'>['navigation']) {
  const [lookUpNumber] = useLazyQuery(lookupMobileNumberQuery, ownErrors);
  const [logIn] = useMutation(emailLoginMutation, ownErrors);

  async function isMade({ email, password = '' }: Credentials) {
    const phone = phoneOfSignUp();
    if (!phone) return !!(await logIn({ variables: { email, password } })).data?.emailLogin;

    const { countryCode } = useAuthStore.getState();
    const number = { country_phone_code: countryCode, mobile_number: phone.mobile_number };
    // Nobody had this number when the sign-up began, so an owner means that the account was made.
    const { data } = await lookUpNumber({ variables: { data: number } });
    return !!data?.lookupMobileNumber.user_id;
  }

  return async (credentials: Credentials) => {
    if (!(await isMade(credentials))) return false;
    if (!navigation.isFocused()) return true;
    showToast({
      type: ToastTypes.API_SUCCESS,
      text1: 'Your account is ready. Enter the code we just sent you to sign in.',
    });
    if (phoneOfSignUp()) navigation.push('VerifyMobile', { isSignedUp: true });
    else navigation.push('VerifyEmail');
    return true;
  };
}
