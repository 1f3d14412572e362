import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import { clientRef } from '@/core/graphql/clientRef';
import { ownErrors } from '@/core/graphql/ownErrors';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { whereabouts } from '@/core/navigation/whereabouts';
import { useAuthStore } from '@/core/session/authStore';
import { userStore } from '@/core/stores/userStore';

let signInSettled: Promise<void> | undefined;

const isSignedIn = () => userStore.getState().user !== null;

/** A new user's flags may restart the navigator, and take a link's screen with it: links wait for them. */
export function holdLinksAfterEachSignIn() {
  userStore.subscribe(({ user }, before) => {
    if (user && !before.user) signInSettled = waitForFlags();
  });
}

async function waitForFlags() {
  // The client sends one request for this and for the app's own refetch.
  await clientRef.client
    ?.query({ query: featureFlagsQuery, fetchPolicy: 'network-only', context: ownErrors.context })
    .catch(() => {});
  // Time for the navigator to be replaced, and for the sign-in to make its last move.
  await new Promise<void>((resolve) => delayIf(isSignedIn(), resolve));
}

/**
 * A flow that has only been opened gives way to a link. Past its first step, or with an account behind it, it has
 * something to lose: a texted code, a form, a session.
 */
function isSignInUnderWay() {
  const hasAccount = useAuthStore.getState().hasSession || isSignedIn();
  return whereabouts.isSigningIn() && (hasAccount || whereabouts.signInSteps().length !== 1);
}

const whenSignInHasClosed = () => whereabouts.when(() => !whereabouts.isSigningIn());

/** Resolves when a screen that is opened will stay, and costs nobody their sign-in. */
export async function whenLinksCanOpen() {
  do {
    if (isSignInUnderWay()) await whenSignInHasClosed();
    await signInSettled;
    await whereabouts.when(whereabouts.hasFirstScreen);
  } while (isSignInUnderWay());
}

/** Asks for a sign-in. Resolves when that is over, also when the person has backed out. */
export async function signInForLink() {
  if (!whereabouts.isSigningIn()) {
    // An attempt that was given up may have left its action behind.
    useAuthStore.getState().reset();
    RootNavigation.navigate('Authentication');
  }
  await whereabouts.when(whereabouts.isSigningIn);
  await whenSignInHasClosed();
}

function delayIf(condition: boolean, action: () => void, delay = 300) {
  if (condition) setTimeout(action, delay);
  else action();
}
