/*
 * Checks against the sandbox marketplace that a booking is charged what the checkout named. Priced
 * draws nothing and leaves the latest result of the price hook in a shared variable. choose fills
 * the checkout store and reads the total from that variable; book sends the booking built from the
 * same store and adds up the ledger. A test therefore calls openCheckout first, and choose before
 * book.
 */
import { renderInListing } from '@testing/renderInListing';
import { act, screen, waitFor } from '@testing-library/react-native';
import { buildBookPoolInput } from '@/domain/booking-submission/buildBookPoolInput';
import type { CheckoutPass, CheckoutPromoCode } from '@/domain/bookings/checkoutRecords';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { startingAmenities } from '@/domain/bookings/chosenAmenities';
import type { BookedListing } from '@/domain/listing-detail/BookedListing';
import { ListingDetailContext } from '@/domain/listing-detail/ListingDetailContext';
import { ledgerOf } from '../../../../sandbox/booking/ledger';
import { demoUser, listingById } from '../../../../sandbox/data/lookups';
import { DAY, shifted } from '../../../../sandbox/data/time';
import { ask } from '../../../../sandbox/engine/ask';
import { addCode } from '../../../../sandbox/marketing/promoCodes';
import type { Marketplace } from '../../../../sandbox/marketplace';
import { addGuestPass } from '../../../../sandbox/passes/addGuestPass';
import { useCheckoutPrice } from './useCheckoutPrice';
import { usePublishedPrice } from './usePublishedPrice';

const NOW = new Date('2027-06-21T19:00Z');
/** An hour longer than "Family & Friends" pays for. */
const visit = { selectedDate: '2027-06-29', startTime: 10, endTime: 14, adults: 2 };

type Shown = { listing: BookedListing; price: ReturnType<typeof useCheckoutPrice> };
/**
 * Replaced on each render of Priced, so it has to be read afresh after an act or a wait.
 * openCheckout empties it, or a test could go on with the listing and price of the one before.
 */
let shown = {} as Shown;

function Priced({ listing }: Pick<Shown, 'listing'>) {
  shown = { listing, price: useCheckoutPrice({ listing }) };
  usePublishedPrice(shown.price.summary);
  return null;
}

/**
 * Mounts Priced only once the listing has an id; openCheckout waits for that moment.
 */
function Checkout() {
  const { listing } = ListingDetailContext.useListingDetailContext();
  return listing?.id ? <Priced listing={listing} /> : null;
}

async function openCheckout() {
  shown = {} as Shown;
  const { marketplace } = await renderInListing(<Checkout />, { as: 'guest', now: () => NOW });
  await waitFor(() => expect(shown.listing).toBeDefined());
  return marketplace;
}

/**
 * Gives the guest a pass with 8 hours, twice the four of the visit, so the hours left do not limit
 * what it can pay for. The sandbox counts ids as numbers and the checkout takes them as text,
 * hence the conversions.
 */
function sell({ world }: Marketplace, name: string) {
  const sold = world.passes.find((pass) => pass.listingId === 1 && pass.name === name);
  const { id: passId = 0, amenityIds = [] } = sold ?? {};
  const guestId = demoUser(world, 'guest').id;
  const month = { hoursLeft: 8, paid: 0, paymentSourceId: null, start: NOW };
  const { id } = addGuestPass(world, { guestId, passId, ...month });
  return { id: `${id}`, pass: { passAmenities: amenityIds.map(String) } } as unknown as CheckoutPass;
}

/**
 * Nine uses are just what the first test needs: it tries each code with three choices of pass and
 * three numbers of extras. Another pass or another number of extras needs higher limits.
 */
function print({ world }: Marketplace, percentOff: number) {
  const terms = { redeemBy: shifted(NOW, 30 * DAY), maxRedemptions: 9, usesPerGuest: 9 };
  const { id, code } = addCode(world, listingById(world, 1), {
    code: `H-${percentOff}`,
    percentOff,
    ...terms,
  });
  return { id: `${id}`, name: code } as CheckoutPromoCode;
}

/** What the guest reads, in cents. */
async function choose(selectedPass?: CheckoutPass, promoCode?: CheckoutPromoCode, extras = 0) {
  // Copies, because active is set on them below and the objects from startingAmenities should stay
  // as they were. Only amenities with a price count as extras; if the listing has fewer than asked
  // for, all of them are taken.
  const amenities = startingAmenities(shown.listing).map((each) => ({ ...each }));
  for (const paid of amenities.filter(({ price_amount }) => price_amount).slice(0, extras))
    paid.active = true;
  await act(async () => {
    const store = checkoutStore.getState();
    store.initializeStore({ bookingConfig: visit, listingId: '1', amenities, selectedPass, promoCode });
    store.setPaymentMethod({ id: 'card_1_visa' });
  });
  await waitFor(() => expect(shown.price.isReady).toBe(true));
  // The summary is in dollars and the ledger in cents: 264 becomes 26400.
  return shown.price.summary.guestTotal * 100;
}

/** What the guest pays, in cents, and with hours of their pass. All hours are free again afterwards. */
async function book(marketplace: Marketplace) {
  const { world, signIn } = marketplace;
  const choices = checkoutStore.getState();
  // Uses the app's own builder on the store as choose left it, so a choice that is priced but not
  // sent along shows up as a difference.
  const data = buildBookPoolInput({ listing: shown.listing, choices, isWallet: false, startedAt: 0 }, '');
  const mutation = 'mutation ($data: BookPoolInput!) { bookPool(data: $data) { booking_id message } }';
  const answer = await ask<{ bookPool: { booking_id: number | null; message: string } }>(
    marketplace,
    mutation,
    {
      token: signIn('guest'),
      variables: { data },
    },
  );
  const { booking_id, message } = answer.data?.bookPool ?? {};
  // A refused booking returns its message in place of the money, so the comparison in the test
  // fails with the reason in plain sight.
  if (!booking_id) return { money: message, hours: 0 };
  // Counts on the new booking being the last in the list. With it gone, the next round can ask for
  // the same day and hours.
  const booking = world.bookings.pop();
  const hours = booking?.passHours ?? 0;
  const held = world.guestPasses.find(({ id }) => id === booking?.guestPassId);
  if (held) held.hoursLeft += hours;
  // The ledger keeps the entries of earlier rounds, so only the charges of this booking are added
  // up. None at all make 0.
  const paid = ledgerOf(world).filter(({ bookingId, kind }) => bookingId === booking_id && kind === 'charge');
  return { money: paid.reduce((sum, { amount }) => sum + amount, 0), hours };
}

test('whatever pays for a booking, it costs what was named, and no hours of a pass are spent in vain', async () => {
  const marketplace = await openCheckout();
  const passes = ['Family & Friends', 'VIP'].map((name) => [name, sell(marketplace, name)] as const);
  const codes = [20, 100].map((percent) => [`${percent} % off`, print(marketplace, percent)] as const);
  const named: Record<string, unknown> = {};
  const charged: typeof named = {};
  const wasted: string[] = [];
  // Runs 27 combinations. "no pass" has to come first, because the rounds with a pass look up what
  // the same booking cost without one. If a code alone brings it to 0, for example, a pass that
  // also leads to 0 must not have spent hours.
  for (const [pass, selectedPass] of [['no pass'] as const, ...passes])
    for (const [code, promoCode] of [['no code'] as const, ...codes])
      for (const extras of [0, 1, 2]) {
        const what = `${pass}, ${code}, ${extras} extras`;
        named[what] = await choose(selectedPass, promoCode, extras);
        const { money, hours } = await book(marketplace);
        charged[what] = money;
        if (hours > 0 && money === charged[`no pass, ${code}, ${extras} extras`]) wasted.push(what);
      }
  expect(charged).toEqual(named);
  expect(wasted).toEqual([]);
});

test('a price with a pass that will not be sent along is corrected before anything is charged', async () => {
  const marketplace = await openCheckout();
  const { answer } = marketplace;
  // Lets the marketplace answer as usual, but empties the list of discounts in each price summary,
  // so the reply no longer names the pass as a discount.
  marketplace.answer = async (request) => {
    const reply = await answer(request);
    const { data } = reply.body as { data?: { pricingSummary?: object } };
    if (data?.pricingSummary) Object.assign(data.pricingSummary, { reservation_discounts: [] });
    return reply;
  };
  // The total still reads 0 at first. Only the second look, which is taken before booking, finds
  // that the pass does not count, answers false and names the new price.
  expect(await choose(sell(marketplace, 'VIP'))).toBe(0);
  await act(async () => expect(await shown.price.isStillThePrice()).toBe(false));
  expect(screen.getByText(/The price is now \$264/)).toBeOnTheScreen();
});
