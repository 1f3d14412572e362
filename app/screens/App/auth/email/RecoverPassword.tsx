import { Text } from 'korvane';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { validateEmail } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { useAuthStore } from '@/core/stores/authStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { getAuthId } from '@/screens/App/auth/flow/authId';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { changeEmail } from './changeEmail';
import { EmailField } from './EmailField';
import { forgotPasswordMutation, stepRequest } from './emailDocuments';
import { showFailure } from './showFailure';
import { useOneAtATime } from './useOneAtATime';

export function RecoverPassword({ navigation }: StepProps<'RecoverPassword'>) {
  // The flow's address follows only once a link has gone out: the password step signs in with it, unseen.
  const [typed, setTyped] = useState(() => useAuthStore.getState().email ?? '');
  const [refusal, setRefusal] = useState<string>();
  const [send] = useMutation(forgotPasswordMutation, stepRequest);
  const { run, isBusy } = useOneAtATime();
  const email = typed.trim();

  async function askForLink() {
    const authId = getAuthId();
    SegmentService.client?.userLeadEmail({ emailAddress: email, authId });
    Keyboard.dismiss();
    SegmentService.client?.userLeadSubmittedForgotPasswordEmail({ authId, email });

    const { data, error } = await send({ variables: { data: { email } } });
    const answer = data?.forgotPassword;
    if (answer?.status === 'EMAIL_NOT_SENT') return setRefusal(answer.message);
    setRefusal(undefined);
    if (answer?.status !== 'EMAIL_SENT') return showFailure(error);

    showToast({ type: ToastTypes.API_SUCCESS, text1: answer.message });
    if (!navigation.isFocused()) return;
    changeEmail(email);
    navigation.goBack();
  }

  const submit = () => !!email && run(askForLink);

  return (
    <Layout authSheetHeaderProps={{ left: 'Back' }}>
      <StepTitle>Forgot Password</StepTitle>
      <Text color="secondary">
        Enter the email address associated with your account, and we'll email you a link to reset your
        password.
      </Text>
      <EmailField value={typed} onChangeText={setTyped} onSubmitEditing={submit} error={refusal} />
      <ContinueButton
        disabled={!validateEmail(email)}
        loading={isBusy}
        onPress={submit}
        style={styles.last}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  last: { marginTop: 'auto' },
});
