/*
 * Holds the typed queries about partnerships. The two that fetch programmes spread the same
 * fragment, so a field added there reaches both, while the third asks only for a yes or no.
 */
import type {
  GetActivePartnershipsQuery,
  GetActivePartnershipsQueryVariables,
  GetPartnershipByListingTypeIdQuery,
  GetPartnershipByListingTypeIdQueryVariables,
  IsPartnershipQuery,
  IsPartnershipQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Each query that spreads this must also interpolate it at its end, or the document would name a
 * fragment that it doesn't define.
 */
const partnershipFragment = gql`
  fragment Partnership on Partnership {
    id
    name
    active
    listingTypeId
    listingTypeName
    bannerToInsert
    listingHeroIcon
    mobileBannerToInsert
    sponsoredBy
    icon
    hasExplicitAvailability
    hasWaitListBooking
    colorTheme
    survey
    showBanners
    submitCaption
    pdpHighlightMsgTitle
    pdpHighlightMsgBody
    isPriced
  }
`;

/**
 * A list entry may be a `MutationResult` instead of a programme, so callers have to sort the
 * entries before they read programme fields.
 */
export const getActivePartnerships: TypedDocumentNode<
  GetActivePartnershipsQuery,
  GetActivePartnershipsQueryVariables
> = gql`
  query getActivePartnerships {
    getActivePartnerships {
      ... on MutationResult {
        message
        succeeded
      }
      ...Partnership
    }
  }
  ${partnershipFragment}
`;

export const getPartnershipByListingTypeId: TypedDocumentNode<
  GetPartnershipByListingTypeIdQuery,
  GetPartnershipByListingTypeIdQueryVariables
> = gql`
  query getPartnershipByListingTypeId($listingTypeId: Int!) {
    getPartnershipByListingTypeId(listingTypeId: $listingTypeId) {
      ... on MutationResult {
        message
        succeeded
      }
      ...Partnership
    }
  }
  ${partnershipFragment}
`;

/**
 * `value` arrives only with a `BooleanResult`, so a reader must allow for its absence.
 */
export const isPartnership: TypedDocumentNode<IsPartnershipQuery, IsPartnershipQueryVariables> = gql`
  query isPartnership($isPartnershipListingTypeId2: Int!) {
    isPartnership(listingTypeId: $isPartnershipListingTypeId2) {
      ... on BooleanResult {
        value
      }
    }
  }
`;
