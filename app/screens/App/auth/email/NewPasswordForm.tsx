/*
 * Lets a newcomer choose a password and creates the account with it. The typed text lives in the
 * auth store, where `PasswordField` writes it and this form reads it back to judge the rules. The
 * same result drives the marks, the button and the guard in `submit`.
 */
import { presets } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSubmit } from '@/components';
import { useAuthStore } from '@/core/session/authStore';
import { passwordMeetsCriteria } from '@/domain/account/passwordRule';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { PasswordCriteria } from './PasswordCriteria';
import { PasswordField } from './PasswordField';
import { useSignUp } from './useSignUp';

export function NewPasswordForm({ navigation }: Pick<StepProps<'EnterPassword'>, 'navigation'>) {
  const email = useAuthStore((state) => state.email ?? '');
  const password = useAuthStore((state) => state.password);
  const createAccount = useSignUp(navigation);
  // With "deepend7" two marks show and `isValid` is false for lack of a symbol; "deep-end-7" meets
  // all three.
  const { hasLength, hasNumber, hasSymbol, isValid } = passwordMeetsCriteria(password);

  const [submit, isBusy] = useSubmit(async () => {
    // Needed besides the disabled button, as the keyboard's return key calls `submit` directly.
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

const styles = StyleSheet.create({
  // Borrows from the margin, or on a narrow phone the longest rule would wrap as it gets its tick.
  rules: { gap: presets[1], marginBottom: presets[1], marginRight: -(presets[3] + presets[1]) },
});
