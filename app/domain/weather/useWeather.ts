/*
 * Chooses a position, fetches its forecast and keeps the first day as the weather to show. Each
 * change of coordinates or region aborts the running request and starts another. The weather is
 * stored with its position, so that a later move can be judged by distance and the old number kept
 * while the new one loads.
 */
import { useEffect, useState } from 'react';
import { distanceFromLatLonInMiles } from '@/core/localization/distanceFromLatLonInMiles';
import { useLocaleStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { regionPlaces, VALUES_BY_REGION } from '@/core/localization/regionTables';
import { searchStore } from '@/core/stores/searchStore';
import { fetchForecast, type Position } from './fetchForecast';
import type { WeatherIcon } from './getWeatherIconFromCode';

type Weather = {
  icon: WeatherIcon;
  /** "72 °F" */
  temp: string;
  /** "72°" */
  tempWithoutUnit: string;
};

type Incoming = { incomingLat?: number | null; incomingLng?: number | null };

/**
 * Each coordinate falls back on the cached one by itself. If either is still missing or zero, the
 * region's own place is used.
 */
function choosePosition({ incomingLat, incomingLng }: Incoming, region: Region): Position {
  const { cachedLocation } = searchStore.getState();
  const latitude = incomingLat ?? cachedLocation?.currentLatitude;
  const longitude = incomingLng ?? cachedLocation?.currentLongitude;
  if (latitude && longitude) return { latitude, longitude };
  return regionPlaces[region];
}

/**
 * How far a move may go before the shown weather is cleared at once instead of staying until the
 * next answer.
 */
const NEARBY_MILES = 30;

const isNearby = (a: Position, b: Position) =>
  distanceFromLatLonInMiles(a.latitude, a.longitude, b.latitude, b.longitude) <= NEARBY_MILES;

/** Today's high, or null while it is not known. */
export function useWeather({ incomingLat, incomingLng }: Incoming = {}): Weather | null {
  const region = useLocaleStore((state) => state.region ?? Region.US);
  const [known, setKnown] = useState<{ position: Position; weather: Weather }>();

  useEffect(() => {
    const { temperature, weatherType } = VALUES_BY_REGION[region];
    const position = choosePosition({ incomingLat, incomingLng }, region);
    const request = new AbortController();
    // A map that moves a little must not make the number blink.
    setKnown((former) => (former && isNearby(former.position, position) ? former : undefined));

    fetchForecast(position, weatherType, request.signal)
      // A nicety, not worth a message.
      .catch(() => undefined)
      .then((days) => {
        // An aborted fetch also arrives here, as undefined. Without this check it would wipe what
        // the newer request shows or has found.
        if (request.signal.aborted) return;
        const today = days?.[0];
        // What was known before is the weather of another place.
        if (!today) return setKnown(undefined);
        const { degrees, icon } = today;
        const weather = { icon, temp: `${degrees} °${temperature}`, tempWithoutUnit: `${degrees}°` };
        setKnown({ position, weather });
      });
    // Runs before the next request and on unmount, so only the latest one may set the weather.
    return () => request.abort();
  }, [incomingLat, incomingLng, region]);

  return known?.weather ?? null;
}
