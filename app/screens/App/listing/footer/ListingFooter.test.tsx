/*
 * Renders the listing footer against a sandbox marketplace and checks what a guest or host sees
 * and can press. Prices are found by the button's accessible name, which holds amount, caption and
 * "Price details" in one string. Some tests render straight inside a listing; others go through
 * openAfter, which changes the marketplace or makes requests fail before the listing mounts. The
 * clock is fixed, so dates and discounts come out the same on each run.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { renderInListing } from '@testing/renderInListing';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addDays } from 'date-fns';
import { type ReactNode, useState } from 'react';
import { Button } from 'react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { BookingStatus } from '../../../../../sandbox/data/Booking';
import { listingById } from '../../../../../sandbox/data/lookups';
import { showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace, type Marketplace } from '../../../../../sandbox/marketplace';
import { ListingFooter, type ListingFooterProps } from './ListingFooter';

// $60, $75, $90 and $110 an hour for up to 5, 10, 15 and 20 guests.
const POOL = '1';
/**
 * This marketplace is read just for ids; the tests render with their own, so both must number
 * their listings alike.
 */
const { world: example } = createMarketplace();
const PAUSED = String(showcaseOf(example).paused.id);
/** A partner's. */
const ROOF = String(example.listings.find(({ type }) => type === 'roofDeck')?.id);

/**
 * Six guests fall into the tier for up to 10, so three hours cost 3 x $75 = $225.
 */
const saturday = { selectedDate: '2031-07-05', startTime: 13, endTime: 16, adults: 6 };

/**
 * One guest and no day, which gives the lowest tier, $60 an hour. Tests override single props.
 */
const footer: ListingFooterProps = {
  listingId: POOL,
  loading: false,
  bookingConfig: { adults: 1 },
  buttonText: 'Continue',
  poolPassBrowseSheetOpen: false,
  isWeekendSearch: false,
};

/**
 * Four days before the Saturday used above, so that day is still ahead.
 */
const now = new Date('2031-07-01T12:00:00-07:00');

/** Swaps the page's footer for the copy in the passes' sheet, as the page does. */
function Page(props: ListingFooterProps) {
  // Starts with the sheet open. Closing it changes the key, so React unmounts one footer and
  // mounts another, and nothing kept in component state survives the swap.
  const [isSheetOpen, setIsSheetOpen] = useState(true);
  return (
    <ListingFooter
      key={String(isSheetOpen)}
      {...props}
      poolPassBrowseSheetOpen={isSheetOpen}
      onRequestClosePoolPassBrowseSheet={() => setIsSheetOpen(false)}
    />
  );
}

// Each row holds a name, the footer's props, the booking the surrounding context knows, and the
// expected label. In the last row the two bookings differ and the props must win: 1 PM to 6 PM for
// 11 guests is 5 x $90 = $450.
test.each<[string, Partial<ListingFooterProps>, object, string]>([
  ['nothing is chosen', {}, {}, '$60/hr, Price details'],
  [
    'a weekend was searched',
    { isWeekendSearch: true, searchSelectedDate: '2031-07-05', bookingConfig: { adults: 6 } },
    { adults: 6 },
    '$75/hr, Sat, Jul 5, Price details',
  ],
  ['all is chosen', { bookingConfig: saturday }, saturday, '$225, Sat, Jul 5 · 1 PM - 4 PM, Price details'],
  [
    'the date step has changed the choice',
    { bookingConfig: { ...saturday, endTime: 18, adults: 11 } },
    saturday,
    '$450, Sat, Jul 5 · 1 PM - 6 PM, Price details',
  ],
])('the price when %s', async (_, props, bookingConfig, price) => {
  await renderInListing(<ListingFooter {...footer} {...props} />, { bookingConfig, now });
  expect(await screen.findByRole('button', { name: price })).toBeOnTheScreen();
});

test('the view is told once, however often the passes are opened', async () => {
  const track = watchEvents();
  const views = () => track.mock.calls.filter(([name]) => name === 'viewedListing');
  // Views are remembered per route key and listing for as long as the module lives, so this test
  // brings a route key of its own.
  await renderInListing(
    <NavigationRouteContext value={{ key: 'visit', name: 'PoolDetailsLong' }}>
      <Page {...footer} />
    </NavigationRouteContext>,
    { now, as: 'guest' },
  );
  await screen.findByText('Book without a pass');
  await screen.findByText(/\$60/);
  // The price is already on screen here, so the silence comes from the footer being the sheet's
  // copy and not from missing data.
  expect(views()).toEqual([]);

  // This press leaves the booking for the page's footer and closes the sheet; the new footer then
  // reports the view and picks the booking up.
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(views()).toHaveLength(1));
  expect(views()[0]?.[1]).toMatchObject({ listingId: POOL, price: 60, priceType: 'BaseTierHourlyPrice' });
  // The page's own footer has taken the booking over.
  const entries = () => track.mock.calls.filter(([name]) => name === 'userPressedToEnterBookingFlow');
  await waitFor(() => expect(entries()).toHaveLength(1));
});

/** Opens the listing only once the marketplace is as the test wants it. */
function Door({ children }: { children: ReactNode }) {
  // Children mount after the press, so none of their requests can start before the marketplace is
  // prepared.
  const [isOpen, setIsOpen] = useState(false);
  return isOpen ? children : <Button title="Open" onPress={() => setIsOpen(true)} />;
}

async function openAfter(prepare: (marketplace: Marketplace) => void, listingId = POOL) {
  const { marketplace } = await renderWithApp(
    <Door>
      <ListingDetailContext.Provider listingId={listingId} bookingConfig={{ adults: 1 }}>
        <ListingFooter {...footer} listingId={listingId} />
      </ListingDetailContext.Provider>
    </Door>,
    { as: 'guest', now },
  );
  // Has to come before the press below, or the listing could load the unprepared data.
  prepare(marketplace);
  // React Native's Button puts its title in capitals on Android, hence the name OPEN.
  fireEvent.press(screen.getByRole('button', { name: 'OPEN' }));
}

test('a code that this guest cannot use any more comes after the other discounts', async () => {
  await openAfter(({ world }) => {
    // One of five redemptions is used and the code runs nine more days, so just this guest's own
    // earlier use can rule it out.
    const promo = { id: 9, code: 'SUN', percentOff: 15, text: 'Summer', redeemBy: addDays(now, 9) };
    Object.assign(listingById(world, 1), {
      dayDiscounts: { 1: 20, 2: 20, 3: 20, 4: 20, 5: 20, 6: 20, 7: 20 },
      featuredPromo: { ...promo, maxRedemptions: 5, timesRedeemed: 1 },
    });
    const booking = world.bookings.find(
      ({ guestId, status }) => guestId === 1 && status === BookingStatus.Completed,
    );
    // The cut carries promoId 9, the id of the promo above, which ties the completed booking to
    // the code.
    booking?.price.cuts.push({ kind: 'promo', title: 'SUN', promoId: 9, amount: 1 });
  });
  const discounts = await screen.findByRole('button', { name: /Already redeemed$/ });
  // The pattern ends in $, so the 20% discount must come first and the redeemed code last.
  expect(discounts).toHaveTextContent(/discount: 20% off.*Extra 15% offAlready redeemed$/);
});

test('a price that does not come is not shown as nothing', async () => {
  await openAfter(({ faults }) => faults.fail({ operation: 'pricingDetails' }));
  // The details query fails here, so the $60 has to come from another source.
  expect(await screen.findByRole('button', { name: '$60/hr, Price details' })).toBeOnTheScreen();
});

test("a partner's space can be joined, though its programme did not load at first", async () => {
  await openAfter(
    ({ faults }) => faults.fail({ operation: 'getPartnershipByListingTypeId', times: 1 }),
    ROOF,
  );
  // The request fails once, so this second attempt gets through.
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByRole('button', { name: /^Request a spot/ })).toBeEnabled();
});

// The number is how often the question fails. After one failure the press gets its answer and goes
// to the guests' step; after two the answer stays undefined and the booking goes on to date and
// time.
test.each([
  ["a partner's space", ROOF, 1, 'SelectGuestsScreen', true],
  ['a space of which nobody can tell', ROOF, 2, 'SelectDateTimeScreen', undefined],
])(
  'where the page did not learn whose space it is, a press asks again: %s',
  async (_, id, times, name, isPartnershipListing) => {
    // The stub keeps the press from really navigating and records the action.
    const dispatch = jest.spyOn(RootNavigation, 'dispatch').mockImplementation(() => {});
    await openAfter(({ faults }) => faults.fail({ operation: 'isPartnership', times }), id);
    // Asking for an enabled button waits out the time in which the footer is still finding out
    // whose space it is.
    fireEvent.press(await screen.findByRole('button', { name: 'Continue', disabled: false }));
    await waitFor(() => expect(dispatch).toHaveBeenCalledTimes(1));
    expect(dispatch.mock.lastCall?.[0]).toMatchObject({
      payload: { name, params: { isPartnershipListing } },
    });
    dispatch.mockRestore();
  },
);

test.each<[string, string, 'guest' | 'host', RegExp, boolean]>([
  ['a host at their own space', POOL, 'host', /^This is your space, as guests see it\.$/, false],
  ['a guest at a paused one', PAUSED, 'guest', /^The host has paused this space/, true],
])('the footer for %s', async (_, listingId, as, notice, canBook) => {
  await renderInListing(<ListingFooter {...footer} listingId={listingId} />, { listingId, as, now });
  expect(await screen.findByText(notice)).toBeOnTheScreen();
  // Counts matches because a host should find none. A paused space keeps its button, as later days
  // may be free.
  expect(screen.queryAllByRole('button', { name: 'Continue' })).toHaveLength(canBook ? 1 : 0);
});
