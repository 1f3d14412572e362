import { useEffect } from 'react';
import { useApolloClient } from '@/core/graphql/hooks';
import { sendLeftMessages } from './data/sendLeftMessages';

/** Sends what the last run of the app has left. Draws nothing. */
export function LeftMessages() {
  const client = useApolloClient();
  useEffect(() => void sendLeftMessages(client), [client]);
  return null;
}
