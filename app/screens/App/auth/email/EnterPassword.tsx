/*
 * Shows one of two forms for the password step: choosing a password for a new account, or signing
 * in to the one that the lookup found. The flag left in the auth store by the address step decides
 * which. Both forms edit the same stored password through `PasswordField`, so the sign-up and
 * login hooks work with what is typed there. A new account is created from here directly, while a
 * login goes on to the emailed code or branches off to recovery.
 */
import { presets } from 'korvane';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type SheetHandle, type TextFieldProps, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { passwordMeetsCriteria } from '@/domain/account/passwordRule';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PasswordTextField } from '@/screens/App/auth/frame/PasswordTextField';
import { ProfilePhoto } from '@/screens/App/auth/frame/ProfilePhoto';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { TextButton } from '@/screens/App/auth/frame/TextButton';
import { ForgotPasswordSheet, type RecoveryChoice } from './ForgotPasswordSheet';
import { PasswordCriteria } from './PasswordCriteria';
import { useEmailLogin } from './useEmailLogin';
import { useSignUp } from './useSignUp';

export function EnterPassword({ navigation }: StepProps<'EnterPassword'>) {
  // Read once: later steps change it while this screen waits below them, and the other form would grab the
  // keyboard.
  const [isSignUp] = useState(() => useAuthStore.getState().isCreatingAccount);
  // An account without a first name gets the bare greeting: "Maya" gives "Welcome back, Maya", a
  // missing or empty name "Welcome back".
  const name = useAuthStore((state) => state.userProfile?.firstname);
  const greeting = name ? `Welcome back, ${name}` : 'Welcome back';

  // The sign-up form draws its own title, so the header has one for a login alone.
  return (
    <Layout
      scrollEnabled={false}
      enableAutomaticScroll={false}
      authSheetHeaderProps={{ left: 'Back', title: isSignUp ? undefined : greeting }}
    >
      {isSignUp ? <NewPasswordForm navigation={navigation} /> : <LoginForm navigation={navigation} />}
    </Layout>
  );
}

/**
 * Sends the stored address with the new password; each rule is marked as soon as the text meets
 * it.
 */
function NewPasswordForm({ navigation }: Pick<StepProps<'EnterPassword'>, 'navigation'>) {
  const email = useAuthStore((state) => state.email ?? '');
  const password = useAuthStore((state) => state.password);
  const createAccount = useSignUp(navigation);
  // All rules must hold: "deepend7" has the length and the number but no symbol, so the button
  // stays disabled, while "deep-end-7" passes.
  const { hasLength, hasNumber, hasSymbol, isValid } = passwordMeetsCriteria(password);

  const [submit, isBusy] = useSubmit(async () => {
    // The return key can submit while the button is disabled, so a weak password is stopped here
    // too.
    if (!isValid) return;
    Keyboard.dismiss();
    await createAccount({ email, password });
  });

  return (
    <>
      <StepTitle>Password</StepTitle>
      <PasswordField autoComplete="new-password" onSubmitEditing={submit} />
      <View style={styles.rules}>
        <PasswordCriteria criteria="• Must be 6 characters" metCriteria={hasLength} />
        <PasswordCriteria criteria="• Must have a number (1,2,3)" metCriteria={hasNumber} />
        <PasswordCriteria criteria="• Must have a special character (!,*,$)" metCriteria={hasSymbol} />
      </View>
      <ContinueButton disabled={!isValid} loading={isBusy} onPress={submit} />
    </>
  );
}

/**
 * Signs in to the found account and offers ways round a forgotten password. A first login carries
 * no code; it makes the server mail one, which the next step then sends along.
 */
function LoginForm({ navigation }: Pick<StepProps<'EnterPassword'>, 'navigation'>) {
  const account = useAuthStore((state) => state.userProfile);
  // Selects a boolean instead of the text, so typing further characters doesn't render the whole
  // form again.
  const hasPassword = useAuthStore((state) => !!state.password);
  const recoverySheet = useRef<SheetHandle>(null);
  const { logIn, failure, setFailure } = useEmailLogin();

  const closeSheet = () => recoverySheet.current?.close();

  const [submit, isBusy] = useSubmit(async (isInFront) => {
    if (!hasPassword) return;
    Keyboard.dismiss();
    // `isInFront` is asked after the wait, because the person may have gone elsewhere while the
    // login ran. A failed login stays here, where `failure` appears at the field.
    if (!(await logIn()) || !isInFront()) return;
    // The sheet can have been opened during the login and would otherwise remain over the next
    // step.
    closeSheet();
    navigation.navigate('VerifyEmail');
  });

  function offerRecovery() {
    Keyboard.dismiss();
    SegmentService.client?.userLeadForgotPassword({ authId: getAuthId() });
    recoverySheet.current?.present();
  }

  // Closes the sheet for either choice, then leaves for the matching step.
  function recover(choice: RecoveryChoice) {
    closeSheet();
    // The sheet can still be pressed on its way down.
    if (!navigation.isFocused()) return;
    // This form stays mounted beneath the recovery step, so an old error would greet the person on
    // the way back.
    setFailure(undefined);
    // The code step of a phone sign-up may lie further down the stack, and `navigate` would return to it.
    if (choice === 'smsLoginCode') navigation.push('VerifyMobile', { isRecover: true });
    else navigation.navigate('RecoverPassword');
  }

  return (
    <>
      <ProfilePhoto photoUrl={account?.img_url} />
      <PasswordField error={failure} onSubmitEditing={submit} />
      <ContinueButton text="Sign in" disabled={!hasPassword} loading={isBusy} onPress={submit} />
      <TextButton text="Forgot password?" onPress={offerRecovery} />
      <ForgotPasswordSheet
        ref={recoverySheet}
        hasMobile={!!account?.mobile_number}
        onSelectOption={recover}
        onClose={closeSheet}
      />
    </>
  );
}

/** Shows and edits the flow's password. */
function PasswordField(props: TextFieldProps) {
  // The store holds `undefined` until something is typed and again after the address changes; the
  // empty string keeps the field controlled and visibly empty.
  const password = useAuthStore((state) => state.password ?? '');
  const setPassword = useAuthStore((state) => state.setPassword);

  // The props are spread last, which lets `autoComplete` and `error` through; an `onChangeText`
  // from a caller would cut the field off from the store.
  return (
    <PasswordTextField
      testID="password"
      autoFocus
      returnKeyLabel="Next"
      value={password}
      onChangeText={setPassword}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  // Borrows from the margin, or on a narrow phone the longest rule would wrap as it gets its tick.
  rules: { gap: presets[1], marginBottom: presets[1], marginRight: -(presets[3] + presets[1]) },
});
