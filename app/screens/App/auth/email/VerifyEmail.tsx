import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAuthStore } from '@/core/stores/authStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { getAuthId } from '@/screens/App/auth/flow/authId';
import { finishSignIn } from '@/screens/App/auth/flow/finishSignIn';
import { CODE_LENGTH, CodeField } from '@/screens/App/auth/frame/CodeField';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { ResendLine } from '@/screens/App/auth/phone/ResendLine';
import { UNEXPECTED_ANSWER } from './showFailure';
import { useEmailLogin } from './useEmailLogin';
import { useOneAtATime } from './useOneAtATime';

export function VerifyEmail({ navigation }: StepProps<'VerifyEmail'>) {
  const email = useAuthStore((state) => state.email);
  const handlingUser = useAuthStore((state) => state.handlingUser);
  const [code, setCode] = useState('');
  const [isResending, setIsResending] = useState(false);
  const { logIn, failure, setFailure } = useEmailLogin();
  const { run, isBusy } = useOneAtATime();
  const isComplete = code.length >= CODE_LENGTH;

  async function checkCode() {
    Keyboard.dismiss();
    const answer = await logIn(code);
    if (!answer || !navigation.isFocused()) return;
    const { login } = answer;
    if (login?.access_token) await finishSignIn({ id: login.id, access_token: login.access_token });
    else setFailure(UNEXPECTED_ANSWER);
  }

  async function resend() {
    SegmentService.client?.userLeadNumberVerificationResend({ authId: getAuthId() });
    setIsResending(true);
    if (await logIn()) showToast({ type: ToastTypes.API_SUCCESS, text1: 'Verification code resent!' });
    setIsResending(false);
  }

  const submit = () => isComplete && !handlingUser && run(checkCode);

  return (
    <Layout loading={handlingUser} scrollEnabled={false} authSheetHeaderProps={{ left: 'Back' }}>
      <StepTitle>Verify your email address</StepTitle>
      <CodeField value={code} onChangeText={setCode} onSubmitEditing={submit} error={failure} />
      <ResendLine
        text={`Enter the code we sent to ${email}`}
        isResending={isResending}
        onResend={() => run(resend)}
      />
      <ContinueButton disabled={!isComplete || isBusy} loading={isBusy && !isResending} onPress={submit} />
    </Layout>
  );
}
