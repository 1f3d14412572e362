/*
 * Two typed GraphQL documents, one that gives the server a push token and one that takes it back.
 * Both declare the token as `String!`, so a caller needs a real token in hand before sending
 * either.
 */
import type {
  RemoveDeviceTokenMutation,
  RemoveDeviceTokenMutationVariables,
  UpdateDeviceTokenMutation,
  UpdateDeviceTokenMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

export const updateDeviceTokenMutation: TypedDocumentNode<
  UpdateDeviceTokenMutation,
  UpdateDeviceTokenMutationVariables
> = gql`
  mutation updateDeviceToken($device_token: String!) {
    updateDeviceToken(device_token: $device_token)
  }
`;

export const removeDeviceTokenMutation: TypedDocumentNode<
  RemoveDeviceTokenMutation,
  RemoveDeviceTokenMutationVariables
> = gql`
  mutation removeDeviceToken($device_token: String!) {
    removeDeviceToken(device_token: $device_token)
  }
`;
