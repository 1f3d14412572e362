import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState, Keyboard } from 'react-native';
import type { GraphQLClient } from '@/core/graphql/clientRef';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import {
  checkLocationPermissions,
  requestLocationPermissions,
} from '@/core/localization/locationPermissions';
import { Logger } from '@/core/logging/Logger';
import { showError } from '@/core/toast/showError';
import { getAddressQuery } from '@/domain/places/getAddressQuery';
import { device } from '@/platform/device';
import { geolocation } from '@/platform/geolocation';
import type { LocationPermission, Position } from '@/platform/geolocation/types';

const FIX = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

/** Why there is no address: the person said no, only the phone's settings can allow it, or there was no fix. */
export type NearMeProblem = 'refused' | 'blocked' | 'lost';

async function findAddress(client: GraphQLClient) {
  const { coords } = await new Promise<Position>((resolve, reject) =>
    geolocation.getCurrentPosition(resolve, reject, FIX),
  );
  const { data } = await client.query({
    query: getAddressQuery,
    variables: { data: { lat: coords.latitude, lng: coords.longitude } },
    fetchPolicy: 'cache-first',
    context: ownErrors.context,
  });
  if (!data?.getAddress) throw new Error('There is no address here.');
  return data.getAddress;
}

/** The address of the device's position, found as soon as the permission is there. */
export function useNearMe() {
  const client = useApolloClient();
  const request = useLatestRequest();
  const [address, setAddress] = useState('');
  const [isLocating, setIsLocating] = useState(false);
  const [problem, setProblem] = useState<NearMeProblem>();
  const isAsking = useRef(false);

  async function locate() {
    const isLate = request.begin();
    setIsLocating(true);
    setProblem(undefined);
    const found = await findAddress(client).catch((error) => Logger.error(error));
    if (isLate()) return;
    setIsLocating(false);
    if (found) setAddress(found);
    else setProblem('lost');
  }

  function follow(permission: LocationPermission) {
    if (permission === 'granted') return locate();
    if (permission === 'blocked') setProblem('blocked');
  }

  const check = useEffectEvent(async () => {
    if (address || isLocating) return;
    const permission = await checkLocationPermissions();
    // Android's question takes the app out of the front and back. Its own answer tells what came of it.
    if (!isAsking.current) await follow(permission);
  });

  // Also on the way back from the phone's settings.
  useEffect(() => {
    void check();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void check();
    });
    return () => subscription.remove();
  }, []);

  async function requestLocationServices() {
    Keyboard.dismiss();
    if (problem === 'blocked') {
      // The next press asks again, should the app not notice its return.
      return device.openAppSettings().then(
        () => setProblem(undefined),
        () => showError("We couldn't open your phone's settings."),
      );
    }
    isAsking.current = true;
    const permission = await requestLocationPermissions();
    isAsking.current = false;
    if (permission === 'denied') setProblem('refused');
    await follow(permission);
  }

  return { address, isLocating, problem, requestLocationServices };
}
