/*
 * Sends the credentials, joined by the number and code of a phone sign-up if one is under way, and
 * then finishes, recovers or shows the failure. A failed call is first checked with
 * `useMadeAccount`, and the caller gets the error only if that finds no account.
 */
import type { NotificationChannel } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/session/authStore';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { finishSignUp } from '@/screens/App/auth/flow/finishSignUp';
import { signUp } from './emailDocuments';
import { phoneOfSignUp } from './phoneOfSignUp';
import { showFailure } from './showFailure';
import { type Credentials, useMadeAccount } from './useMadeAccount';

/** Creates the account and goes on, or says why not. Resolves to the call's error, if it had one. */
export function useSignUp(navigation: StepProps<'EnterEmail' | 'EnterPassword'>['navigation']) {
  const [send] = useMutation(signUp, ownErrors);
  const enterMadeAccount = useMadeAccount(navigation);

  return async (credentials: Credentials) => {
    const { countryCode } = useAuthStore.getState();
    const phone = phoneOfSignUp();
    // Only the step that takes a number asks about texts.
    const optIns = phone ? optInChannels() : [];
    const details = { country_phone_code: countryCode, opt_in_notification_channels: optIns };
    // Spreading an undefined `phone` adds no keys, so a sign-up by e-mail sends neither number nor
    // code.
    const { data, error } = await send({ variables: { data: { ...credentials, ...phone, ...details } } });

    const account = data?.signUp;
    if (account?.status === 'USER_REGISTERED') {
      finishSignUp(account, navigation.isFocused());
      return undefined;
    }
    if (error && (await enterMadeAccount(credentials))) return undefined;
    // An answer with another status and no error also ends here: the general message is shown and
    // undefined returned, so undefined alone does not prove success.
    if (navigation.isFocused()) showFailure(error);
    return error;
  };
}

/**
 * With only `receiveSms` set this gives ['TEXT_TRANSACTIONAL'], with neither an empty list.
 */
function optInChannels() {
  const { receiveMktNotifications, receiveSms } = useAuthStore.getState();
  const channels: NotificationChannel[] = [];
  if (receiveMktNotifications) channels.push('TEXT_MARKETING');
  if (receiveSms) channels.push('TEXT_TRANSACTIONAL');
  return channels;
}
