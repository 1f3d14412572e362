/*
 * Signs in to the account that the address step found, using the password kept in the auth store.
 * A successful login leads to the step for the emailed code, and the sheet leads to recovery by
 * SMS or by link. The account in the store also supplies the photo and decides whether SMS is
 * offered.
 */
import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { type SheetHandle, useSubmit } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { ProfilePhoto } from '@/screens/App/auth/frame/ProfilePhoto';
import { TextButton } from '@/screens/App/auth/frame/TextButton';
import { ForgotPasswordSheet, type RecoveryChoice } from './ForgotPasswordSheet';
import { PasswordField } from './PasswordField';
import { useEmailLogin } from './useEmailLogin';

export function LoginForm({ navigation }: Pick<StepProps<'EnterPassword'>, 'navigation'>) {
  const account = useAuthStore((state) => state.userProfile);
  // True from the first character on, since an existing password isn't held to the rules for new
  // ones.
  const hasPassword = useAuthStore((state) => !!state.password);
  const recoverySheet = useRef<SheetHandle>(null);
  const { logIn, failure, setFailure } = useEmailLogin();

  const closeSheet = () => recoverySheet.current?.close();

  // Goes on only if the login succeeded and this step is still in front; the sheet is closed first
  // in case it was opened meanwhile.
  const [submit, isBusy] = useSubmit(async (isInFront) => {
    if (!hasPassword) return;
    Keyboard.dismiss();
    if (!(await logIn()) || !isInFront()) return;
    closeSheet();
    navigation.navigate('VerifyEmail');
  });

  function offerRecovery() {
    Keyboard.dismiss();
    SegmentService.client?.userLeadForgotPassword({ authId: getAuthId() });
    recoverySheet.current?.present();
  }

  // The sheet doesn't close itself on a choice. The old error is dropped as well, because going
  // back from recovery returns to this same form.
  function recover(choice: RecoveryChoice) {
    closeSheet();
    // The sheet can still be pressed on its way down.
    if (!navigation.isFocused()) return;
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
