/*
 * Looks up the address and takes one of three ways on: the password step, an immediate sign-up
 * with the number and code already held, or a notice that somebody else has the address. The
 * choice rests on the session store as it stands when the answer comes, not when the button was
 * pressed. The owner found is kept in state, so that `logInAsOwner` can still go to the password
 * step after `onInUse`.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useLazyQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { toLogJson } from '@/core/logging/toLogJson';
import { type FoundAccount, useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { changeEmail } from './changeEmail';
import { lookupEmailQuery } from './emailDocuments';
import { phoneOfSignUp } from './phoneOfSignUp';
import { showFailure } from './showFailure';
import { useMadeAccount } from './useMadeAccount';
import { useSignUp } from './useSignUp';

/** Finds out whose address it is, and takes the way on that follows. */
export function useEmailLookup(navigation: StepProps<'EnterEmail'>['navigation'], onInUse: () => void) {
  const [lookup] = useLazyQuery(lookupEmailQuery, ownErrors);
  const createAccount = useSignUp(navigation);
  const enterMadeAccount = useMadeAccount(navigation);
  const [owner, setOwner] = useState<FoundAccount>();
  const [isCodeRefused, setIsCodeRefused] = useState(false);

  // Called without an account, this marks the attempt as a new one and replaces any profile from
  // an earlier lookup with undefined.
  function askForPassword(account?: FoundAccount) {
    const flow = useAuthStore.getState();
    flow.setIsCreatingAccount(!account);
    flow.setUserProfile(account);
    navigation.navigate('EnterPassword');
  }

  // A message like "Wrong code" marks the code as refused; "Zipcode missing" does not, as `\b`
  // asks for the whole word, and neither does an error without `errors`.
  async function signUpByPhone(email: string) {
    const { countryCode, phoneNumber, setIsCreatingAccount } = useAuthStore.getState();
    setIsCreatingAccount(true);
    const error = await createAccount({ email });
    // No error means that `createAccount` has gone on or has dealt with the refusal itself.
    if (!error) return;
    const number = { country_phone_code: countryCode, mobile_number: phoneNumber };
    reportStuck('Error on enter-email (signup). ', { email, ...number, error });
    // The texted code is first checked by this call, and only the message tells its refusal from another.
    setIsCodeRefused('errors' in error && /\bcode\b/i.test(getErrorMessage(error)));
  }

  async function submit(email: string) {
    SegmentService.client?.userLeadEmail({ emailAddress: email, authId: getAuthId() });
    Keyboard.dismiss();
    setIsCodeRefused(false);
    const { data, error } = await lookup({ variables: { data: { email } } });
    if (error) reportStuck('Error on enter-email. ', { email, error });
    // The report above goes out even if the person has left; whatever touches the screen or the
    // store has to wait for this check.
    if (!navigation.isFocused()) return;
    if (error) return showFailure(error);

    // The answer is about this address, whatever has been typed since.
    changeEmail(email);
    // An answer without an id counts as a free address.
    const account = data?.lookupEmail?.id ? data.lookupEmail : undefined;
    const { isCreatingAccount, signOnMethod } = useAuthStore.getState();
    // `isCreatingAccount` alone proves nothing: a mistyped address on this very screen sets it too.
    if (!phoneOfSignUp()) return askForPassword(account);
    if (!account) return signUpByPhone(email);
    // The number already had an owner, so this is a login and a known address is expected.
    if (!isCreatingAccount) return askForPassword(account);
    // A taken address may come from this person's own earlier try, so that is ruled out before
    // calling it in use.
    if (await enterMadeAccount({ email })) return;

    SegmentService.client?.userLeadExistingAccount({
      authId: getAuthId(),
      existingAccountID: account.id,
      signOnMethod,
    });
    setOwner(account);
    onInUse();
  }

  return { submit, logInAsOwner: () => askForPassword(owner), isCodeRefused, setIsCodeRefused };
}

function reportStuck(place: string, details: object) {
  Logger.ddReport({
    name: 'Enter Email',
    message: 'User stuck in enter-email',
    stacktrace: place + toLogJson(details),
  });
}
