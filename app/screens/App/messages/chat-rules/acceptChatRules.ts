/*
 * Defines the typed mutation that tells the server whether the chat rules are accepted and asks
 * for a status and a message back.
 */
import type { AcceptChatRulesMutation, AcceptChatRulesMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const acceptChatRules: TypedDocumentNode<AcceptChatRulesMutation, AcceptChatRulesMutationVariables> =
  gql`
    mutation acceptChatRules($accept_chat_rules: Boolean!) {
      acceptChatRules(accept_chat_rules: $accept_chat_rules) {
        status
        message
      }
    }
  `;
