import { presets } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ToastTypes, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { SendVerificationCodeInput } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { isServerRefusal } from '@/core/graphql/isServerRefusal';
import { ownErrors } from '@/core/graphql/ownErrors';
import { DEFAULT_IN_APP_KEYS_REQUIRED, useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { showError } from '@/core/toast/showError';
import { showToast } from '@/core/toast/showToast';
import { getAuthId } from '@/domain/account/gate/authId';
import { isProfileComplete } from '@/domain/account/gate/isProfileComplete';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { finishSignIn } from '@/screens/App/auth/flow/finishSignIn';
import { CodeField } from '@/screens/App/auth/frame/CodeField';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PicturedTitle } from '@/screens/App/auth/frame/PicturedTitle';
import { mobileLoginMutation } from './phoneDocuments';
import { CODE_LOST, VERIFYING_FAILED } from './phoneErrors';
import { ResendLine } from './ResendLine';
import { type SmsChoices, SmsOptIns } from './SmsOptIns';
import TextedCode from './textedCode.svg';
import { useFlowPhone } from './useFlowPhone';
import { useTextedCode } from './useTextedCode';
import { useVerifyNumber } from './useVerifyNumber';

/** One screen for the texted code; what the code is good for depends on the way in. */
export function VerifyMobile({ navigation, route: { params } }: StepProps<'VerifyMobile'>) {
  // Read once: the e-mail step changes it while this step waits below.
  const [isSignUp] = useState(() => useAuthStore.getState().isCreatingAccount);

  if (params?.isRecover) return <SignInStep isRecover />;
  if (params?.isComingFromEmail) return <AddNumberStep navigation={navigation} />;
  return isSignUp && !params?.isSignedUp ? <SignUpStep navigation={navigation} /> : <SignInStep />;
}

/** Signs in by the code: for the number that was typed, or in place of a forgotten password. */
function SignInStep({ isRecover = false }: { isRecover?: boolean }) {
  const phone = useFlowPhone();
  const email = useAuthStore((state) => state.email);
  const lastDigits = useAuthStore((state) => state.userProfile?.mobile_number?.slice(-2));
  const [logIn] = useMutation(mobileLoginMutation, ownErrors);
  // A code counts once: when loading the user fails, the next press goes on from here.
  const accepted = useRef<Parameters<typeof finishSignIn>[0]>(undefined);
  /** A code whose answer got lost: it may be used up, and is then refused. */
  const lostCode = useRef<string>(undefined);

  // A looked-up account's number is masked, so the server finds it by the address.
  const recipient = isRecover ? { email } : phone.recipient;

  async function signIn(verification_code: string, isInFront: () => boolean) {
    if (!accepted.current) {
      const { data, error } = await logIn({ variables: { data: { ...recipient, verification_code } } });
      const authId = getAuthId();
      if (!data?.mobileLogin.access_token) {
        const failureReason = error?.message || VERIFYING_FAILED;
        const { signOnMethod } = useAuthStore.getState();
        SegmentService.client?.userLeadExistingAccountSignOnFailed({ authId, failureReason, signOnMethod });
        if (error && !isServerRefusal(error)) lostCode.current = verification_code;
        return lostCode.current === verification_code ? CODE_LOST : failureReason;
      }
      SegmentService.client?.userLeadNumberVerificationSuccess({ authId });
      accepted.current = { id: data.mobileLogin.id, access_token: data.mobileLogin.access_token };
    }
    if (isInFront()) await finishSignIn(accepted.current);
  }

  return (
    <CodeStep
      request={{ verification_code_type: 'LOGIN', ...recipient }}
      sentTo={isRecover ? `your number ending in ${lastDigits}` : phone.international}
      onCode={signIn}
    />
  );
}

/** Gives the account that is signed in its first number. */
function AddNumberStep({ navigation }: Pick<StepProps<'VerifyMobile'>, 'navigation'>) {
  const { phoneNumber, recipient, international } = useFlowPhone();
  const { verifyNumber, storeOptIns } = useVerifyNumber();

  async function addNumber(code: string, isInFront: () => boolean) {
    const { isVerified, error } = await verifyNumber(phoneNumber, code);
    if (error) return error.message || VERIFYING_FAILED;
    if (!isVerified) return void showError(VERIFYING_FAILED);

    const { receiveMktNotifications, receiveSms, email, afterInAppPrompt } = useAuthStore.getState();
    storeOptIns({ marketing: receiveMktNotifications, transactional: receiveSms });
    SegmentService.client?.userLeadNumberVerificationSuccess({ authId: getAuthId() });
    const { user, updateUser } = userStore.getState();
    if (user?.id) updateUser({ ...recipient, email: email || user.email });

    if (!isInFront()) return;
    if (afterInAppPrompt && isProfileComplete(userStore.getState().user, DEFAULT_IN_APP_KEYS_REQUIRED)) {
      await afterInAppPrompt();
    } else {
      // The number and its code are spent, so no way leads back to them.
      navigation.reset({ index: 0, routes: [{ name: 'CompleteProfile' }] });
    }
  }

  return (
    <CodeStep
      asksForOptIns
      request={{ verification_code_type: 'VERIFY_MOBILE', ...recipient }}
      sentTo={international}
      onCode={addNumber}
    />
  );
}

/** The server checks this code only when the next step creates the account; a wrong one is mended back here. */
function SignUpStep({ navigation }: Pick<StepProps<'VerifyMobile'>, 'navigation'>) {
  const { recipient, international } = useFlowPhone();

  async function keepCode(code: string): Promise<undefined> {
    const { setVerificationCode, setIsCreatingAccount } = useAuthStore.getState();
    setVerificationCode(code);
    // An address in use may have turned the attempt into a login before the person came back.
    setIsCreatingAccount(true);
    navigation.navigate('EnterEmail');
  }

  return (
    <CodeStep
      asksForOptIns
      request={{ verification_code_type: 'LOGIN', ...recipient }}
      sentTo={international}
      onCode={keepCode}
    />
  );
}

type CodeStepProps = {
  request: SendVerificationCodeInput;
  /** Where the code goes, in words. */
  sentTo: string;
  asksForOptIns?: boolean;
  /** Resolves to the message for the field, when the code was turned down. */
  onCode(code: string, isInFront: () => boolean): Promise<string | undefined>;
};

/** Sends a code on arrival, and hands on the one that is typed. */
function CodeStep({ request, sentTo, asksForOptIns = false, onCode }: CodeStepProps) {
  const isEnding = useAuthStore((state) => state.handlingUser);
  const marketing = useAuthStore((state) => state.receiveMktNotifications);
  const transactional = useAuthStore((state) => state.receiveSms);
  const [refusal, setRefusal] = useState<string>();

  const { code, setCode, isComplete, send, resend, isSending, sendError } = useTextedCode(request, {
    onResent: () => showToast({ type: ToastTypes.API_SUCCESS, text1: 'Verification code resent!' }),
  });
  const sendFirstCode = useEffectEvent(send);
  useEffect(() => sendFirstCode(), []);

  const [submit, isChecking] = useSubmit(async (isInFront) => {
    if (!isComplete) return;
    Keyboard.dismiss();
    setRefusal(undefined);
    setRefusal(await onCode(code, isInFront));
  });

  return (
    <Layout loading={isEnding} authSheetHeaderProps={{ left: 'Back' }}>
      <PicturedTitle picture={TextedCode}>Verify your mobile device</PicturedTitle>
      <View style={styles.entry}>
        <CodeField
          value={code}
          error={refusal ?? sendError}
          onChangeText={(text) => {
            setCode(text);
            setRefusal(undefined);
          }}
          onSubmitEditing={submit}
        />
        <ResendLine
          text="Enter the code we sent to "
          recipient={sentTo}
          isResending={isSending}
          onResend={() => {
            setRefusal(undefined);
            resend();
          }}
        />
      </View>
      {asksForOptIns && <SmsOptIns choices={{ marketing, transactional }} onToggle={flipOptIn} />}
      <ContinueButton disabled={!isComplete} loading={isChecking} onPress={submit} />
    </Layout>
  );
}

function flipOptIn(kind: keyof SmsChoices) {
  const { setMktNotifications, setSmsNotifications } = useAuthStore.getState();
  if (kind === 'marketing') setMktNotifications();
  else setSmsNotifications();
}

const styles = StyleSheet.create({
  entry: { gap: presets[2] },
});
