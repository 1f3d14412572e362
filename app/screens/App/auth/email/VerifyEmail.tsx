/*
 * Finishes an email login with the code that was mailed. Both actions use the same login: with the
 * code it should bring an access token, and without one it makes the server mail a new code.
 * Errors of either appear at the code field, and neither may start while the other runs or while
 * the sign-in is being finished.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { UNEXPECTED_ANSWER } from '@/core/logging/getErrorMessage';
import { useAuthStore } from '@/core/session/authStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { getAuthId } from '@/domain/account/gate/authId';
import { finishSignIn } from '@/screens/App/auth/flow/finishSignIn';
import { CODE_LENGTH, CodeField } from '@/screens/App/auth/frame/CodeField';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PicturedTitle } from '@/screens/App/auth/frame/PicturedTitle';
import { ResendLine } from '@/screens/App/auth/phone/ResendLine';
import Letter from './letter.svg';
import { useEmailLogin } from './useEmailLogin';

export function VerifyEmail() {
  const email = useAuthStore((state) => state.email);
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const [code, setCode] = useState('');
  const { logIn, failure, setFailure } = useEmailLogin();
  const isComplete = code.length >= CODE_LENGTH;

  const [checkCode, isChecking] = useSubmit(async (isInFront) => {
    Keyboard.dismiss();
    const answer = await logIn(code);
    // A failed login has already set `failure`; a late success must not sign anybody in from a
    // step that was left.
    if (!answer || !isInFront()) return;
    const { login } = answer;
    // An answer can lack the token although no error came, and without one there is no session to
    // start.
    if (login?.access_token) await finishSignIn({ id: login.id, access_token: login.access_token });
    else setFailure(UNEXPECTED_ANSWER);
  });

  const [resend, isResending] = useSubmit(async () => {
    SegmentService.client?.userLeadNumberVerificationResend({ authId: getAuthId() });
    // The toast waits for the login to succeed, so a refused resend isn't announced as done.
    if (await logIn()) showToast({ type: ToastTypes.API_SUCCESS, text1: 'Verification code resent!' });
  });

  // `handlingUser` is part of this because it comes from the store and isn't tied to either submit
  // here.
  const isIdle = !isChecking && !isResending && !handlingUser;
  // Guards the return key, which the disabled button doesn't cover.
  const submit = () => isComplete && isIdle && checkCode();

  return (
    <Layout loading={handlingUser} scrollEnabled={false} authSheetHeaderProps={{ left: 'Back' }}>
      <PicturedTitle picture={Letter}>Verify your email address</PicturedTitle>
      <CodeField value={code} onChangeText={setCode} onSubmitEditing={submit} error={failure} />
      <ResendLine
        text="Enter the code we sent to "
        recipient={email}
        isResending={isResending}
        onResend={() => isIdle && resend()}
      />
      <ContinueButton disabled={!isComplete || !isIdle} loading={isChecking} onPress={submit} />
    </Layout>
  );
}
