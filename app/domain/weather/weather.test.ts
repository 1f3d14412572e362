/*
 * Checks which place the weather hooks ask for, which answer they show, and what becomes of a
 * failure. Most tests swap the global `fetch` for a stub, and one connects to the sandbox instead.
 * Region and search live in global stores, so both are put back before every test.
 */
import { connectToSandbox } from '@testing/connectToSandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { localeStore } from '@/core/localization/localeStore';
import { Region } from '@/core/localization/Region';
import { searchStore } from '@/core/stores/searchStore';
import { useDailyWeather } from './useDailyWeather';
import { useWeather } from './useWeather';

const TORONTO = { latitude: 43.65, longitude: -79.38 };
const high = (max: unknown) => ({ list: [{ temp: { max }, weather: [{ icon: '10d' }] }] });

/** A service that answers when the test says so. */
function holdRequests() {
  // Requests stand in the order they were asked, so a test can answer the second before the first.
  const requests: { address: string; answer(body: unknown): Promise<void> }[] = [];
  const fetch = (address: string) =>
    new Promise((resolve) => {
      // `act` lets React work off the state updates that follow the answer before the test reads
      // the result.
      requests.push({ address, answer: (body) => act(async () => resolve({ json: async () => body })) });
    });
  Object.assign(globalThis, { fetch });
  return requests;
}

beforeEach(() => {
  localeStore.setState({ region: Region.US });
  searchStore.getState().reset();
});

// One coordinate alone is no place: in the second row latitude 5 gives way to a default position.
// After a search it does count, and the searched place fills in the missing longitude, which gives
// 5 and -79.38.
test.each([
  [Region.CA, {}, false, 'lat=34.0522342&lon=-118.2436849&cnt=10&appid=&units=metric'],
  [Region.NZ, { incomingLat: 5 }, false, 'lat=-33.870453&lon=151.208755&cnt=10&appid=&units=metric'],
  [Region.US, { incomingLat: 5 }, true, 'lat=5&lon=-79.38&cnt=10&appid=&units=imperial'],
])('in %s, given %j and a searched place (%s), asks for %s', (region, incoming, hasSearched, query) => {
  const requests = holdRequests();
  localeStore.setState({ region });
  if (hasSearched)
    searchStore.getState().setCachedLocation({ currentLatitude: 43, currentLongitude: -79.38 });
  renderHook(() => useWeather(incoming));
  // Comparing the whole list also shows that rendering asked just once.
  expect(requests.map(({ address }) => address.split('/data/2.5/forecast/daily?')[1])).toEqual([query]);
});

test('shows the newest place only', async () => {
  const requests = holdRequests();
  const { result, rerender } = renderHook(
    (incomingLat: number) => useWeather({ incomingLat, incomingLng: 9 }),
    { initialProps: 1 },
  );
  rerender(2);
  // A high of -0.4 rounds to zero and has to appear without a minus sign.
  await requests[1]?.answer(high(-0.4));
  // The older place answers last, and its 90 must not replace the newer 0.
  await requests[0]?.answer(high(90));
  expect(result.current).toMatchObject({ temp: '0 °F', tempWithoutUnit: '0°' });
});

// Going from latitude 1 to 1.1 keeps the old 90° on show, while going to 2 clears it at once.
test.each([
  { next: 'nearby', incomingLat: 1.1, meanwhile: '90°' },
  { next: 'far away', incomingLat: 2, meanwhile: undefined },
])('a place $next shows $meanwhile until its answer, and nothing if that fails', async (place) => {
  const requests = holdRequests();
  const { result, rerender } = renderHook(
    (incomingLat: number) => useWeather({ incomingLat, incomingLng: 9 }),
    { initialProps: 1 },
  );
  await requests[0]?.answer(high(90));
  rerender(place.incomingLat);
  expect(result.current?.tempWithoutUnit).toBe(place.meanwhile);
  // An answer without a high counts as a failure and gives `null`, whereas `undefined` means still
  // waiting.
  await requests[1]?.answer(high(undefined));
  expect(result.current).toBeNull();
});

test('the sandbox gives today and the ten days in the units of the region', async () => {
  await connectToSandbox({ now: new Date('2031-07-20T12:00Z') });
  localeStore.setState({ region: Region.CA });
  const { result } = renderHook(() => ({
    today: useWeather({ incomingLat: TORONTO.latitude, incomingLng: TORONTO.longitude }),
    ...useDailyWeather(),
  }));
  await waitFor(() => expect(result.current.today?.temp).toMatch(/^[23]\d °C$/));
  const days = await result.current.loadWeather(TORONTO);
  expect(days).toHaveLength(10);
  // If today shows "27°", the first of the ten days has to read "27°C".
  expect(days?.[0]?.value).toBe(`${result.current.today?.tempWithoutUnit}C`);
});

test('a failure does not pass on the address with its key', async () => {
  // The rejection quotes the full address, so the anchored pattern below fails if any of it gets
  // through.
  Object.assign(globalThis, { fetch: (address: string) => Promise.reject(new Error(`No ${address}`)) });
  const { loadWeather } = renderHook(useDailyWeather).result.current;
  await expect(loadWeather(TORONTO)).rejects.toThrow(/^The forecast could not be loaded\.$/);
});
