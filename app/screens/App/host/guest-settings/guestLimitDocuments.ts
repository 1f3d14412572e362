/*
 * Holds the two queries behind the guest limit editor: one reads a listing's current limits, rules
 * and price, the other the tiers of guest counts. Their type parameters tie variables and results
 * to the generated types, so a change to the query text must be matched there. The tiers are
 * selected through a fragment on one response type, so any other answer comes without them and a
 * reader has to allow for that.
 */
import type {
  DefaultMaxGuestCountTiersForManagementQuery,
  DefaultMaxGuestCountTiersForManagementQueryVariables,
  GetListingDetailsForGuestsScreenQuery,
  GetListingDetailsForGuestsScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { listingPriceFragment, ruleSettingFragment } from '@/domain/listings/listingFragments';

/**
 * `$id` is an `Int!`, so an id held as a string must be converted first. The two fragments are
 * appended because the query spreads them: without their definitions the document would be
 * invalid.
 */
export const getListingDetailsForGuestsScreen: TypedDocumentNode<
  GetListingDetailsForGuestsScreenQuery,
  GetListingDetailsForGuestsScreenQueryVariables
> = gql`
  query getListingDetailsForGuestsScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      max_guests
      guests_children_allowed
      guests_infants_allowed
      guests_pets_allowed
      pets_rule
      listingType {
        id
        name
      }
      currentPoolPrice {
        ...ListingPrice
      }
      rules {
        id
        name
        active
      }
      rule_settings {
        ...RuleSetting
      }
    }
  }
  ${listingPriceFragment}
  ${ruleSettingFragment}
`;

/** Its last tier bounds what a host can choose. */
export const defaultMaxGuestCountTiersForManagement: TypedDocumentNode<
  DefaultMaxGuestCountTiersForManagementQuery,
  DefaultMaxGuestCountTiersForManagementQueryVariables
> = gql`
  query defaultMaxGuestCountTiersForManagement($input: GetDefaultMaxGuestCountTiersInput!) {
    defaultMaxGuestCountTiers(input: $input) {
      ... on GetDefaultMaxGuestCountTiersResponse {
        defaultMaxGuestCount
        tiers {
          id
          maxGuestCount
        }
      }
    }
  }
`;
