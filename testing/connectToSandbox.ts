import { cleanup } from '@testing-library/react-native';
import { config } from '@/core/config';
import { setAccessToken } from '@/core/credentials/accessToken';
import { clientRef } from '@/core/graphql/clientRef';
import { connectionStore } from '@/core/graphql/connectionStore';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { clearWithoutRegion } from '@/core/session/clearWithoutRegion';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import { appStore } from '@/core/stores/appStore';
import { simulator } from '@/platform/simulator';
import { answerCards } from '../sandbox/cards/answerCards';
import type { DemoPerson } from '../sandbox/demoAccounts';
import { createMarketplace, type Marketplace, type MarketplaceOptions } from '../sandbox/marketplace';
import { answerPlaces } from '../sandbox/places/answerPlaces';
import { answerForecast } from '../sandbox/weather/answerForecast';
import { atTestEnd } from './atTestEnd';

export type SandboxOptions = Pick<MarketplaceOptions, 'answers' | 'now'> & {
  /** Who is signed in; nobody by default. */
  as?: DemoPerson;
};

let marketplace: Marketplace | undefined;

/** A fresh marketplace in this process, and the app's real client with all its links in front of it. */
export async function connectToSandbox({ as, ...options }: SandboxOptions = {}) {
  const opened = createMarketplace(options);
  marketplace = opened;
  simulator.set({ realtimeService: opened.channels });
  const fetch = jest.fn((address: string, request: RequestInit) => answer(opened, address, request));
  Object.assign(globalThis, { fetch });

  const client = await GraphQLService.createGraphQLClient({ region: 'US' });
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

/** As a server reads them, whatever their case. */
const readHeaders = ({ headers = {} }: RequestInit) =>
  Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), String(value)]));

async function answer(from: Marketplace, address: string, request: RequestInit = {}) {
  const { STRIPE_API_HOST, WEATHER_API_HOST, GOOGLE_MAPS_API_HOST } = config;
  if (address.startsWith(STRIPE_API_HOST)) {
    const [path = '', query] = address.slice(STRIPE_API_HOST.length).split('?');
    const { status, body } = await answerCards(from, {
      method: request.method ?? 'GET',
      path,
      headers: readHeaders(request),
      form: new URLSearchParams(query ?? String(request.body ?? '')),
    });
    return { ok: status < 300, status, json: async () => body };
  }
  const service = [WEATHER_API_HOST, GOOGLE_MAPS_API_HOST].find((host) => address.startsWith(host));
  if (service) {
    const [path = '', search] = address.slice(service.length).split('?');
    const query = new URLSearchParams(search);
    const { status, body } =
      service === WEATHER_API_HOST
        ? answerForecast(path, query, from.now())
        : await answerPlaces(from, path, query);
    return { status, json: async () => body };
  }
  const { status, headers, body } = await from.answer({
    region: address === config.API_HOST_AU ? 'au' : 'us',
    headers: request.headers as Record<string, string>,
    body: request.body,
  });
  return { status, headers: new Map(Object.entries(headers)), text: async () => JSON.stringify(body) };
}

/** After an outage the app asks the marketplace again for ever, which would outlive the test. */
async function disconnect() {
  clientRef.client = undefined;
  const { checking, retry, markConnected } = connectionStore.getState();
  if (checking) await retry();
  markConnected();
}

atTestEnd(async () => {
  const used = marketplace;
  if (!used) return;
  marketplace = undefined;
  cleanup();
  handleLogout();
  used.faults.clear();
  await disconnect();
  await clearWithoutRegion();
  simulator.reset();

  const gaps = used.requests.filter((request) => request.unanswerable);
  if (gaps.length > 0) {
    const lines = gaps.map(({ operationName, unanswerable }) => `${operationName}: ${unanswerable}`);
    throw new Error(`The sandbox could not answer:\n${lines.join('\n')}`);
  }
});
