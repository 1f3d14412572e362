/*
 * Asks for one listing by its numeric id, with its rules, cameras and security deposit. The
 * fragment's definition is appended after the query, since `...RuleSetting` can't be resolved
 * without it.
 */
import type {
  ListingAdditionalInfoQuery,
  ListingAdditionalInfoQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ruleSettingFragment } from '@/domain/listings/listingFragments';

export const listingAdditionalInfo: TypedDocumentNode<
  ListingAdditionalInfoQuery,
  ListingAdditionalInfoQueryVariables
> = gql`
  query listingAdditionalInfo($id: Int!) {
    poolPublic(id: $id) {
      id
      country_code
      listingType { id name }
      additional_rules
      is_security_cameras
      security_deposit_min_guests
      security_deposit_minor
      rule_settings { ...RuleSetting }
    }
  }
  ${ruleSettingFragment}
`;
