import type {
  RemoveDeviceTokenMutation,
  RemoveDeviceTokenMutationVariables,
  UpdateDeviceTokenMutation,
  UpdateDeviceTokenMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

/**
 * The next change of the token waits for the answer, so it is given up in time. What got lost is done again
 * with the next connection, or at the next return to the app.
 */
export const deviceTokenContext = { skipGenericErrorHandler: true, timeoutMs: 10_000 };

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
