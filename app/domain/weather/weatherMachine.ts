import { fromPromise, type SnapshotFrom, sendParent, setup } from 'xstate';
import { delayWithValue } from '@/core/delay';
import { Localization } from '@/core/localization/Localization';
import { fetchForecast, type Position } from './fetchForecast';
import type { WeatherIcon } from './getWeatherIconFromCode';

/** `value` is such as "72°". A bare "0" says that there is no forecast. */
export type ForecastEntry = { value: string; icon?: WeatherIcon };

/** From today on. */
type WeatherForecast = { day?: ForecastEntry; tenDay: ForecastEntry[] };

export type WeatherReport = { type: 'weather loading' } | { type: 'weather loaded'; data: WeatherForecast };

type Place = Partial<Position>;
type LoadWeather = { type: 'load weather'; input: Place };

const NO_FORECAST: ForecastEntry = { value: '0' };
/** The cards' spinners would only flicker. */
const CALM_MS = 500;
/** A phone's request has no end of its own, and the cards' spinners need one. */
const PATIENCE_MS = 4000;

async function loadForecast(
  { latitude = 0, longitude = 0 }: Place,
  signal: AbortSignal,
): Promise<WeatherForecast> {
  if (!latitude && !longitude) return { day: NO_FORECAST, tenDay: [NO_FORECAST] };
  const days = await fetchForecast(
    { latitude, longitude },
    Localization().getValuesFromRegion().weatherType,
    signal,
  );
  if (!days) throw new Error('There is no forecast.');
  const tenDay = days.map(({ degrees, icon }) => ({ value: `${degrees}°`, icon }));
  return delayWithValue(CALM_MS, { day: tenDay[0], tenDay });
}

/** Loads a forecast whenever it is told to, and reports it to its parent. A failure is not reported. */
export const weatherMachine = setup({
  types: { events: {} as LoadWeather },
  actors: {
    'fetch weather': fromPromise(({ input, signal }: { input: Place; signal: AbortSignal }) =>
      loadForecast(input, signal),
    ),
  },
}).createMachine({
  id: 'weather',
  initial: 'idle',
  states: {
    idle: {},
    'loading weather': {
      entry: sendParent({ type: 'weather loading' }),
      invoke: {
        src: 'fetch weather',
        input: ({ event }) => (event as LoadWeather).input,
        onDone: {
          target: 'success',
          actions: sendParent(({ event }) => ({ type: 'weather loaded', data: event.output })),
        },
        onError: 'success',
      },
      initial: 'awaited',
      states: { awaited: { after: { [PATIENCE_MS]: 'late' } }, late: {} },
    },
    success: {},
  },
  on: { 'load weather': '.loading weather' },
});

export const selectWeatherLoading = (snapshot: SnapshotFrom<typeof weatherMachine>) =>
  snapshot.matches({ 'loading weather': 'awaited' });
