/*
 * Holds the options for the realtime client: which service to reach, its time limits and what its
 * callbacks do. Private channels are signed through a GraphQL mutation, and events and connection
 * states go straight to `pusher`. Subscription results are handed to `pusher` and logged, while
 * connection errors are only sampled for monitoring.
 */
import { AppState } from 'react-native';
import { config, isProduction } from '@/core/config';
import { clientRef } from '@/core/graphql/clientRef';
import type {
  AuthorizeRealtimeChannelMutation,
  AuthorizeRealtimeChannelMutationVariables,
} from '@/core/graphql/generated';
import { gql, type TypedDocumentNode } from '@/core/graphql/gql';
import { Logger } from '@/core/logging/Logger';
import { splashHidden } from '@/core/navigation/hideSplashAfterPaint';
import { device } from '@/platform/device';
import { monitoring } from '@/platform/monitoring';
import type { ChannelAuthorization, RealtimeOptions } from '@/platform/realtime/types';
import { pusher } from './pusher';

/**
 * The sandbox serves only a build that has no key and is not for production; a production build
 * takes the first branch even without a key.
 */
const service =
  config.PUSHER_KEY || isProduction
    ? { apiKey: config.PUSHER_KEY, cluster: config.PUSHER_CLUSTER }
    : { apiKey: 'sandbox', cluster: 'sandbox', server: `${device.sandboxOrigin()}/realtime` };

/**
 * Not reset on reconnection, so `occurrence` in the log is the total since this module was loaded.
 */
let errorCount = 0;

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
async function authorizeChannel(channelName: string, socketId: string): Promise<ChannelAuthorization> {
  // A restored user can be connected before there is a client; by the first screen there is one.
  if (!clientRef.client) await splashHidden;
  // The signature covers the socket id, which changes with each connection, so an answer from the
  // cache would not fit.
  const answer = await clientRef.client?.mutate({
    mutation: authorizeRealtimeChannel,
    variables: { socketId, channelName },
    fetchPolicy: 'no-cache',
    context: { skipGenericErrorHandler: true },
  });
  // Covers a client that is still absent after the splash screen as well as an answer without
  // data. Throwing makes the authorization fail instead of passing on an empty signature.
  if (!answer?.data) throw new Error('The channel was not signed');
  const { auth, channel_data } = answer.data.authorizeRealtimeChannel;
  return { auth, channel_data };
}

export const realtimeOptions: RealtimeOptions = {
  ...service,
  activityTimeout: 45_000,
  pongTimeout: 20_000,
  maxReconnectionAttempts: 5,
  maxReconnectGapInSeconds: 10,
  authorizerTimeoutInSeconds: 10,
  onAuthorizer: authorizeChannel,
  onConnectionStateChange: pusher.onConnectionStateChange,
  onEvent: pusher.onEvent,

  onError(message, code, error) {
    // Errors 1, 11 and 21 are logged, as each leaves 1 when divided by 10; the nine between them
    // are only counted.
    errorCount += 1;
    // A bad network brings them by the hundred.
    if (errorCount % 10 !== 1) return;
    // `errorClass` is the class name that opens the error's text: "java.io.IOException: timeout"
    // gives "java.io.IOException", and a text that opens otherwise gives undefined.
    monitoring.log('warn', 'Pusher connection error', {
      errorMeta: { message, code, error },
      errorClass: typeof error === 'string' ? /^[\w.$]*(?:Exception|Error)/.exec(error)?.[0] : undefined,
      appState: AppState.currentState,
      occurrence: errorCount,
    });
  },

  onSubscriptionError(channelName, message, error) {
    pusher.noteSubscriptionFailure(channelName, message);
    monitoring.log('warn', `Pusher subscription error for ${channelName}: ${message}`, {
      channelName,
      message,
      // As text: a failed request holds its whole response, whose headers may carry a renewed token.
      error: String(error),
    });
  },

  onSubscriptionSucceeded(channelName) {
    Logger.debug(`Subscribed to ${channelName}`);
    pusher.noteSubscription(channelName);
  },
};
