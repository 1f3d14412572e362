import type {
  DefaultMaxGuestCountTiersQuery,
  DefaultMaxGuestCountTiersQueryVariables,
  GetListingMaxGuestsQuery,
  GetListingMaxGuestsQueryVariables,
  SaveListingMaxGuestsMutation,
  SaveListingMaxGuestsMutationVariables,
  SavePoolRuleMutation,
  SavePoolRuleMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ruleSettingFragment } from '@/domain/listings/listingFragments';

/** The smallest parties first; the last tier bounds what a host can choose. */
export const getTiers: TypedDocumentNode<
  DefaultMaxGuestCountTiersQuery,
  DefaultMaxGuestCountTiersQueryVariables
> = gql`
  query defaultMaxGuestCountTiers($input: GetDefaultMaxGuestCountTiersInput!) {
    defaultMaxGuestCountTiers(input: $input) {
      ... on GetDefaultMaxGuestCountTiersResponse {
        minRecommendedMaxGuestCount
        defaultMaxGuestCount
        tiers {
          id
          listingTypeId
          minGuestCount
          maxGuestCount
          isMostListings
          isTopTenPerc
          earningsText
          earningsPerc
        }
      }
      ... on ListingNotFoundError {
        message
      }
    }
  }
`;

type TierAnswer = DefaultMaxGuestCountTiersQuery['defaultMaxGuestCountTiers'];

/** What listings earn that take about as many guests. */
export type GuestTier = Extract<TierAnswer, { tiers: unknown }>['tiers'][number];

export const getListingMaxGuests: TypedDocumentNode<
  GetListingMaxGuestsQuery,
  GetListingMaxGuestsQueryVariables
> = gql`
  query getListingMaxGuests($id: Int!) {
    myPool(id: $id) {
      id
      max_guests
      guests_children_allowed
      guests_infants_allowed
      pets_rule
      currentPoolPrice {
        id
        pricing_scheme
      }
      listingType {
        id
        name
      }
      rule_settings {
        ...RuleSetting
      }
      rules {
        id
        name
        active
      }
    }
  }
  ${ruleSettingFragment}
`;

/** Saved when the answer's status is "POOL_DATA_SAVED". */
export const saveListingMaxGuests: TypedDocumentNode<
  SaveListingMaxGuestsMutation,
  SaveListingMaxGuestsMutationVariables
> = gql`
  mutation saveListingMaxGuests($data: GuestsInput!) {
    saveListingMaxGuests(data: $data) {
      status
      message
    }
  }
`;

/** The house rules that hold from now on, in place of those that held. Its answer may say anything. */
export const savePoolRule: TypedDocumentNode<SavePoolRuleMutation, SavePoolRuleMutationVariables> = gql`
  mutation savePoolRule($data: PoolRuleInput!) {
    savePoolRule(data: $data) {
      status
      message
    }
  }
`;
