/*
 * Gives a loader that turns a forecast into labelled days, in the units of the current region. The
 * loader keeps its identity until those units change, and it rejects when the forecast cannot be
 * had, so callers handle that.
 */
import { useCallback } from 'react';
import { useLocaleStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { VALUES_BY_REGION } from '@/core/localization/regionTables';
import { fetchForecast, type Position } from './fetchForecast';
import type { WeatherIcon } from './getWeatherIconFromCode';

type ForecastDay = { value: string; icon: WeatherIcon };

export function useDailyWeather() {
  const region = useLocaleStore((state) => state.region ?? Region.US);
  const { temperature, weatherType } = VALUES_BY_REGION[region];

  // Callers list it among their effects' dependencies.
  const loadWeather = useCallback(
    async (position: Position): Promise<ForecastDay[] | undefined> => {
      const days = await fetchForecast(position, weatherType);
      // 72 and "F" give "72°F", without a space.
      return days?.map(({ degrees, icon }) => ({ value: `${degrees}°${temperature}`, icon }));
    },
    [temperature, weatherType],
  );

  return { loadWeather };
}
