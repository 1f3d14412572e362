/*
 * Holds the GraphQL documents for loading a conversation, marking it read or unread and sending a
 * message, each typed with its generated result and variables.
 */
import type {
  ConversationQuery,
  ConversationQueryVariables,
  MarkUnreadMutation,
  MarkUnreadMutationVariables,
  ReadMessagesMutation,
  ReadMessagesMutationVariables,
  SendMessageMutation,
  SendMessageMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { messageEntityFragment, participantFragment } from '@/screens/App/messages/records/messageEntity';

/**
 * Used for first, older and missed pages alike; the input picks the page. Callers tell the union's
 * members apart by __typename. The fragments must be appended, or the spreads would name nothing.
 */
export const conversationQuery: TypedDocumentNode<ConversationQuery, ConversationQueryVariables> = gql`
  query conversation($input: ConversationInput!) {
    conversation(input: $input) {
      ... on ConversationUserNotFoundError { message }
      ... on ConversationResponse {
        roomId
        participant { ...UserEntity }
        messages { ...MessageEntity }
      }
    }
  }
  ${participantFragment}
  ${messageEntityFragment}
`;

export const readMessagesMutation: TypedDocumentNode<ReadMessagesMutation, ReadMessagesMutationVariables> =
  gql`
    mutation readMessages($input: ReadMessagesInput!) {
      readMessages(input: $input) { ... on ReadMessagesResponse { succeeded } }
    }
  `;

/**
 * The alias is needed: message is an object in the response but plain text in the error, and
 * GraphQL rejects one result name with two such shapes.
 */
export const sendMessageMutation: TypedDocumentNode<SendMessageMutation, SendMessageMutationVariables> = gql`
  mutation sendMessage($input: SendMessageInput!) {
    sendMessage(input: $input) {
      ... on SendMessageResponse {
        succeeded
        message { ...MessageEntity }
      }
      ... on ConversationBlockedError { errorMessage: message }
    }
  }
  ${messageEntityFragment}
`;

export const markUnreadMutation: TypedDocumentNode<MarkUnreadMutation, MarkUnreadMutationVariables> = gql`
  mutation markUnread($input: MarkUnreadInput!) {
    markUnread(input: $input) { succeeded }
  }
`;
