import type {
  LatestBookingPendingReviewQuery,
  LatestBookingPendingReviewQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { privateListing } from '@/domain/listings/privateListing';

/** The user's last stay that waits for their review, as its guest or as its host. */
export const getLatestBookingPendingReview: TypedDocumentNode<
  LatestBookingPendingReviewQuery,
  LatestBookingPendingReviewQueryVariables
> = gql`
  query latestBookingPendingReview {
    latestBookingPendingReview {
      id
      start_datetime_utc
      end_datetime_utc
      user: userPublic {
        id
        firstname
        img_url
        rating
      }
      poolPrivate { ...PrivateListing }
      guest_pass_id
      guestPassName
    }
  }
  ${privateListing}
`;
