import { presets } from 'korvane';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useAuthStore } from '@/core/stores/authStore';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { StepTitle } from '@/screens/App/auth/frame/StepTitle';
import { passwordMeetsCriteria } from '@/screens/App/auth/utils/passwordRule';
import { PasswordCriteria } from './PasswordCriteria';
import { PasswordField } from './PasswordField';
import { useOneAtATime } from './useOneAtATime';
import { useSignUp } from './useSignUp';

export function NewPasswordForm({ navigation }: Pick<StepProps<'EnterPassword'>, 'navigation'>) {
  const email = useAuthStore((state) => state.email ?? '');
  const password = useAuthStore((state) => state.password);
  const createAccount = useSignUp(navigation);
  const { run, isBusy } = useOneAtATime();
  const { hasLength, hasNumber, hasSymbol, isValid } = passwordMeetsCriteria(password);

  async function signUp() {
    Keyboard.dismiss();
    await createAccount({ email, password });
  }

  const submit = () => isValid && run(signUp);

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
  rules: { gap: presets[1], marginBottom: presets[1] },
});
