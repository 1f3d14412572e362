import { SegmentService } from '@/core/analytics/SegmentService';
import { clientRef, type GraphQLClient } from '@/core/graphql/clientRef';
import type { PostalCodeSource } from '@/core/graphql/generated';
import { Logger } from '@/core/logging/Logger';
import { geolocation } from '@/platform/geolocation';
import { homePlaceRequest } from './homePlace';
import { settleForPostalCode } from './settleForPostalCode';
import { storePostalCode } from './storePostalCode';

/** Home waits for it, without a place. */
const FIX = { enableHighAccuracy: true, timeout: 10_000 };

/** Starts to look for the phone, and makes where it is the place of Home. With a `source`, the profile's too. */
export function getCurrentPosition(
  source?: PostalCodeSource,
  client: GraphQLClient | undefined = clientRef.client,
) {
  const isLate = homePlaceRequest.begin();
  geolocation.getCurrentPosition(
    ({ coords: { latitude, longitude } }) => {
      if (isLate()) return;
      void storePostalCode({ lat: latitude, lng: longitude }, source, client);
      SegmentService.identifyLocationUpdate({ latitude, longitude }).catch(Logger.ddReport);
    },
    ({ message }) => {
      Logger.ddReport({ name: 'geolocation', message });
      if (!isLate()) void settleForPostalCode();
    },
    FIX,
  );
}
