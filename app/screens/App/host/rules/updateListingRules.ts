import type {
  UpdateListingRulesMutation,
  UpdateListingRulesMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { ruleSettingFragment } from '@/domain/listings/listingFragments';

/** Answers with null if the listing isn't the host's. */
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
      rules { ...RuleSetting }
      additional_rules_text
    }
  }
  ${ruleSettingFragment}
`;
