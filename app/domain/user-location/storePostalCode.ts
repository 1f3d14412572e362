/*
 * Looks up the address of a position, then stores both as Home's location. The profile is updated
 * beside that, not before it, so Home never waits for the mutation. An answer that has become late
 * is dropped before it reaches Braze, the profile or the store.
 */
import { clientRef, type GraphQLClient } from '@/core/graphql/clientRef';
import type { PostalCodeSource } from '@/core/graphql/generated';
import { ownErrors } from '@/core/graphql/ownErrors';
import { readMutationAnswer } from '@/core/graphql/readMutationAnswer';
import { BrazeService } from '@/core/notifications/BrazeService';
import { CacheKey, refreshCacheForQuery } from '@/core/session/cachedQuery';
import { getMe } from '@/core/session/getMe';
import { getGhostUserStatus } from '@/core/session/ghostUser';
import { useTodayTabStore } from '@/core/stores/todayTabStore';
import { userStore } from '@/core/stores/userStore';
import { createProfile } from '@/domain/account/createProfile';
import { getLocationFromLatLong } from '@/domain/places/getLocationFromLatLong';
import { awaitHomePlace, homePlaceRequest } from './homePlace';

/** Makes a position the place of Home and, with a source, its postal code the user's. Never rejects. */
export async function storePostalCode(
  { lat, lng }: { lat: number; lng: number },
  postal_code_source?: PostalCodeSource,
  client: GraphQLClient | undefined = clientRef.client,
) {
  // Only a pair of zeros counts as no position; a single zero goes on.
  if (!lat && !lng) return;
  // Begun before the lookup, so that a place chosen meanwhile makes this one late.
  const isLate = homePlaceRequest.begin();
  // A failed lookup still lets the position through, with an empty address and no profile update.
  const found = await awaitHomePlace(getLocationFromLatLong(lat, lng)).catch(() => undefined);
  if (isLate()) return;

  if (lat && lng) BrazeService.setLastKnownLocation(lat, lng);
  if (found?.postalCode && postal_code_source) {
    void updateProfile(found.postalCode, postal_code_source, client);
  }
  // Without a name it is looked up again at the next start.
  const address = found?.shortAddress ?? '';
  useTodayTabStore.getState().setLocation({ latitude: lat, longitude: lng, address });
}

async function updateProfile(
  zipcode: string,
  postal_code_source: PostalCodeSource,
  client: GraphQLClient | undefined,
) {
  // In a support sign-in, the phone is not the user's.
  if (await getGhostUserStatus()) return;
  const { user } = userStore.getState();
  // The same postal code again sends nothing, so repeated starts in one place cost no mutation.
  if (!user || !client || user.zipcode === zipcode) return;
  const variables = { data: { isModify: true, zipcode, postal_code_source } };
  const { context } = ownErrors;
  const answer = await client.mutate({ mutation: createProfile, variables, context }).catch(() => ({}));
  if (!readMutationAnswer(answer).done) return;
  // The mutation's answer isn't written to the user here; the profile is fetched anew, and only
  // after a success.
  await refreshCacheForQuery({ client, query: getMe, storageKey: CacheKey.Me });
}
