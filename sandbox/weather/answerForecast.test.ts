/*
 * Holds the forecast's daily highs to plausible seasons on both hemispheres, to agreement between
 * consecutive days, and to refusal of bad coordinates.
 */
import { answerForecast } from './answerForecast';

const ask = (query: string, day = '2031-01-20') =>
  answerForecast('/data/2.5/forecast/daily', new URLSearchParams(query), new Date(`${day}T20:00Z`));

function highs(query: string, day?: string) {
  const { list } = ask(query, day).body as { list: { temp: { max: number } }[] };
  return list.map(({ temp }) => temp.max);
}

test.each([
  ['Los Angeles', '2031-07-20', 'lat=34.05&lon=-118.24&units=imperial', 76, 92],
  ['Toronto', '2031-01-20', 'lat=43.65&lon=-79.38&units=metric', -6, 4],
  ['Sydney', '2031-01-20', 'lat=-33.87&lon=151.21&units=metric', 24, 33],
  ['Sydney', '2031-07-20', 'lat=-33.87&lon=151.21&units=metric', 15, 24],
])('%s around %s has its season', (_place, day, query, low, high) => {
  expect(Math.min(...highs(query, day))).toBeGreaterThan(low);
  expect(Math.max(...highs(query, day))).toBeLessThan(high);
});

// The window that opens a day later must equal the earlier one without its first entry, so nothing
// random may depend on the moment of asking or on the place in the list.
test("tomorrow's forecast comes true", () => {
  expect(highs('lat=34&lon=-118&cnt=9', '2031-01-21')).toEqual(highs('lat=34&lon=-118&cnt=10').slice(1));
});

test.each(['lon=5', 'lat=91&lon=5', 'lat=5&lon=east'])('refuses %s', (query) => {
  expect(ask(query).status).toBe(400);
});
