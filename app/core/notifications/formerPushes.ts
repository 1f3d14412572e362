import { clientRef } from '@/core/graphql/clientRef';
import { getErrorMessage, UNAUTHENTICATED } from '@/core/logging/getErrorMessage';
import { Logger } from '@/core/logging/Logger';
import { push } from '@/platform/push';
import { secureStore } from '@/platform/secureStore';
import { deviceTokenContext, removeDeviceTokenMutation } from './deviceTokenMutations';

/** Somebody who has signed out, and the push tokens by which the server may still reach them. */
type FormerUser = { accessToken: string; pushTokens: string[] };

// A sign-out may have no connection, so what it has to do stands in the secure store until it is done.
const TO_DELETE = 'push-token-to-delete';
const TO_REMOVE = 'push-tokens-to-remove';

let lastTurn: Promise<void> = Promise.resolve();

/**
 * The phone's push token passes from one user to the next. Each change waits for the one before, or the end of
 * one user's pushes could end the next one's. Never rejects.
 */
export function inPushTurn(failure: string, change: () => Promise<unknown>): Promise<void> {
  lastTurn = lastTurn.then(change).then(
    () => {},
    (error) => Logger.error(failure, error),
  );
  return lastTurn;
}

/** Keeps what is still sent to this phone from arriving. */
export function deletePushToken() {
  // Noted before the turn comes, since the app may be closed by then.
  const remembered = remember(TO_DELETE, 'true');
  return inPushTurn('Delete push token error', () => remembered.then(finishDeletion));
}

/** Has the server forget where to reach somebody, in the name of the session that they have ended. */
export async function removePushTokens(user: FormerUser) {
  await remember(TO_REMOVE, JSON.stringify(user));
  await finishRemoval(user);
}

/** Does what earlier sign-outs could not do. Never rejects. */
export async function endFormerPushes() {
  await inPushTurn('Delete push token error', async () => {
    if (await secureStore.getItem(TO_DELETE)) await finishDeletion();
  });
  await inPushTurn('Remove device token error', async () => {
    const user = await secureStore.getItem(TO_REMOVE);
    if (user) await finishRemoval(JSON.parse(user));
  });
}

/** For the next user's registration: the server sends a token's pushes to nobody else from then on. */
export async function forgetFormerPushes() {
  await secureStore.removeItem(TO_DELETE);
  await secureStore.removeItem(TO_REMOVE);
}

// Without a working keystore, what fails now is not tried again.
const remember = (key: string, value: string) => secureStore.setItem(key, value).catch(() => {});

async function finishDeletion() {
  await push.deleteToken();
  await secureStore.removeItem(TO_DELETE);
}

async function finishRemoval({ accessToken, pushTokens }: FormerUser) {
  for (const token of pushTokens) await removeAtServer(token, accessToken);
  await secureStore.removeItem(TO_REMOVE);
}

async function removeAtServer(device_token: string, formerToken: string) {
  const { client } = clientRef;
  if (!client) throw new Error('There is no client to remove the push token with.');
  const context = { ...deviceTokenContext, formerToken, skipSessionExpiry: true };
  try {
    await client.mutate({ mutation: removeDeviceTokenMutation, variables: { device_token }, context });
  } catch (error) {
    // A session that the server has ended as well will not be heard later either.
    if (getErrorMessage(error) !== UNAUTHENTICATED) throw error;
  }
}
