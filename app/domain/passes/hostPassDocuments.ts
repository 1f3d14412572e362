/*
 * Builds the typed GraphQL documents that list passes, save one and list the people who hold them.
 * Each document appends the fragments it spreads, and those bring the fragments they need in turn.
 * The generated types pair every query with its variables, so a changed selection needs them
 * regenerated.
 */
import type {
  HostPassesV2Query,
  HostPassesV2QueryVariables,
  ListingPassesV2Query,
  ListingPassesV2QueryVariables,
  MembershipHoldersQuery,
  MembershipHoldersQueryVariables,
  PassHolderFragment,
  PassHoldersQuery,
  PassHoldersQueryVariables,
  SavePassV2Mutation,
  SavePassV2MutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { guestPassFragment, hostPassV2Fragment, offeredPassFragment } from './passFragments';

export type PassHolder = PassHolderFragment;

/** A listing's passes as guests are offered them, for the screens that sell or set up passes. */
export const listingPassesV2Query: TypedDocumentNode<ListingPassesV2Query, ListingPassesV2QueryVariables> =
  gql`
  query listingPassesV2($input: GetListingPassesV2Input!) {
    listingPassesV2(input: $input) { ...OfferedPass }
  }
  ${offeredPassFragment}
`;

/**
 * The operation is named hostPassesV2 but the field is hostPasses, so the answer is read under
 * `hostPasses`.
 */
export const hostPassesV2: TypedDocumentNode<HostPassesV2Query, HostPassesV2QueryVariables> = gql`
  query hostPassesV2($input: GetHostPassesInput!) {
    hostPasses(input: $input) { ...HostPassV2 }
  }
  ${hostPassV2Fragment}
`;

/**
 * Input that the server turns down comes back as data, an InvalidPassError with messages, so a
 * caller has to tell the two results apart before it reads `items`.
 */
export const savePassV2Mutation: TypedDocumentNode<SavePassV2Mutation, SavePassV2MutationVariables> = gql`
  mutation savePassV2($input: PassInput!) {
    savePassV2(input: $input) {
      ... on InvalidPassError { userMessages }
      ... on PassArray {
        items { ...HostPassV2 }
        numberOfAffectedGuests
      }
    }
  }
  ${hostPassV2Fragment}
`;

/**
 * Brings HostPassV2 and HostPass too, by way of guestPassFragment.
 */
const passHolderFragment: TypedDocumentNode<PassHolderFragment> = gql`
  fragment PassHolder on PassHolder {
    userId
    firstName
    lastName
    imgUrl
    memberSince
    guestPass { ...GuestPass }
  }
  ${guestPassFragment}
`;

export const membershipHoldersQuery: TypedDocumentNode<
  MembershipHoldersQuery,
  MembershipHoldersQueryVariables
> = gql`
  query membershipHolders($input: GetPassHoldersInput!) {
    passHolders(input: $input) { ...PassHolder }
  }
  ${passHolderFragment}
`;

/** The same, for the passes of one type. */
export const passHoldersQuery: TypedDocumentNode<PassHoldersQuery, PassHoldersQueryVariables> = gql`
  query passHolders($input: GetPassHoldersInput!) {
    passHolders(input: $input) { ...PassHolder }
  }
  ${passHolderFragment}
`;
