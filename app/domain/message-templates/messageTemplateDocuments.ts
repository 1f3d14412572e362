/*
 * Defines the GraphQL documents for a listing's message templates: reading them, saving one,
 * switching an event's message on or off, and looking up the events and variables. The documents
 * that return templates spread one fragment, so a template has the same basic fields whether it
 * comes from the list, the single lookup, the chat or a save. The switch is the exception: its
 * answer has `isEnabled` where a template has `enabled`, so the one cannot simply be put in the
 * other's place.
 */
import type {
  GetAutomatedMessageEventTypesQuery,
  GetAutomatedMessageEventTypesQueryVariables,
  GetAutomatedMessageVariablesQuery,
  GetAutomatedMessageVariablesQueryVariables,
  GetIndividualMessageTemplateQuery,
  GetIndividualMessageTemplateQueryVariables,
  GetListingMessageTemplatesQuery,
  GetListingMessageTemplatesQueryVariables,
  ListingMessageTemplateFragment,
  ListingMessageTemplatesForChatQuery,
  ListingMessageTemplatesForChatQueryVariables,
  SaveListingMessageTemplateMutation,
  SaveListingMessageTemplateMutationVariables,
  UpdateAutomatedMessageStatusMutation,
  UpdateAutomatedMessageStatusMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** A text that a listing's host sends again and again, on an event or by hand. */
export type ListingMessageTemplate = ListingMessageTemplateFragment;

/**
 * Private to this module and interpolated into each document that spreads it, without which the
 * document would be invalid. A field added here is fetched by all four of those documents.
 */
const templateFragment: TypedDocumentNode<ListingMessageTemplateFragment> = gql`
  fragment ListingMessageTemplate on ListingMessageTemplate {
    id
    listingId
    eventName
    messageTitle
    messageContent
    isConfigured
    enabled
    title
    eventDescription
    icon
  }
`;

/**
 * Fetches the variables along with the templates, so a caller that lists templates gets both from
 * one request.
 */
export const getListingMessageTemplates: TypedDocumentNode<
  GetListingMessageTemplatesQuery,
  GetListingMessageTemplatesQueryVariables
> = gql`
  query getListingMessageTemplates($input: GetListingMessageTemplatesInput!) {
    listingMessageTemplates(input: $input) {
      ...ListingMessageTemplate
    }
    automatedMessageVariables { key displayName }
  }
  ${templateFragment}
`;

/**
 * Adds the two timestamps, which the shared fragment lacks, so a template taken from a list does
 * not have them.
 */
export const getIndividualMessageTemplate: TypedDocumentNode<
  GetIndividualMessageTemplateQuery,
  GetIndividualMessageTemplateQueryVariables
> = gql`
  query getIndividualMessageTemplate($input: GetListingMessageTemplateInput!) {
    listingMessageTemplate(input: $input) {
      ...ListingMessageTemplate
      createdAt
      updatedAt
    }
  }
  ${templateFragment}
`;

/** Saved when the answer is a `ListingMessageTemplate`. */
export const saveListingMessageTemplate: TypedDocumentNode<
  SaveListingMessageTemplateMutation,
  SaveListingMessageTemplateMutationVariables
> = gql`
  mutation saveListingMessageTemplate($input: SaveListingMessageTemplateInput!) {
    saveListingMessageTemplate(input: $input) {
      ...ListingMessageTemplate
    }
  }
  ${templateFragment}
`;

/** Switches the message of an event on or off. */
export const updateAutomatedMessageStatus: TypedDocumentNode<
  UpdateAutomatedMessageStatusMutation,
  UpdateAutomatedMessageStatusMutationVariables
> = gql`
  mutation updateAutomatedMessageStatus($input: SaveAutomatedMessageContentInput!) {
    saveAutomatedMessageContent(input: $input) { id eventName isEnabled }
  }
`;

/**
 * Takes no variables, so the request is not tied to a listing. Its events share `eventName` and
 * `eventDescription` with the templates.
 */
export const getAutomatedMessageEventTypes: TypedDocumentNode<
  GetAutomatedMessageEventTypesQuery,
  GetAutomatedMessageEventTypesQueryVariables
> = gql`
  query getAutomatedMessageEventTypes {
    automatedMessageEventTypes { eventType eventName eventDescription isDefault }
  }
`;

/**
 * Selects the same two fields as `getListingMessageTemplates` does, so code that reads the
 * variables works with either answer. A field added to one has to be added to the other to keep it
 * so.
 */
export const getAutomatedMessageVariables: TypedDocumentNode<
  GetAutomatedMessageVariablesQuery,
  GetAutomatedMessageVariablesQueryVariables
> = gql`
  query getAutomatedMessageVariables {
    automatedMessageVariables { key displayName }
  }
`;

/**
 * Has a root field and an input type of its own, though its templates have the same shape as those
 * of `getListingMessageTemplates`. It brings no variables, so a caller that needs them has to send
 * `getAutomatedMessageVariables` too.
 */
export const listingMessageTemplatesForChatQuery: TypedDocumentNode<
  ListingMessageTemplatesForChatQuery,
  ListingMessageTemplatesForChatQueryVariables
> = gql`
  query listingMessageTemplatesForChat($input: GetListingMessageTemplatesForChatInput!) {
    listingMessageTemplatesForChat(input: $input) {
      ...ListingMessageTemplate
    }
  }
  ${templateFragment}
`;
