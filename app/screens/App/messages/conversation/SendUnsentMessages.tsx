import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { sendUnsentMessages } from './data/sendUnsentMessages';

/** Sends what the last run of the app has left. Draws nothing. */
export function SendUnsentMessages() {
  const client = useApolloClient();
  useEffect(() => void sendUnsentMessages(client), [client]);
  return null;
}
