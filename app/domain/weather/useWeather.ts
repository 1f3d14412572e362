import { useEffect, useState } from 'react';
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

function choosePosition({ incomingLat, incomingLng }: Incoming, region: Region): Position {
  const { cachedLocation } = searchStore.getState();
  const latitude = incomingLat ?? cachedLocation?.currentLatitude;
  const longitude = incomingLng ?? cachedLocation?.currentLongitude;
  if (latitude && longitude) return { latitude, longitude };
  return regionPlaces[region];
}

/** Today's high: null until the first answer, then the last one known until another arrives. */
export function useWeather({ incomingLat, incomingLng }: Incoming = {}): Weather | null {
  const region = useLocaleStore((state) => state.region ?? Region.US);
  const [weather, setWeather] = useState<Weather | null>(null);

  useEffect(() => {
    const { temperature, weatherType } = VALUES_BY_REGION[region];
    const request = new AbortController();
    fetchForecast(choosePosition({ incomingLat, incomingLng }, region), weatherType, request.signal)
      .then((days) => {
        const today = days?.[0];
        if (!today || request.signal.aborted) return;
        const { degrees, icon } = today;
        setWeather({ icon, temp: `${degrees} °${temperature}`, tempWithoutUnit: `${degrees}°` });
      })
      // A nicety, not worth a message.
      .catch(() => {});
    return () => request.abort();
  }, [incomingLat, incomingLng, region]);

  return weather;
}
