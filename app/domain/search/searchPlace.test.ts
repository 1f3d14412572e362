/*
 * Checks where a search starts when no place is stored, and that a stored position takes
 * precedence over the region's default.
 */
import { localeStore } from '@/core/localization/localeStore';
import type { Region } from '@/core/localization/Region';
import { searchAddress, searchCentre } from './searchPlace';

afterEach(() => localeStore.setState({ region: 'US' }));

test.each<[Region, string]>([
  ['US', 'Los Angeles, CA'],
  ['CA', 'Los Angeles, CA'],
  ['NZ', 'Los Angeles, CA'],
  ['AU', 'Sydney NSW, Australia'],
])('in %s a search begins in %s, where its marketplace has spaces', (region, address) => {
  localeStore.setState({ region });
  expect(searchAddress(null)).toBe(address);
  // Only a centre south of the equator has a negative latitude, which tells Sydney from Los
  // Angeles without repeating coordinates.
  expect(searchCentre(null).latitude < 0).toBe(region === 'AU');

  const position = { currentLatitude: 30.27, currentLongitude: -97.74 };
  expect(searchCentre(position)).toEqual({ latitude: 30.27, longitude: -97.74 });
  // An empty address is kept as it is; only a missing one falls back to the region's.
  expect(searchAddress({ ...position, address: '' })).toBe('');
});
