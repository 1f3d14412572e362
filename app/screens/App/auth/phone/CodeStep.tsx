/*
 * Shows the code entry that the sign-in, sign-up and add-number steps share, and leaves it to
 * onCode what the code is good for. useTextedCode sends and holds the code, and the string onCode
 * resolves to becomes the message at the field. The opt-ins live in the auth store, where the
 * calling step can read them once the code is accepted.
 */
import { presets } from 'korvane';
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ToastTypes, useSubmit } from '@/components';
import type { SendVerificationCodeInput } from '@/core/graphql/generated';
import { useAuthStore } from '@/core/session/authStore';
import { showToast } from '@/core/toast/showToast';
import { CodeField } from '@/screens/App/auth/frame/CodeField';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PicturedTitle } from '@/screens/App/auth/frame/PicturedTitle';
import { ResendLine } from './ResendLine';
import { type SmsChoices, SmsOptIns } from './SmsOptIns';
import TextedCode from './textedCode.svg';
import { useTextedCode } from './useTextedCode';

type Props = {
  request: SendVerificationCodeInput;
  /** Where the code goes, in words. */
  sentTo: string;
  asksForOptIns?: boolean;
  /** Resolves to the message for the field, when the code was turned down. */
  onCode(code: string, isInFront: () => boolean): Promise<string | undefined>;
};

/** Sends a code on arrival, and hands on the one that is typed. */
export function CodeStep({ request, sentTo, asksForOptIns = false, onCode }: Props) {
  // Puts the whole layout into its loading state, whereas isChecking below concerns only the
  // button.
  const isEnding = useAuthStore((state) => state.handlingUser);
  const marketing = useAuthStore((state) => state.receiveMktNotifications);
  const transactional = useAuthStore((state) => state.receiveSms);
  const [refusal, setRefusal] = useState<string>();

  const { code, setCode, isComplete, send, resend, isSending, sendError } = useTextedCode(request, {
    onResent: () => showToast({ type: ToastTypes.API_SUCCESS, text1: 'Verification code resent!' }),
  });
  // The effect event lets the mount effect call send without depending on it. As a dependency, a
  // send that changed between renders would text another code.
  const sendFirstCode = useEffectEvent(send);
  useEffect(() => sendFirstCode(), []);

  const [submit, isChecking] = useSubmit(async (isInFront) => {
    // The keyboard's submit gets here even while the button is disabled, so completeness is
    // checked again.
    if (!isComplete) return;
    Keyboard.dismiss();
    // Cleared first, so an old message does not stand beside a running check; an accepted code
    // then resolves to undefined and leaves it clear.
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
            // The refusal was about the code before this edit.
            setRefusal(undefined);
          }}
          onSubmitEditing={submit}
        />
        <ResendLine
          text="Enter the code we sent to "
          recipient={sentTo}
          isResending={isSending}
          onResend={() => {
            // A refusal hides sendError at the field, so if it stayed, a failed resend would go
            // unseen.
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

/**
 * The store's setters are called without a value, so the flip itself is worked out there and the
 * new choices come back through the selectors above.
 */
function flipOptIn(kind: keyof SmsChoices) {
  const { setMktNotifications, setSmsNotifications } = useAuthStore.getState();
  if (kind === 'marketing') setMktNotifications();
  else setSmsNotifications();
}

const styles = StyleSheet.create({
  entry: { gap: presets[2] },
});
