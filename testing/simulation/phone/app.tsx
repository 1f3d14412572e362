import { act, cleanupAsync, renderAsync } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import Toast from 'react-native-toast-message';
import { SearchAnalyticsContext } from '@/core/analytics/SearchAnalyticsContext';
import { clientRef } from '@/core/graphql/clientRef';
import { connectionStore } from '@/core/graphql/connectionStore';
import { GraphQLProvider } from '@/core/graphql/GraphQLProvider';
import { GraphQLService } from '@/core/graphql/GraphQLService';
import { setRootNavigation } from '@/core/navigation/RootNavigation';
import { setAccessToken } from '@/core/session/accessToken';
import { handleLogout } from '@/core/session/handleLogout';
import { refreshUser } from '@/core/session/refreshUser';
import type { RootNavigationRef } from '@/core/stores/appStore';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { simulator } from '@/platform/simulator';
import { userInitializer } from '@/root/userInitializer';

/** What a person reads. */
export type Heard = { words: string } | { confirmation: ConfirmedBooking };

const FIRST_STEP_MS = 50;
/** Longer than any request waits for its answer. */
const PATIENCE_MS = 120_000;

const heard: Heard[] = [];

/** What the screens are opened with that tell of a success. */
type News = {
  booking?: ConfirmedBooking;
  openPoolPassPurchaseSuccess?: boolean;
  /** On the page of the guest's passes. */
  afterPurchase?: boolean;
};

function seeScreen({ booking, openPoolPassPurchaseSuccess, afterPurchase }: News = {}) {
  if (booking) heard.push({ confirmation: booking });
  if (openPoolPassPurchaseSuccess || afterPurchase) say('The pass is yours.');
}

function watchNavigation() {
  const navigation = {
    isReady: () => true,
    addListener: () => () => {},
    // Without keys, they all share the one store of each kind.
    getRootState: () => ({ routes: [{ name: 'PassCheckout' }, { name: 'BookingDetailsScreen' }] }),
    canGoBack: () => false,
    reset({ routes }: { routes: { params?: News }[] }) {
      for (const { params } of routes) seeScreen(params);
    },
    resetRoot() {},
    navigate() {},
    dispatch: ({ payload }: { payload?: { params?: News } }) => seeScreen(payload?.params),
    goBack() {},
    setParams() {},
  };
  setRootNavigation(navigation as unknown as RootNavigationRef);
}

export const wait = (ms: number) => act(async () => void (await jest.advanceTimersByTimeAsync(ms)));

/** Lets time go by until `work` is done. */
export async function settle(work: () => Promise<unknown>) {
  let isDone = false;
  await act(async () => {
    void work().finally(() => {
      isDone = true;
    });
  });
  for (let step = FIRST_STEP_MS, waited = 0; !isDone; waited += step, step *= 1.5) {
    if (waited > PATIENCE_MS) throw new Error('The app is stuck.');
    await wait(step);
  }
}

/** In place of what is open. */
export async function open(element: ReactElement) {
  await close();
  const { client } = clientRef;
  if (!client) throw new Error('The app has not started.');
  await renderAsync(
    <GraphQLProvider client={client}>
      <SearchAnalyticsContext>{element}</SearchAnalyticsContext>
    </GraphQLProvider>,
  );
}

export const close = () => cleanupAsync();

/** For words that stand on a screen. */
export const say = (words: string) => void heard.push({ words });

/** What was said since the last call, oldest first. */
export const hear = () => heard.splice(0);

export async function start(token: string) {
  Toast.show = ({ text1 = '', text2 = '' }) => say(`${text1} ${text2}`.trim());
  watchNavigation();
  const client = await GraphQLService.createGraphQLClient({ region: 'US' });
  userInitializer(client);
  await setAccessToken({ accessToken: token });
  await settle(() => refreshUser(client).catch(() => {}));
}

/** Leaves nothing for the next course. */
export async function stop() {
  await close();
  await act(async () => handleLogout());
  clientRef.client = undefined;
  connectionStore.getState().markConnected();
  simulator.reset();
  heard.length = 0;
}
