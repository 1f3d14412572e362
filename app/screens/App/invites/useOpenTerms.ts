/*
 * Returns a function that opens the invitation terms in the app's own web view.
 */
import { useAppNavigation } from '@/components';
import { ZENDESK_INVITE_FRIENDS } from '@/core/constants';
import { InviteFriendsV2TestIds } from '@/domain/referrals/referralConstants';

export function useOpenTerms() {
  const { navigate } = useAppNavigation();
  return () =>
    navigate('WebViewComponent', {
      url: ZENDESK_INVITE_FRIENDS,
      testID: InviteFriendsV2TestIds.helpCenter,
    });
}
