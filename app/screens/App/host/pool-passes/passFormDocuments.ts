/*
 * Defines how the passes of a listing are read and saved. Both operations select the same
 * fragment, so a saved pass comes back with the same fields as one that was read.
 */
import type {
  PassFormFragment,
  ReadPassFormV3Query,
  ReadPassFormV3QueryVariables,
  SavePassFormV3Mutation,
  SavePassFormV3MutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export type PassForm = PassFormFragment;

/**
 * A field added here reaches both operations, but `PassForm` is a generated type and has to be
 * generated again.
 */
const passFormFragment: TypedDocumentNode<PassFormFragment> = gql`
  fragment PassForm on PassFormV3 {
    state
    dayTypes
    discount
    hoursPerMonth
    monthlyPricing
    name
    timeType
    type
    maxGuests
    passHolderCount
    hourlyPrice
    expirationType
    defaultPassExpiration
  }
`;

export const readPassFormV3Query: TypedDocumentNode<ReadPassFormV3Query, ReadPassFormV3QueryVariables> = gql`
  query readPassFormV3($input: ReadPassFormV3Input!) {
    readPassFormV3(input: $input) { ...PassForm }
  }
  ${passFormFragment}
`;

/**
 * A pass that the server finds invalid comes back as data, in the first branch, and not as a
 * GraphQL error. Tests inject faults by the operation's name, `savePassFormV3`, which differs from
 * the field's.
 */
export const savePassFormV3Mutation: TypedDocumentNode<
  SavePassFormV3Mutation,
  SavePassFormV3MutationVariables
> = gql`
  mutation savePassFormV3($input: SavePassV3Input!) {
    savePassV3(input: $input) {
      ... on InvalidPassError { message userMessages }
      ... on PassFormV3 { ...PassForm }
    }
  }
  ${passFormFragment}
`;
