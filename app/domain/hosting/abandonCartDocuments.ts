/*
 * Holds the GraphQL documents that read and change a listing's offer to guests with an abandoned
 * cart. The query and the mutation select their settings through one shared fragment, so the
 * mutation's answer has the same fields as the query's and can take its place in the cache.
 */
import type {
  ListingAbandonCartSettingsFragment,
  ListingAbandonedCartSettingsQuery,
  ListingAbandonedCartSettingsQueryVariables,
  UpdateAbandonCartSettingsMutation,
  UpdateAbandonCartSettingsMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type AbandonCartSettings = ListingAbandonCartSettingsFragment;

/**
 * Both documents below spread this by name and also append its definition, without which the
 * server would reject the spread. A field added here is asked for by both.
 */
export const abandonCartSettingsFragment: TypedDocumentNode<ListingAbandonCartSettingsFragment> = gql`
  fragment listingAbandonCartSettings on ListingAbandonedCartSettings {
    listingId
    promoCodeAmountOff
    promoCodeAmountOffType
    promoCodeDaysExpiresIn
    message
    isActive
  }
`;

export const listingAbandonCartSettings: TypedDocumentNode<
  ListingAbandonedCartSettingsQuery,
  ListingAbandonedCartSettingsQueryVariables
> = gql`
  query listingAbandonedCartSettingsQuery($listingId: ID!) {
    listingAbandonedCartSettings(listingId: $listingId) {
      settings {
        ...listingAbandonCartSettings
      }
    }
  }
  ${abandonCartSettingsFragment}
`;

export const updateAbandonCartSettings: TypedDocumentNode<
  UpdateAbandonCartSettingsMutation,
  UpdateAbandonCartSettingsMutationVariables
> = gql`
  mutation updateAbandonCartSettingsMutation($input: UpdateListingAbandonedCartSettingsInput!) {
    updateListingAbandonedCartSettings(input: $input) {
      settings {
        ...listingAbandonCartSettings
      }
    }
  }
  ${abandonCartSettingsFragment}
`;
