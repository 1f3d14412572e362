/*
 * Requests a link for resetting the password and returns to the previous step once it is sent. The
 * address starts as a copy of the stored one and stays local while it is edited. The server's
 * answer decides: a refusal appears at the field, any other failure goes to `showFailure`, and a
 * success updates the store and goes back.
 */
import { Text } from 'korvane';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSubmit, validateEmail } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/session/authStore';
import { showToast } from '@/core/toast/showToast';
import { ToastTypes } from '@/core/toast/ToastTypes';
import { getAuthId } from '@/domain/account/gate/authId';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { AuthenticationHeader } from '@/screens/App/auth/frame/AuthenticationHeader';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PicturedTitle } from '@/screens/App/auth/frame/PicturedTitle';
import { changeEmail } from './changeEmail';
import { EmailField } from './EmailField';
import { forgotPasswordMutation } from './emailDocuments';
import Lifebuoy from './lifebuoy.svg';
import { showFailure } from './showFailure';

export function RecoverPassword({ navigation }: StepProps<'RecoverPassword'>) {
  // Stored only once a link was sent: the password step below signs in with the stored address, without
  // showing it.
  const [typed, setTyped] = useState(() => useAuthStore.getState().email ?? '');
  // Holds the server's own words for an address it won't mail to, apart from failures of the
  // request itself.
  const [refusal, setRefusal] = useState<string>();
  const [send] = useMutation(forgotPasswordMutation, ownErrors);
  const email = typed.trim();

  const [submit, isBusy] = useSubmit(async (isInFront) => {
    if (!email) return;
    const authId = getAuthId();
    SegmentService.client?.userLeadEmail({ emailAddress: email, authId });
    Keyboard.dismiss();
    SegmentService.client?.userLeadSubmittedForgotPasswordEmail({ authId, email });

    const { data, error } = await send({ variables: { data: { email } } });
    const answer = data?.forgotPassword;
    // A refusal comes as a regular answer with a status, not as an error, so it has to be looked
    // for in the data.
    if (answer?.status === 'EMAIL_NOT_SENT') return setRefusal(answer.message);
    // Clears the refusal of an earlier try before either outcome below is shown.
    setRefusal(undefined);
    // Covers a missing answer as well as an unknown status, so nothing but an explicit
    // "EMAIL_SENT" counts as success.
    if (answer?.status !== 'EMAIL_SENT') return showFailure(error);

    // Comes before the check for the front, because the mail is on its way even if the person has
    // moved on.
    showToast({ type: ToastTypes.API_SUCCESS, text1: answer.message });
    if (!isInFront()) return;
    changeEmail(email);
    navigation.goBack();
  });

  return (
    <>
      {/* With its own header, `Layout` would draw water where this step has its button. */}
      <AuthenticationHeader left="Back" />
      <Layout hideAuthHeader>
        <PicturedTitle picture={Lifebuoy}>Forgot Password</PicturedTitle>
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
    </>
  );
}

/**
 * The automatic margin takes up the free height and so pushes the button to the bottom.
 */
const styles = StyleSheet.create({
  last: { marginTop: 'auto' },
});
