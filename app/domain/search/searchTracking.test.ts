/*
 * Checks what search reports to tracking by watching the events and comparing their payloads.
 * Listings come from a shared builder, and each test overrides only the fields it is about.
 */
import { watchEvents } from '@testing/watchEvents';
import { searchListing } from '@/screens/App/debug/gallery/searchListing';
import { useListingSearchStore } from './listingSearchStore';
import { trackListingImpression, trackListingPressed, trackLoadSearchResult } from './searchTracking';

const place = { searchId: 's1', orderInSearchResults: 3 };

test('a listing reports the price that is shown, by the day or by the hour, and its banner', () => {
  const events = watchEvents();
  // The listing is next free on June 4, three days after this searched date, and the impression is
  // expected to report a banner.
  useListingSearchStore.getState().setSearchInput({ input: { date: '2031-06-01' } });
  const daily = { pricing_scheme: 'DAILY', discounted_price: 49.5, featured_promo_code_percent: 10 } as const;
  trackListingImpression({ ...place, listing: searchListing({ next_available_day: '2031-06-04' }, daily) });
  trackListingPressed({ ...place, listing: searchListing({}, { discounted_price: null }) });

  // The calls are in the order in which the events were sent, so the impression has to be tracked
  // before the press.
  const [impression, press] = events.mock.calls.map(([, payload]) => payload);
  expect(impression).toMatchObject({
    ...place,
    dailyPrice: 49.5,
    priceType: 'BaseTierDailyPrice',
    hasDeal: true,
    hasAvailabilityBanner: true,
    nextAvailableDateDisplayed: new Date(2031, 5, 4).toISOString(),
    once: true,
  });
  // `toMatchObject` ignores extra properties, so the absence of an hourly price needs a check of
  // its own.
  expect(impression).not.toHaveProperty('hourlyPrice');
  expect(press).toMatchObject({
    hourlyPrice: 60,
    content_ids: 7,
    hasDeal: false,
    hasAvailabilityBanner: false,
    nextAvailableDateDisplayed: null,
  });
});

test('a result reports its price range without the listings that have no price', () => {
  const events = watchEvents();
  // The null must not count as 0, or the lowest price would be 0 instead of 24.5.
  const data = [24.5, 80, null].map((price) => searchListing({}, { price, discounted_price: null }));
  const input = { latitude: 1, longitude: 2, filters: [{ filter_key: 'distance', values: ['50', 'km'] }] };
  trackLoadSearchResult({
    searchId: 's1',
    searchInput: { input },
    data: { dynamicSearch: { total: 9, data } },
  });

  // The number of listings is the server's total of 9, not the 3 on this page, and the distance
  // "50" arrives as a number.
  expect(events).toHaveBeenCalledWith(
    'loadSearchResult',
    expect.objectContaining({ minPrice: 24.5, maxPrice: 80, numberOfListings: 9, distance: 50 }),
  );
});
