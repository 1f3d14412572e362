/*
 * Asks for an email address and decides from a lookup where the flow goes next. The screen keeps
 * the typed text in the auth store, while `useEmailLookup` works on the trimmed address and holds
 * what the screen must show later: the account that owns the address, and whether the texted code
 * was refused. An email flow goes on to the password step either way; a phone sign-up creates the
 * account right here, unless the address turns out to belong to somebody already.
 */
import { colors, presets, radius, Text } from 'korvane';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type SheetHandle, useSubmit, validateEmail } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { type FoundAccount, useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { EmailInUseSheet } from '@/screens/App/auth/entry/EmailInUseSheet';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { ContinueButton } from '@/screens/App/auth/frame/ContinueButton';
import { Layout } from '@/screens/App/auth/frame/Layout';
import { PicturedTitle } from '@/screens/App/auth/frame/PicturedTitle';
import { TextButton } from '@/screens/App/auth/frame/TextButton';
import { changeEmail } from './changeEmail';
import { EmailField } from './EmailField';
import { lookupEmailQuery } from './emailDocuments';
import Letter from './letter.svg';
import { phoneOfSignUp } from './phoneOfSignUp';
import { showFailure } from './showFailure';
import { useMadeAccount } from './useMadeAccount';
import { useSignUp } from './useSignUp';

export function EnterEmail({ navigation }: StepProps<'EnterEmail'>) {
  // Kept as typed, blanks included, so that the field doesn't change under the person's fingers;
  // `email` below is the form that is checked and sent.
  const typed = useAuthStore((state) => state.email ?? '');
  const inUseSheet = useRef<SheetHandle>(null);
  const lookup = useEmailLookup(navigation, () => inUseSheet.current?.present());

  // Keyboards put a blank after a word that they complete.
  const email = typed.trim();
  const isValid = validateEmail(email);

  const [lookUp, isBusy] = useSubmit(() => lookup.submit(email));
  // The return key also ends up here, and a disabled button doesn't stop it, so validity is
  // checked again.
  const submit = () => isValid && lookUp();
  const closeSheet = () => inUseSheet.current?.close();

  // Relies on the lookup having stored the owner before the sheet was shown; without one, the
  // password step would open as a sign-up.
  function logIn() {
    closeSheet();
    lookup.logInAsOwner();
  }

  // Clears the notice before leaving, or it would still speak of a refused code after the person
  // went to correct it.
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

/**
 * Looks up whose address it is, and goes on accordingly: to the password, to a new account, or to a warning.
 */
function useEmailLookup(navigation: StepProps<'EnterEmail'>['navigation'], onInUse: () => void) {
  const [lookup] = useLazyQuery(lookupEmailQuery, ownErrors);
  const createAccount = useSignUp(navigation);
  const enterMadeAccount = useMadeAccount(navigation);
  // Kept in state because the sheet is answered long after `submit` has returned.
  const [owner, setOwner] = useState<FoundAccount>();
  const [isCodeRefused, setIsCodeRefused] = useState(false);

  // No account means a new one is to be made. The flag must be set before navigating, since the
  // password step reads it once as it mounts. Storing `undefined` as the profile also removes an
  // account found for an earlier address.
  function askForPassword(account?: FoundAccount) {
    const flow = useAuthStore.getState();
    flow.setIsCreatingAccount(!account);
    flow.setUserProfile(account);
    navigation.navigate('EnterPassword');
  }

  // Needs no password, as the texted code vouches for the person. Without an error nothing is left
  // to do here, because `useSignUp` was handed the navigation. An error raises the notice if it
  // carries `errors` and has "code" as a whole word: "Wrong code" matches, while "Network error"
  // or "Unable to decode" doesn't.
  async function signUpByPhone(email: string) {
    const { countryCode, phoneNumber, setIsCreatingAccount } = useAuthStore.getState();
    setIsCreatingAccount(true);
    const error = await createAccount({ email });
    if (!error) return;
    const number = { country_phone_code: countryCode, mobile_number: phoneNumber };
    reportStuck('Error on enter-email (signup). ', { email, ...number, error });
    // This call is the first to check the texted code, and only its message tells that the code was refused.
    setIsCodeRefused('errors' in error && /\bcode\b/i.test(getErrorMessage(error)));
  }

  // Each submit starts clean, with the old notice gone, and then waits for the lookup. The checks
  // after it run from the general to the special, so their order matters.
  async function submit(email: string) {
    SegmentService.client?.userLeadEmail({ emailAddress: email, authId: getAuthId() });
    Keyboard.dismiss();
    setIsCodeRefused(false);
    const { data, error } = await lookup({ variables: { data: { email } } });
    // Reported even if the person has left meanwhile, whereas the message further down is for
    // someone still on this step.
    if (error) reportStuck('Error on enter-email. ', { email, error });
    // A late answer must neither navigate nor write its address into the store once another screen
    // is in front.
    if (!navigation.isFocused()) return;
    if (error) return showFailure(error);

    // The answer is about this address, whatever has been typed since.
    changeEmail(email);
    // An answer without an id counts as no account, just like an empty one.
    const account = data?.lookupEmail?.id ? data.lookupEmail : undefined;
    const { isCreatingAccount, signOnMethod } = useAuthStore.getState();
    // `isCreatingAccount` alone proves nothing: a mistyped address on this very screen sets it too.
    if (!phoneOfSignUp()) return askForPassword(account);
    // From here on the sign-up has a phone. A free address needs nothing more, so the account is
    // created at once.
    if (!account) return signUpByPhone(email);
    // The address is known and nobody is creating an account, so this is a plain login.
    if (!isCreatingAccount) return askForPassword(account);
    // The account may be the person's own, made by an earlier try whose answer got lost. If it can
    // be entered, the address isn't reported as taken.
    if (await enterMadeAccount({ email })) return;

    SegmentService.client?.userLeadExistingAccount({
      authId: getAuthId(),
      existingAccountID: account.id,
      signOnMethod,
    });
    // Set before the sheet is presented, since its button logs in as this owner.
    setOwner(account);
    onInUse();
  }

  return { submit, logInAsOwner: () => askForPassword(owner), isCodeRefused, setIsCodeRefused };
}

/**
 * `place` goes in front of the details and tells a failed lookup from a failed sign-up, as name
 * and message are the same for both.
 */
function reportStuck(place: string, details: object) {
  Logger.ddReport({
    name: 'Enter Email',
    message: 'User stuck in enter-email',
    stacktrace: place + toLogJson(details),
  });
}

/** The code was typed a step earlier, so the server's refusal alone would seem to be about the address. */
function RefusedCodeNotice({ onMend }: { onMend(): void }) {
  return (
    <View style={styles.notice}>
      <Text role="alert" preset="subheadline" style={styles.words}>
        The code from our text message wasn't accepted. Correct it to finish signing up.
      </Text>
      <TextButton text="Re-enter code" onPress={onMend} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    padding: presets[3],
    paddingBottom: presets[1],
    borderRadius: radius.md,
    backgroundColor: colors['accent-50'],
  },
  words: { textAlign: 'center' },
});
