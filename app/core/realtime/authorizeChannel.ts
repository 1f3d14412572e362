import { clientRef } from '@/core/graphql/clientRef';
import type {
  AuthorizeRealtimeChannelMutation,
  AuthorizeRealtimeChannelMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import type { ChannelAuthorization } from '@/platform/realtime/types';

const authorizeRealtimeChannel: TypedDocumentNode<
  AuthorizeRealtimeChannelMutation,
  AuthorizeRealtimeChannelMutationVariables
> = gql`
  mutation authorizeRealtimeChannel($socketId: String!, $channelName: String!) {
    authorizeRealtimeChannel(socket_id: $socketId, channel_name: $channelName) {
      auth
      channel_data
    }
  }
`;

/** Has the marketplace sign a private channel for one connection; the realtime secret never reaches the phone. */
export async function authorizeChannel(channelName: string, socketId: string): Promise<ChannelAuthorization> {
  // A restored user can be connected before there is a client; by the first screen there is one.
  if (!clientRef.client) await splashHidden;
  const answer = await clientRef.client?.mutate({
    mutation: authorizeRealtimeChannel,
    variables: { socketId, channelName },
    fetchPolicy: 'no-cache',
    context: { skipGenericErrorHandler: true },
  });
  if (!answer?.data) throw new Error('The channel was not signed');
  const { auth, channel_data } = answer.data.authorizeRealtimeChannel;
  return { auth, channel_data };
}
