import { useRef } from 'react';
import { type SheetHandle, useSubmit, validateEmail } from '@/components';
import { useAuthStore } from '@/core/session/authStore';
import { EmailInUseSheet } from '@/screens/App/auth/entry/EmailInUseSheet';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PicturedTitle } from '@/screens/App/auth/frame/PicturedTitle';
import { changeEmail } from './changeEmail';
import { EmailField } from './EmailField';
import Letter from './letter.svg';
import { RefusedCodeNotice } from './RefusedCodeNotice';
import { useEmailLookup } from './useEmailLookup';

export function EnterEmail({ navigation }: StepProps<'EnterEmail'>) {
  const typed = useAuthStore((state) => state.email ?? '');
  const inUseSheet = useRef<SheetHandle>(null);
  const lookup = useEmailLookup(navigation, () => inUseSheet.current?.present());

  // Keyboards put a blank after a word that they complete.
  const email = typed.trim();
  const isValid = validateEmail(email);

  const [lookUp, isBusy] = useSubmit(() => lookup.submit(email));
  const submit = () => isValid && lookUp();
  const closeSheet = () => inUseSheet.current?.close();

  function logIn() {
    closeSheet();
    lookup.logInAsOwner();
  }

  function mendCode() {
    lookup.setIsCodeRefused(false);
    navigation.navigate('VerifyMobile');
  }

  return (
    <Layout
      enhancedKeyboard
      scrollEnabled={false}
      enableAutomaticScroll={false}
      authSheetHeaderProps={{ left: 'Back' }}
    >
      <PicturedTitle picture={Letter}>Email</PicturedTitle>
      <EmailField value={typed} onChangeText={changeEmail} onSubmitEditing={submit} />
      {lookup.isCodeRefused && <RefusedCodeNotice onMend={mendCode} />}
      <ContinueButton disabled={!isValid} loading={isBusy} onPress={submit} />
      <EmailInUseSheet ref={inUseSheet} email={email} closeModal={closeSheet} onContinue={logIn} />
    </Layout>
  );
}
