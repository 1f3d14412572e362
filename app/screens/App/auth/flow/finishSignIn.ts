import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { useAuthStore } from '@/core/session/authStore';
import { getAuthId } from '@/domain/account/gate/authId';
import { endFlow } from './endFlow';
import { finishSignUp } from './finishSignUp';
import { setAuthData } from './setAuthData';

/** What follows a right code for an existing account. */
export async function finishSignIn(login: { id: string; access_token: string }) {
  const { isCreatingAccount, needsPermissions, signOnMethod } = useAuthStore.getState();
  // The account is new: only the answer to its sign-up got lost.
  if (isCreatingAccount) return finishSignUp(login);

  setAuthData(login);
  if (needsPermissions()) return RootNavigation.navigate('Authentication', { screen: 'Permissions' });

  SegmentService.client?.userLeadExistingAccountSignOnSuccess({
    authId: getAuthId(),
    existingAccountID: login.id,
    signOnMethod,
  });
  await endFlow();
}
