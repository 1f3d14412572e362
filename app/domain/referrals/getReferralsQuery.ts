import type { GetReferralsQuery, GetReferralsQueryVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { invitesPanelFragment, referFriendsFragment } from './referralFragments';

/** Who joined by the user's links, and the credits that the user has. */
export const getReferralsQuery: TypedDocumentNode<GetReferralsQuery, GetReferralsQueryVariables> = gql`
  query GetReferrals {
    getReferrals { ...invitesPanel }
    meQuery { ...balance }
  }
  ${invitesPanelFragment}
  ${referFriendsFragment}
`;

/** Somebody who joined by the user's link, and how far they are. */
export type ReferralResult = GetReferralsQuery['getReferrals'][number];
