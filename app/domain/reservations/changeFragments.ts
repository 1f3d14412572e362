import type { EditedFieldsFragment, LastChangeRequestFragment } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { premiumAmenitiesFragment } from '@/domain/listings/listingFragments';

/** Who asks for a change, and what they say. */
export const changeRequestFragment = gql`
  fragment ChangeRequest on BookingUpdateRequest {
    id
    reschedule_reason_message
    discount_offered_by_host
    requested_by: requester { id }
  }
`;

/** What a change that waits for its answer asks for. What it leaves alone is absent. */
export const editedFields: TypedDocumentNode<EditedFieldsFragment> = gql`
  fragment EditedFields on EditedFieldsType {
    adult_guests
    children_guests
    infant_guests
    pet_guests
    edit_status
    reservation_price_total
    reservation_price
    start_datetime
    end_datetime
    created_at
    host_can_earn
    premium_amenities {
      ...PremiumAmenities
    }
  }
  ${premiumAmenitiesFragment}
`;

/** The booking's own values before its latest change. */
export const lastChangeRequest: TypedDocumentNode<LastChangeRequestFragment> = gql`
  fragment LastChangeRequest on EditedFieldsType {
    ...EditedFields
  }
  ${editedFields}
`;
