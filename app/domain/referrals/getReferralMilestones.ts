/*
 * The typed query for the referral milestones and their lock; it takes no variables, and a
 * milestone field has to be selected here before code can read it.
 */
import type {
  GetReferralMilestonesQuery,
  GetReferralMilestonesQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const getReferralMilestones: TypedDocumentNode<
  GetReferralMilestonesQuery,
  GetReferralMilestonesQueryVariables
> = gql`
  query getReferralMilestones {
    referralMilestones {
      locked
      milestones {
        id
        title
        action
        amount
        who_gets_paid
        payout_amount
        payout_type
        is_active
        apply_to
      }
    }
  }
`;
