import { config } from '@/core/config';
import type { RegionValues } from '@/core/localization/regionTables';

export type WeatherUnits = RegionValues['weatherType'];

/** The address carries the service's key: keep it out of logs. */
export function getWeatherApiUrl(latitude: number, longitude: number, units: WeatherUnits = 'imperial') {
  const key = encodeURIComponent(config.WEATHER_APIKEY);
  const query = `lat=${latitude}&lon=${longitude}&cnt=10&appid=${key}&units=${units}`;
  return `${config.WEATHER_API_HOST}/data/2.5/forecast/daily?${query}`;
}
