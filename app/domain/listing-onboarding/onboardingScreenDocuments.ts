/*
 * Holds the GraphQL documents for the onboarding steps: reading all steps of a listing, reading
 * one with its texts, completing one, and setting a start date. The three that return steps share
 * one fragment, so a step has the same basic fields wherever it comes from. The query for a single
 * step selects the inner screen a second time, and GraphQL merges its texts with the fragment's
 * fields.
 */
import type {
  CompleteOnBoardingScreenMutation,
  CompleteOnBoardingScreenMutationVariables,
  ListingOnboardingScreenQuery,
  ListingOnboardingScreenQueryVariables,
  ListingOnboardingScreensQuery,
  ListingOnboardingScreensQueryVariables,
  SetStartDateMutation,
  SetStartDateMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * Each document that spreads this fragment must also append it at its end, or the spread names
 * something undefined. The progress calculation reads the completion flag and the order from here.
 */
const onboardingScreenEntry = gql`
  fragment onboardingScreenEntry on ListingOnboardingScreen {
    id
    listingId
    onboardingScreenId
    isCompleted
    onboardingScreen {
      id
      name
      title
      order
      isActive
    }
  }
`;

/**
 * The list lies two levels deep, under the same name twice.
 */
export const getListingOnboardingScreens: TypedDocumentNode<
  ListingOnboardingScreensQuery,
  ListingOnboardingScreensQueryVariables
> = gql`
  query listingOnboardingScreens($input: GetListingOnboardingScreensInput!) {
    listingOnboardingScreens(input: $input) {
      listingOnboardingScreens {
        ...onboardingScreenEntry
      }
    }
  }
  ${onboardingScreenEntry}
`;

/**
 * The answer is a union: a refusal can arrive as ordinary data with a message, so a call that
 * returns has not necessarily succeeded. The result sits under the field's name, which is spelled
 * with a small "b", unlike the operation's.
 */
export const completeOnBoardingScreen: TypedDocumentNode<
  CompleteOnBoardingScreenMutation,
  CompleteOnBoardingScreenMutationVariables
> = gql`
  mutation completeOnBoardingScreen($input: CompleteOnboardingScreenInput!) {
    completeOnboardingScreen(input: $input) {
      ... on CompleteOnboardingScreenResponse {
        listingOnboardingScreens {
          ...onboardingScreenEntry
        }
      }
      ... on BaseError {
        message
      }
    }
  }
  ${onboardingScreenEntry}
`;

/**
 * Returns no steps, just the outcome and the listing's id, or a message.
 */
export const setStartDate: TypedDocumentNode<SetStartDateMutation, SetStartDateMutationVariables> = gql`
  mutation setStartDate($input: SetStartDateInput!) {
    setStartDate(input: $input) {
      ... on SetStartDateResponse {
        result {
          succeeded
        }
        listing {
          id
        }
      }
      ... on BaseError {
        message
      }
    }
  }
`;

/** The server's words for one step. */
export const listingOnboardingScreenQuery: TypedDocumentNode<
  ListingOnboardingScreenQuery,
  ListingOnboardingScreenQueryVariables
> = gql`
  query listingOnboardingScreen($input: GetListingOnboardingScreenInput!) {
    listingOnboardingScreen(input: $input) {
      ... on GetListingOnboardingScreenResponse {
        listingOnboardingScreen {
          ...onboardingScreenEntry
          onboardingScreen {
            readProperties {
              fieldName
              label
              sublabel
              value
              linked_field
              screenName
              category
              icon
            }
          }
        }
      }
      ... on OnboardingScreenNotFoundError {
        message
      }
    }
  }
  ${onboardingScreenEntry}
`;
