import type {
  UpdateListingRulesMutation,
  UpdateListingRulesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** Null for a listing that is not the host's. */
export const updateListingRules: TypedDocumentNode<
  UpdateListingRulesMutation,
  UpdateListingRulesMutationVariables
> = gql`
  mutation updateListingRules($listingId: Int!, $rules: [RuleInput]!, $additionalRulesText: String) {
    updateListingRules(
      listing_id: $listingId
      rules: $rules
      additional_rules_text: $additionalRulesText
    ) {
      rules { id slug name icon active description is_allowed }
      additional_rules_text
    }
  }
`;
