import { SegmentService } from '@/core/analytics/SegmentService';
import { clientRef, type GraphQLClient } from '@/core/graphql/clientRef';
import type { PostalCodeSource } from '@/core/graphql/generated';
import { Logger } from '@/core/logging/Logger';
import { geolocation } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';
import { awaitHomePlace, homePlaceRequest } from './homePlace';
import { settleForPostalCode } from './settleForPostalCode';
import { storePostalCode } from './storePostalCode';

/** Home shows no place until the phone is found, so the wait has an end. */
const FIX = { enableHighAccuracy: true, timeout: 10_000 };

/**
 * Starts to look for the phone's position, and makes it the place of Home. With a `source`, it becomes the profile's
 * too.
 */
export function getCurrentPosition(
  source?: PostalCodeSource,
  client: GraphQLClient | undefined = clientRef.client,
) {
  void awaitHomePlace(findPhone(source, client));
}

async function findPhone(source: PostalCodeSource | undefined, client: GraphQLClient | undefined) {
  const isLate = homePlaceRequest.begin();
  const position = await new Promise<Position | undefined>((resolve) => {
    geolocation.getCurrentPosition(
      resolve,
      ({ message }) => {
        Logger.ddReport({ name: 'geolocation', message });
        resolve(undefined);
      },
      FIX,
    );
  });
  if (isLate()) return;
  if (!position) return settleForPostalCode();

  const { latitude, longitude } = position.coords;
  SegmentService.identifyLocationUpdate({ latitude, longitude }).catch(Logger.ddReport);
  await storePostalCode({ lat: latitude, lng: longitude }, source, client);
}
