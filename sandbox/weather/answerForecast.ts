/*
 * Answers a daily forecast request with invented weather that stays the same for the same place
 * and day. The query is checked first, then the place's local date is worked out, and each day's
 * high is built from a seasonal curve, a slow wave and seeded noise. The day's other temperatures
 * are fixed distances below that high.
 */
import { DAY, HOUR } from '../data/time';
import { type Reply, reply } from '../engine/Reply';
import { TURN } from '../pictures/kit/geometry';
import { createRandom, times } from '../pictures/kit/random';

const MAX_DAYS = 16;
const YEAR = 365.2425;
/** The north's warmest day, counted from New Year. */
const MIDSUMMER = 205;

const SKIES = [
  { id: 800, main: 'Clear', description: 'sky is clear', icon: '01d' },
  { id: 800, main: 'Clear', description: 'sky is clear', icon: '01d' },
  { id: 801, main: 'Clouds', description: 'few clouds', icon: '02d' },
  { id: 802, main: 'Clouds', description: 'scattered clouds', icon: '03d' },
];

function inUnits(celsius: number, units: string | null): number {
  if (units === 'metric') return Number(celsius.toFixed(2));
  return Number((units === 'imperial' ? celsius * 1.8 + 32 : celsius + 273.15).toFixed(2));
}

/** In °C. Mild up to the latitude of Los Angeles and Sydney; beyond it the winters bite. */
function usualHigh(latitude: number, day: number): number {
  const fromEquator = Math.abs(latitude);
  const beyondMild = Math.max(fromEquator - 35, 0);
  const summer = 32 - fromEquator * 0.09 - beyondMild * 0.35;
  // The winter penalty is capped. At latitude 43.65, 8.65 beyond mild, it is min(17.3, 20.3), so
  // winter comes to about -1 and summer to about 25.
  const winter = 32 - fromEquator * 0.36 - Math.min(beyondMild * 2, 16 + beyondMild * 0.5);
  // Days since 1970 will do, as that count starts on a New Year and only the phase matters. South
  // of the equator the sign turns the seasons round.
  const season = Math.cos(((day - MIDSUMMER) / YEAR) * TURN) * (latitude < 0 ? -1 : 1);
  return winter + ((summer - winter) * (season + 1)) / 2;
}

/** The weather service's `/data/2.5/forecast/daily`. Any key will do. */
export function answerForecast(path: string, query: URLSearchParams, now: Date): Reply {
  if (path !== '/data/2.5/forecast/daily') return reply(404, { cod: '404', message: 'Internal error' });
  // An empty value must become NaN, since Number('') would pass as 0. The text "0" is truthy and
  // stays valid.
  const [lat, lon] = [Number(query.get('lat') || Number.NaN), Number(query.get('lon') || Number.NaN)];
  // Negated so that NaN, which fails every comparison, is refused too.
  if (!(Math.abs(lat) <= 90)) return reply(400, { cod: '400', message: 'wrong latitude' });
  if (!(Math.abs(lon) <= 180)) return reply(400, { cod: '400', message: 'wrong longitude' });

  // Missing, zero or unreadable gives 7; -3 gives 1 and 40 gives 16.
  const cnt = Math.min(Math.max(Math.trunc(Number(query.get('cnt'))) || 7, 1), MAX_DAYS);
  const units = query.get('units');
  // Whole hours by longitude: -118.24 gives -8, so local noon is 20:00 UTC.
  const offset = Math.round(lon / 15) * HOUR;
  const today = Math.floor((now.getTime() + offset) / DAY);

  const list = times(cnt, (ahead) => {
    const day = today + ahead;
    // By whole degrees, so that a town shares its weather.
    const random = createRandom('weather', Math.round(lat), Math.round(lon), day);
    const high = usualHigh(lat, day) + 2 * Math.sin(day / 1.7 + Math.round(lon)) + random.around(1.2);
    const below = (degrees: number) => inUnits(high - degrees, units);
    return {
      dt: (day * DAY + 12 * HOUR - offset) / 1000,
      temp: { day: below(1), min: below(9), max: below(0), night: below(7), eve: below(3), morn: below(8) },
      weather: [random.pick(SKIES)],
    };
  });
  return reply(200, { city: { coord: { lon, lat }, timezone: offset / 1000 }, cod: '200', cnt, list });
}
