/*
 * Puts the app's real client before a new marketplace by replacing the global `fetch` and the
 * simulator's realtime service, and signs somebody in if asked. The marketplace opened last is
 * remembered in this module. An ending registered on loading uses it to undo all this after the
 * test, and then fails the test if the requests show gaps.
 */
import { cleanup } from '@testing-library/react-native';
import { clientRef } from '@/core/graphql/clientRef';
import { connectionStore } from '@/core/graphql/connectionStore';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { setAccessToken } from '@/core/session/accessToken';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { appStore } from '@/core/stores/appStore';
import { simulator } from '@/platform/simulator';
import type { DemoPerson } from '../sandbox/demoAccounts';
import { findGaps } from '../sandbox/engine/requestLog';
import { createMarketplace, type Marketplace, type MarketplaceOptions } from '../sandbox/marketplace';
import { answerInProcess } from './answerInProcess';
import { atTestEnd } from './atTestEnd';

export type SandboxOptions = Pick<MarketplaceOptions, 'answers' | 'now' | 'isTerse'> & {
  /** Who is signed in; nobody by default. */
  as?: DemoPerson;
};

let marketplace: Marketplace | undefined;

/** A fresh marketplace in this process, and the app's real client with all its links in front of it. */
export async function connectToSandbox({ as, ...options }: SandboxOptions = {}) {
  // Kept in a constant as well, so that the closures below stay with their own marketplace when
  // the shared variable moves on.
  const opened = createMarketplace(options);
  marketplace = opened;
  simulator.set({ realtimeService: opened.channels });
  const fetch = jest.fn((address: string, request: RequestInit) => answerInProcess(opened, address, request));
  Object.assign(globalThis, { fetch });

  const client = await GraphQLService.createGraphQLClient({ region: 'US' });
  // The token is stored before the user is loaded, so that this request can already carry it.
  if (as) {
    await setAccessToken({ accessToken: opened.signIn(as) });
    await refreshUser(client);
    appStore.getState().handleAppView(as === 'host' ? 'host' : 'guest');
  }
  return {
    marketplace: opened,
    client,
    fetch,
    /** The requests of an operation. */
    sent: (name: string) => opened.requests.filter(({ operationName }) => operationName === name),
  };
}

/** After an outage the app asks the marketplace again for ever, which would outlive the test. */
async function disconnect() {
  clientRef.client = undefined;
  const { checking, retry, markConnected } = connectionStore.getState();
  if (checking) await retry();
  markConnected();
}

atTestEnd(async () => {
  // Forgotten before the first step, so that an ending after a test that never connected has
  // nothing to do, even if a step here fails.
  const used = marketplace;
  if (!used) return;
  marketplace = undefined;
  cleanup();
  handleLogout();
  // Has to come before `disconnect`, whose retry would otherwise run into the faults that the test
  // had set.
  used.faults.clear();
  await disconnect();
  await clearWithoutRegion();
  simulator.reset();

  // Looked at last: the throw then comes when everything is already put back.
  const gaps = findGaps(used.requests);
  if (gaps.length > 0) throw new Error(gaps.join('\n'));
});
