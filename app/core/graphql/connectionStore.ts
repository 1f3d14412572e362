import { CombinedGraphQLErrors } from '@apollo/client';
import { createDeviceStore } from '@/core/stores/createDeviceStore';
import { network } from '@/platform/network';
import { clientRef } from './clientRef';
import type { PingQuery, PingQueryVariables } from './generated';
import { gql, type TypedDocumentNode } from './gql';

const pingQuery: TypedDocumentNode<PingQuery, PingQueryVariables> = gql`
  query ping {
    __typename
  }
`;

const PING_TIMEOUT_MS = 4000;
const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 8000;

type ConnectionState = {
  status: 'connected' | 'offline' | 'unreachable';
  checking: boolean;
  /** Asks the marketplace now whether it is there; settles when `status` says so. */
  retry(): Promise<void>;
  /** A request went unanswered. That alone is no outage, so the marketplace is asked first. */
  suspectOutage(): void;
  markConnected(): void;
};

let check: Promise<void> | undefined;
let pauseMs = FIRST_PAUSE_MS;
let stopWaiting: (() => void) | undefined;

/** Whether the marketplace can be reached. While it cannot, it is asked again until it answers. */
export const useConnectionStore = createDeviceStore<ConnectionState>((set, get) => {
  function askAgainLater() {
    const timer = setTimeout(get().retry, pauseMs);
    pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
    let wasOnline = get().status !== 'offline';
    const unsubscribe = network.onChange((online) => {
      if (online !== wasOnline) void get().retry();
      wasOnline = online;
    });
    stopWaiting = () => {
      clearTimeout(timer);
      unsubscribe();
      stopWaiting = undefined;
    };
  }

  async function runCheck() {
    stopWaiting?.();
    set({ checking: true });
    if (!(await ping())) {
      set({ status: (await network.isOnline()) ? 'unreachable' : 'offline' });
      askAgainLater();
    }
    check = undefined;
    set({ checking: false });
  }

  return {
    status: 'connected',
    checking: false,
    retry: () => (check ??= runCheck()),
    suspectOutage() {
      if (get().status === 'connected') void get().retry();
    },
    markConnected() {
      if (get().status === 'connected') return;
      stopWaiting?.();
      pauseMs = FIRST_PAUSE_MS;
      set({ status: 'connected' });
      refetchFailedQueries();
    },
  };
});

export const connectionStore = useConnectionStore;

/** True during an outage and while one is suspected. The banner tells of it, so a screen that waits need not. */
export const useOutage = () =>
  useConnectionStore(({ status, checking }) => status !== 'connected' || checking);

/** Calls back each time an outage ends. Returns the function that ends the subscription. */
export const onReconnect = (listener: () => void) =>
  connectionStore.subscribe(({ status }, previous) => {
    if (status === 'connected' && previous.status !== 'connected') listener();
  });

/** For a request that went unanswered: tells whether an outage was why, once that is over. */
export async function waitOutOutage(): Promise<boolean> {
  const { checking, retry } = connectionStore.getState();
  if (checking) await retry();
  if (connectionStore.getState().status === 'connected') return false;
  await new Promise<void>((resolve) => {
    const unsubscribe = onReconnect(() => {
      unsubscribe();
      resolve();
    });
  });
  return true;
}

/** Whether the marketplace answered. An answer, also one with errors, has marked the connection on its way back. */
async function ping() {
  const context = { timeoutMs: PING_TIMEOUT_MS, skipGenericErrorHandler: true };
  try {
    await clientRef.client?.query({ query: pingQuery, fetchPolicy: 'no-cache', context });
    return true;
  } catch (failure) {
    return CombinedGraphQLErrors.is(failure);
  }
}

function refetchFailedQueries() {
  for (const query of clientRef.client?.getObservableQueries('active') ?? []) {
    if (query.getCurrentResult().error) query.refetch().catch(() => {});
  }
}
