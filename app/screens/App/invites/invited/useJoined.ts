import pluralize from 'pluralize';
import { useAppNavigation } from '@/components';
import { SegmentService } from '@/core/analytics/SegmentService';
import type { ReferralResult } from '@/domain/referrals/getReferralsQuery';
import type { InviteMode } from '@/domain/referrals/InviteFriendsV2Context';

/** How many have joined by the user's links, and the way to see who. */
export function useJoined(referrals: ReferralResult[]) {
  const { navigate } = useAppNavigation();

  const countOf = (kind: 'GUEST' | 'HOST') =>
    referrals.filter(({ milestone }) => milestone?.host_or_guest_milestone === kind).length;
  const friends = countOf('GUEST');
  const hosts = countOf('HOST');
  const open = (tab: InviteMode) => navigate('TrackInvitesScreen', { referrals, tab });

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
