import { getWeatherApiUrl, type WeatherUnits } from './getWeatherApiUrl';
import { getWeatherIconFromCode, type WeatherIcon } from './getWeatherIconFromCode';

export type Position = { latitude: number; longitude: number };

type ServiceDay = { temp?: { max?: unknown }; weather?: { icon?: string }[] };

/** Today first. Unset when the answer holds no forecast; rejects when it cannot be had or read. */
export async function fetchForecast(
  { latitude, longitude }: Position,
  units: WeatherUnits,
  signal?: AbortSignal,
): Promise<{ degrees: number; icon: WeatherIcon }[] | undefined> {
  let body: { list?: ServiceDay[] };
  try {
    body = await (await fetch(getWeatherApiUrl(latitude, longitude, units), { signal })).json();
  } catch {
    // The original error may quote the address, and with it the key.
    throw new Error('The forecast could not be loaded.');
  }
  return body.list?.map(({ temp, weather }) => {
    if (typeof temp?.max !== 'number' || !weather?.[0]) throw new Error('The forecast is incomplete.');
    return { degrees: Math.round(temp.max), icon: getWeatherIconFromCode(weather[0].icon) };
  });
}
