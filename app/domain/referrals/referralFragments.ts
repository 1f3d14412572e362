import { gql } from '@/core/graphql/gql';

// Apart from the query, which needs all of them: the screens that read them run the query.

export const referFriendsFragment = gql`
  fragment balance on Me {
    id
    credit_balance
  }
`;

export const trackInvitesFragment = gql`
  fragment trackInvites on ReferralResult {
    referralUser { firstname lastname email img_url created_at }
    booked_at
    current_milestone_value
    transaction { payout_amount paid_at }
    milestone { amount host_or_guest_milestone payout_amount }
  }
`;

export const invitesPanelFragment = gql`
  fragment invitesPanel on ReferralResult {
    ...trackInvites
  }
  ${trackInvitesFragment}
`;
