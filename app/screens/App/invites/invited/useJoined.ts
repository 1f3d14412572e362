import pluralize from 'pluralize';
import { useAppNavigation } from '@/components';
import { UserLeadInitiatedAccountCreationMethodEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useUserStore } from '@/core/stores/userStore';
import { useNeedsAuth } from '@/domain/account/gate/useNeedsAuth';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';

/** How many have joined by the user's links, and the way to see who. */
export function useJoined(referrals: ReferralResult[]) {
  const { navigate } = useAppNavigation();
  const isSignedIn = useUserStore(({ user }) => !!user?.id);
  const { onNeedsAuthOrCompletion } = useNeedsAuth({ requiredKeys: [], enteredFrom: EnteredFrom.Auth });

  const countOf = (kind: 'GUEST' | 'HOST') =>
    referrals.filter(({ milestone }) => milestone?.host_or_guest_milestone === kind).length;
  const friends = countOf('GUEST');
  const hosts = countOf('HOST');
  // A visitor signs in first: the list offers to invite more people, for which they have no link.
  const open = (tab: InviteMode) =>
    isSignedIn ? navigate('TrackInvitesScreen', { referrals, tab }) : onNeedsAuthOrCompletion();

  return {
    total: friends + hosts,
    friends: {
      label: `${pluralize('friend', friends, true)} joined`,
      onPress() {
        SegmentService.client?.userPressedYourInvitesFriends({});
        open('friends');
      },
    },
    hosts: {
      label: `${pluralize('host', hosts, true)} joined`,
      onPress() {
        SegmentService.client?.userPressedYourInvitesHosts({});
        open('hosts');
      },
    },
  };
}
