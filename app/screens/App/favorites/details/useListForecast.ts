import { useEffect } from 'react';
import { useLatestRequest } from '@/core/lateAnswers/useLatestRequest';
import { useFindSpaceStore } from '@/domain/search/findSpaceStore';
import { useDailyWeather } from '@/domain/weather/useDailyWeather';
import type { FavoriteListRecord } from './FavoriteListRecord';

type Listing = FavoriteListRecord['listings']['data'][number];

/** Fetches the weather at the list's first listing, for the days of the filters screen. */
export function useListForecast(listing?: Listing) {
  const { loadWeather } = useDailyWeather();
  const request = useLatestRequest();
  const latitude = listing?.latitude_rounded;
  const longitude = listing?.longitude_rounded;

  useEffect(() => {
    if (latitude === undefined || longitude === undefined) return;
    const isLate = request.begin();
    loadWeather({ latitude, longitude }).then(
      (forecast) => forecast && !isLate() && useFindSpaceStore.getState().setForecast(forecast),
      // Days without weather can be chosen all the same.
      () => {},
    );
    // The weather of this place says nothing about the next one.
    return () => useFindSpaceStore.getState().setForecast([]);
  }, [latitude, longitude, loadWeather, request]);
}
