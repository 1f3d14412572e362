/*
 * Sends a group message and asks back the status and message by which useSendToFans tells a
 * refusal from a success.
 */
import type { SendGroupMessageMutation, SendGroupMessageMutationVariables } from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';

const sendGroupMessageMutation: TypedDocumentNode<
  SendGroupMessageMutation,
  SendGroupMessageMutationVariables
> = gql`
  mutation sendGroupMessage($data: SendGroupMessageInput!) {
    sendGroupMessage(data: $data) {
      status
      message
    }
  }
`;

export default sendGroupMessageMutation;
