/*
 * Reads a listing's rule settings, type and additional rules by its id. The rule fields come from
 * the fragment that updateListingRules uses too, so both answers describe a rule alike.
 */
import type {
  GetListingDetailsForRulesScreenQuery,
  GetListingDetailsForRulesScreenQueryVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ruleSettingFragment } from '@/domain/listings/listingFragments';

export const getListingDetailsForRulesScreen: TypedDocumentNode<
  GetListingDetailsForRulesScreenQuery,
  GetListingDetailsForRulesScreenQueryVariables
> = gql`
  query getListingDetailsForRulesScreen($id: Int!) {
    poolPublic(id: $id) {
      id
      rule_settings { ...RuleSetting }
      listingType { id name }
      additional_rules
    }
  }
  ${ruleSettingFragment}
`;
