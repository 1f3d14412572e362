import { OnMethod } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { setAuthData } from './setAuthData';

/** What follows a new account: its profile, and before that a number where it has none. */
export function finishSignUp(account: { id: string; access_token: string }, isInFront = true) {
  const { signOnMethod, setUserProfile } = useAuthStore.getState();
  SegmentService.client?.userLeadCompletedAccountCreationMethod({
    authId: getAuthId(),
    creationMethod: signOnMethod,
    userId: account.id,
  });
  // Somebody who has left may be signing in to another account by now.
  if (!isInFront) return;
  setAuthData(account);
  setUserProfile({ id: account.id });
  const screen = signOnMethod === OnMethod.Mobile ? 'CompleteProfile' : 'EnterMobile';
  RootNavigation.navigate('Authentication', { screen });
}
