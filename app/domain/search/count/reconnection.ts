import { fromCallback } from 'xstate';
import { onReconnect } from '@/core/graphql/connectionStore';

/** Tells the machine that invokes it each time an outage ends. */
export const reconnection = fromCallback(({ sendBack }) =>
  onReconnect(() => sendBack({ type: 'reconnected' })),
);
