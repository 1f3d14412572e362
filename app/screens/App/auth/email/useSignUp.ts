import { OnMethod } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { NotificationChannel } from '@/core/graphql/generated';
import { useMutation } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import type { StepProps } from '@/screens/App/auth/flow/AuthenticationRoutes';
import { setAuthData } from '@/screens/App/auth/flow/setAuthData';
import { signUp } from './emailDocuments';
import { phoneOfSignUp } from './phoneOfSignUp';
import { showFailure } from './showFailure';

/** Creates the account and goes on, or says why not. Resolves to the call's error, if it had one. */
export function useSignUp(navigation: StepProps<'EnterEmail' | 'EnterPassword'>['navigation']) {
  const [send] = useMutation(signUp, ownErrors);

  return async (credentials: { email: string; password?: string }) => {
    const { countryCode, signOnMethod } = useAuthStore.getState();
    const details = { country_phone_code: countryCode, opt_in_notification_channels: optInChannels() };
    const { data, error } = await send({
      variables: { data: { ...credentials, ...phoneOfSignUp(), ...details } },
    });

    const account = data?.signUp;
    if (account?.status !== 'USER_REGISTERED') {
      if (navigation.isFocused()) showFailure(error);
      return error;
    }

    SegmentService.client?.userLeadCompletedAccountCreationMethod({
      authId: getAuthId(),
      creationMethod: signOnMethod,
      userId: account.id,
    });
    // Somebody who has left may be signing in to another account by now.
    if (!navigation.isFocused()) return;
    setAuthData(account);
    navigation.navigate(signOnMethod === OnMethod.Mobile ? 'CompleteProfile' : 'EnterMobile');
  };
}

function optInChannels() {
  const { receiveMktNotifications, receiveSms } = useAuthStore.getState();
  const channels: NotificationChannel[] = [];
  if (receiveMktNotifications) channels.push('TEXT_MARKETING');
  if (receiveSms) channels.push('TEXT_TRANSACTIONAL');
  return channels;
}
