import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { clientRef } from '@/core/graphql/clientRef';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { RouteName } from '@/core/navigation/routes';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';
import { delayIf } from './delayIf';
import { openScreen, whenStackIsUp } from './linkNavigation';

let signInSettled: Promise<void> | undefined;
let latestRequest = 0;

const isSignedIn = () => userStore.getState().user !== null;

/** A new user's flags may restart the navigator, and take a link's screen with it: links wait for them. */
export function holdLinksAfterEachSignIn() {
  userStore.subscribe(({ user }, before) => {
    if (user && !before.user) signInSettled = waitForFlags();
  });
}

async function waitForFlags() {
  // The client sends one request for this and for the app's own refetch.
  await clientRef.client?.query({ query: featureFlagsQuery, fetchPolicy: 'network-only' }).catch(() => {});
  // Time for the navigator to be replaced, and for the sign-in to make its last move.
  await new Promise<void>((resolve) => delayIf(isSignedIn(), resolve));
}

/** Resolves when a screen that is opened will stay. */
export async function whenLinksCanOpen() {
  await signInSettled;
  await whenStackIsUp();
}

const isSigningIn = (routes: RouteName[]) =>
  routes.lastIndexOf('Authentication') > Math.max(routes.indexOf('GuestView'), routes.indexOf('HostView'));

/** Asks for a sign-in. False when the person backs out, or when a later link has taken this one's place. */
export async function signInForLink() {
  const request = ++latestRequest;
  // An attempt that was given up may have left its action behind.
  if (!isSigningIn(RootNavigation.openRoutes().map(({ name }) => name as RouteName)))
    useAuthStore.getState().reset();
  openScreen('Authentication', undefined);
  await whenStackIsUp(isSigningIn);
  await whenStackIsUp((routes) => !isSigningIn(routes));
  await whenLinksCanOpen();
  return request === latestRequest && isSignedIn();
}
