/*
 * Supplies a starting point for the map: the place set for the host's region at once and, if asked
 * for, the phone's position later. For the latter, an effect waits briefly, asks for permission,
 * takes a fix and looks up its address. Refusal and failure just end `loading`, with
 * `actualLocation` left empty.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useApolloClient } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useLocaleStore } from '@/core/localization/localeStore';
import { askForPermission } from '@/core/localization/locationPermissions';
import { Region } from '@/core/localization/Region';
import { regionPlaces } from '@/core/localization/regionTables';
import { Logger } from '@/core/logging/Logger';
import { setAddress } from '@/core/session/storedValues';
import { getAddressQuery } from '@/domain/places/getAddressQuery';
import { geolocation } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';

/** Lets the screen's opening animation end first. */
const PAUSE_MS = 200;
/**
 * Waits at most 15 seconds for a fix, and accepts one that is up to 10 seconds old.
 */
const FIX = { enableHighAccuracy: true, timeout: 15_000, maximumAge: 10_000 };

type DevicePosition = { lat?: number; lng?: number; address?: string };

/** Where the host's region has its largest city, and with `forceGeolocation` also where the phone is. */
export function useLocation({ forceGeolocation = false } = {}) {
  const client = useApolloClient();
  const region = useLocaleStore((state) => state.region ?? Region.US);
  const [actualLocation, setActualLocation] = useState<DevicePosition>({});
  const [loading, setLoading] = useState(forceGeolocation);

  // As an effect event it reads the current client without being a dependency, so a new client
  // doesn't ask the device again.
  const findAddress = useEffectEvent(async ({ lat, lng }: { lat: number; lng: number }) => {
    const { data } = await client.query({
      query: getAddressQuery,
      variables: { data: { lat, lng } },
      context: ownErrors.context,
    });
    return data?.getAddress ?? undefined;
  });

  useEffect(() => {
    if (!forceGeolocation) return;
    // Neither the permission prompt nor the fix can be called off, so each step checks this after
    // its wait.
    let isGone = false;

    async function takePosition({ coords: { latitude, longitude } }: Position) {
      if (isGone) return;
      SegmentService.identifyLocationUpdate({ latitude, longitude }).catch(Logger.ddReport);
      const position = { lat: latitude, lng: longitude };
      // A failed address lookup still leaves the position usable, only without an address.
      const address = await findAddress(position).catch(() => undefined);
      if (isGone) return;
      if (address) void setAddress(address);
      setActualLocation({ ...position, address });
      setLoading(false);
    }

    async function askDevice() {
      // A prompt that fails counts as a refusal.
      const isAllowed = await askForPermission().catch(() => false);
      if (isGone) return;
      if (!isAllowed) {
        setLoading(false);
        return;
      }
      geolocation.getCurrentPosition(
        takePosition,
        (error) => {
          Logger.error(error);
          if (!isGone) setLoading(false);
        },
        FIX,
      );
    }

    const timer = setTimeout(askDevice, PAUSE_MS);
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [forceGeolocation]);

  // `loading` is masked by the flag: if that is switched off midway, the cleanup silences the
  // steps that would have ended it.
  return { data: { ...regionPlaces[region], actualLocation }, loading: forceGeolocation && loading };
}
