/*
 * Holds the GraphQL operations behind a host's to-dos: which listings have some, their first steps
 * and their wake-up checklists. A query and its mutation share a fragment, so both answer in the
 * same shape. Most answers can also be an error type, which is why callers check `__typename`
 * before they read the fields.
 */
import type {
  CompleteListingPostOnboardingStepMutation,
  CompleteListingPostOnboardingStepMutationVariables,
  GetListingForManageToDoQuery,
  GetListingForManageToDoQueryVariables,
  ListingPostOnboardingStepsQuery,
  ListingPostOnboardingStepsQueryVariables,
  ListingWakeupChecklistQuery,
  ListingWakeupChecklistQueryVariables,
  MyListingsQuery,
  MyListingsQueryVariables,
  PostOnboardingStepsFragment,
  UpdateListingWakeupChecklistMutation,
  UpdateListingWakeupChecklistMutationVariables,
  WakeupChecklistFieldsFragment,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/** What a host still does after a listing is live. */
export type PostOnboardingStep = PostOnboardingStepsFragment;

/**
 * Whether a step is done belongs to the listing, while its texts, order and `isDisplayed` sit in
 * the nested step. Hidden steps are fetched too, so whoever draws them has to leave them out.
 */
const postOnboardingSteps: TypedDocumentNode<PostOnboardingStepsFragment> = gql`
  fragment PostOnboardingSteps on ListingPostOnboardingStep {
    id
    listingId
    postOnboardingStepId
    isCompleted
    postOnboardingStep { id name icon title description isDisplayed order }
  }
`;

/**
 * Has to cover the store's `WakeupChecklist` type. A mutation's answer replaces the stored
 * checklist as a whole, so a field missing here would be lost with the first tick.
 */
const wakeupChecklistFields: TypedDocumentNode<WakeupChecklistFieldsFragment> = gql`
  fragment WakeupChecklistFields on WakeupChecklist {
    listingId
    listingTitle
    hasStickers
    items { name title isCompleted description order icon }
  }
`;

export const myListings: TypedDocumentNode<MyListingsQuery, MyListingsQueryVariables> = gql`
  query myListings {
    myPoolsQuery { id title status are_post_onboarding_steps_completed }
  }
`;

/**
 * The id is an Int here, so an id held as a string, as in the to-do store, has to be made a number
 * first.
 */
export const getListingForManageToDo: TypedDocumentNode<
  GetListingForManageToDoQuery,
  GetListingForManageToDoQueryVariables
> = gql`
  query getListingForManageToDo($id: Int!) {
    myPool(id: $id) { id title status are_post_onboarding_steps_completed }
  }
`;

export const listingPostOnboardingSteps: TypedDocumentNode<
  ListingPostOnboardingStepsQuery,
  ListingPostOnboardingStepsQueryVariables
> = gql`
  query listingPostOnboardingSteps($input: GetListingPostOnboardingStepsInput!) {
    listingPostOnboardingSteps(input: $input) {
      ... on GetListingPostOnboardingStepsResponse {
        listingPostOnboardingSteps { ...PostOnboardingSteps }
      }
      ... on ListingNotFoundError { message }
    }
  }
  ${postOnboardingSteps}
`;

/**
 * The steps query is read with `no-cache`, so this answer does not renew it by itself.
 * `useReviewBadges` refetches it after a success.
 */
export const completeListingPostOnboardingStep: TypedDocumentNode<
  CompleteListingPostOnboardingStepMutation,
  CompleteListingPostOnboardingStepMutationVariables
> = gql`
  mutation completeListingPostOnboardingStep($input: CompleteListingPostOnboardingStepInput!) {
    completeListingPostOnboardingStep(input: $input) {
      ... on CompleteListingPostOnboardingStepResponse {
        listingPostOnboardingSteps { ...PostOnboardingSteps }
      }
      ... on ListingNotFoundError { message }
    }
  }
  ${postOnboardingSteps}
`;

/**
 * An error can come at two levels: in place of the results, or inside `checklist`, where it names
 * the listing whose first steps are meant. Only entries of type WakeupChecklist have the fields
 * that the store expects.
 */
export const listingWakeupChecklist: TypedDocumentNode<
  ListingWakeupChecklistQuery,
  ListingWakeupChecklistQueryVariables
> = gql`
  query listingWakeupChecklist($input: ListingWakeupChecklistInput!) {
    listingWakeupChecklist(input: $input) {
      ... on WakeupChecklistResults {
        checklist {
          ...WakeupChecklistFields
          ... on PostOnboardingCompletedError { message listingId }
        }
      }
      ... on BaseError { message }
    }
  }
  ${wakeupChecklistFields}
`;

/**
 * The checklist is the answer itself, with no wrapper around it, so it can go straight to
 * `updateSingleCheckList` once its type is checked.
 */
export const updateListingWakeupChecklist: TypedDocumentNode<
  UpdateListingWakeupChecklistMutation,
  UpdateListingWakeupChecklistMutationVariables
> = gql`
  mutation updateListingWakeupChecklist($input: UpdateListingWakeupChecklistInput!) {
    updateListingWakeupChecklist(input: $input) {
      ...WakeupChecklistFields
      ... on ListingNotFoundError { message }
    }
  }
  ${wakeupChecklistFields}
`;
