/*
 * Interrupts unfinished flows with links to other listings or chats and checks that nothing
 * entered so far is lost or lands on the wrong listing. The tests cover a guest's booking, a
 * guest's forms, a host's onboarding and a host's settings. On each screen a choice is made and
 * left unsaved, a link is followed, something is done there, and the words of the screen are
 * compared. Several tests also look at the sandbox's world afterwards, since a screen can look
 * right while the change went to another listing.
 */
import { inquire } from '@testing/inquire';
import {
  follow,
  front,
  goBackTo,
  lookElsewhere,
  NOW,
  openAs,
  press,
  pressInSheet,
  readAtRest,
  readTwice,
  type,
} from '@testing/wholeApp';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { navigateIncompleteListingToReadyToContinue } from '@/domain/listing-onboarding/resume/navigateIncompleteListingToReadyToContinue';
import { fetchReservation } from '@/domain/reservations/fetchReservation';
import { openSpecialOffer } from '@/screens/App/messages/special-offers/openSpecialOffer';
import { type Booking, BookingStatus } from '../../sandbox/data/Booking';
import { ListingStatus } from '../../sandbox/data/Listing';
import { listingById } from '../../sandbox/data/lookups';
import { cartOffersOf } from '../../sandbox/marketing/abandonedCarts';

test('a link to another listing changes nothing of a booking, on any of its screens', async () => {
  const { marketplace } = await openAs('guest');
  // The host is asked, so that there is a message to write.
  listingById(marketplace.world, 1).instantUpTo = 0;
  // The words of each screen by route name, kept to compare with when the screen is reached again
  // later.
  const last: Record<string, string[]> = {};

  async function holds(name: string) {
    // Pressing "Continue" on listing 5 begins a second booking on top of the first, which is more
    // of a threat to it than a mere look at the page.
    last[name] = await readTwice(name, 'pooldetails/5', () => press('Continue'));
  }

  async function writeToHost() {
    await press('Friend hangout', 'radio');
    await type('Any shade?');
  }

  await act(async () => RootNavigation.navigate('PoolDetailsLong', { poolId: '1' }));
  await holds('PoolDetailsLong');
  await press('Continue');
  await holds('SelectBookingOptionScreen');

  await press('Unlock pass');
  await press('Visa ending in 4242');
  await press(/^MasterCard/, 'radio');
  await press('Set payment method');
  await holds('ListingPoolPassCheckout');
  // The words have to include the card just picked. Otherwise two equal readings could both show
  // the old one.
  expect(last.ListingPoolPassCheckout).toContain('**** **** **** 4444');
  await act(async () => RootNavigation.goBack());

  // The pass checkout was a side trip. From here the booking goes on without the pass, and each
  // step is held before "Continue" leaves it.
  await press('Select date & time');
  await press('Friday, July 4, 2031');
  await press('10:00 AM — 1:00 PM', 'radio');
  await holds('SelectDateTimeScreen');
  await press('Continue');

  await press('Increase Adults');
  await press('Increase Children (2-12)');
  await holds('SelectGuestsScreen');
  await press('Continue');

  await press(/^Single booking/, 'radio');
  await holds('SelectMembershipScreen');
  await press('Continue');

  await press(/^Grill/, 'checkbox');
  await holds('SelectPremiumAmenitiesScreen');
  await press('Continue');

  await writeToHost();
  await holds('SendMessageToHost');

  // Holds back one price request, so that the checkout is still waiting for its price when the
  // other listing is opened over it.
  marketplace.faults.stall({ operation: 'pricingSummary', times: 1 });
  await press('Continue');
  await waitFor(() => expect(front()?.name).toBe('BookingDetailsScreen'));
  await lookElsewhere('pooldetails/5', async () => {
    await press('Continue');
    const words = await readAtRest();
    // Lets the delayed answer through while the other booking is in front. The words there must
    // stay as they were, so a late price may not land in the wrong booking.
    marketplace.faults.clear();
    expect(await readAtRest()).toEqual(words);
  });
  await press(/^Apply Lagunex credits/, 'checkbox');
  await holds('BookingDetailsScreen');
  // "Increase Adults" was pressed once and the count is 2, so it starts from 1; children start
  // from 0.
  expect(last.BookingDetailsScreen).toContain('2 adults, 1 child');

  await press('Visa ending in 4242');
  await press(/^MasterCard/, 'radio');
  await holds('SavedCards');
  await press('Set payment method');
  // Read after the card was changed, as the state that the second way through has to arrive at.
  const checkout = await readAtRest();

  await goBackTo(({ name }) => name === 'PoolDetailsLong');
  await press('Continue');
  // One "Continue" from the listing leads straight to the amenities, past the date, guests and
  // membership that are already answered, and with the grill still chosen.
  expect(await readAtRest()).toEqual(last.SelectPremiumAmenitiesScreen);
  await press('Continue');
  // What was said belongs to the booking that went out, or was given up.
  await writeToHost();
  await press('Continue');
  expect(await readAtRest()).toEqual(checkout);
});

test('a review, a change and a card outlive a chat, and all ways on from there but one to a tab', async () => {
  const { marketplace } = await openAs('guest');
  const { bookings, reviews } = marketplace.world;
  // Finds a booking of the demo guest that suits the form. One that is already past must have no
  // review yet, or there would be none to write; one still to come passes on its start alone.
  const find = (status: BookingStatus) =>
    bookings.find(
      (booking) =>
        booking.guestId === 1 &&
        booking.status === status &&
        (booking.start > NOW || !reviews.some(({ bookingId }) => bookingId === booking.id)),
    );
  const [stay, visit] = [find(BookingStatus.Completed), find(BookingStatus.Confirmed)];
  if (!stay || !visit) throw new Error('The demo guest has no such bookings.');
  const { navigate } = RootNavigation;

  /** The form lies on the pages to which the chat leads, too. */
  async function holds(
    { id, listingId }: Booking,
    openForm: (id: number) => void,
    change: () => Promise<unknown>,
  ) {
    // Runs before the form is opened and again from the chat, so the same listing and reservation
    // lie both below the form and above it.
    async function openPages() {
      await act(async () => navigate('PoolDetailsLong', { poolId: `${listingId}` }));
      await act(async () => navigate('ReservationDetails', { bookingId: id }));
      await readAtRest();
    }
    await openPages();
    await act(async () => openForm(id));
    await readAtRest();
    await change();
    // The name is read from the front route, since each caller opens a different form.
    await readTwice(front()?.name ?? '', 'messages/2', openPages);
  }

  await holds(
    stay,
    (id) => navigate('Reviews', { bookingId: `${id}` }),
    () => type('A sky full of stars'),
  );
  await holds(
    visit,
    (bookingId) => navigate('EditBookingScreen', { bookingId }),
    async () => {
      await press("Change, Who's coming");
      // The button is in a sheet, and the query passes over elements it takes for hidden unless
      // told otherwise.
      const more = await screen.findByLabelText('Increase Adults', { includeHiddenElements: true });
      await act(async () => void fireEvent.press(more));
      await pressInSheet('Save guests');
    },
  );
  await holds(
    visit,
    () => navigate('PaymentInfo'),
    () => type('Maya Lindqvist'),
  );
});

test('a link to another space changes nothing of one that a host lists, or of what they change', async () => {
  const { marketplace, client } = await openAs('host');
  const { world } = marketplace;
  // A draft that has all its answers, so that each step can be stood on.
  const draft = listingById(world, 1);
  Object.assign(draft, { status: ListingStatus.Waitlisted, onboardingPercent: 4 });
  // Turned into text at once, because the sandbox changes its listings in place and a kept
  // reference would always equal itself.
  const others = () => JSON.stringify(world.listings.filter(({ id }) => id !== draft.id));
  const before = others();
  const last: Record<string, string[]> = {};
  /** The photos of another unfinished space, and a live one's restroom. */
  const links = ['hosts/onboarding/v2/468', 'host?tab=manage&listingId=2&formId=restroom'];

  // The default is read at each call and the pair is swapped after it, so the links take turns:
  // BasicsIntro gets the photos of 468, AddPhotos the restroom of space 2, ListingType 468 again.
  async function holds(name: string, link = links[0] ?? '') {
    last[name] = await readTwice(name, link, readAtRest);
    links.reverse();
  }
  const goTo = (step: 'ListingType') => act(async () => RootNavigation.navigate(`Onboarding_V2_${step}`));
  // Leaves the change unsaved on the screen while the link is followed. Saving is up to the
  // caller, who presses "Continue" afterwards.
  const step = async (name: string, change: () => Promise<unknown>) => {
    await goTo(name as 'ListingType');
    await readAtRest();
    await change();
    await holds(`Onboarding_V2_${name}`);
  };

  await act(
    async () => void navigateIncompleteListingToReadyToContinue({ listingId: 1, listingType: 'pool' }),
  );
  await press('Continue');
  await holds('Onboarding_V2_BasicsIntro');
  // This link is to the draft itself, and so moves the host on within the same flow.
  await follow('hosts/onboarding/v2/1');
  await holds('Onboarding_V2_AddPhotos');
  await step('ListingType', () => press(/^Home/, 'radio'));
  // "Home" was a trial choice. The type is set back to "Pool", which is why ListingType is not
  // among the steps compared again below.
  await press(/^Pool/, 'radio');
  await step('LocationInput', async () => {
    await type('1200 Venice Blvd');
    await press(/^1200 Venice Boulevard/);
  });
  await press('Continue');
  await step('PrivacyLevel', () => press(/^Secluded/, 'radio'));
  await press('Continue');
  await step('AvailabilitySettings', () => press('Seasonally', 'radio'));
  await press('Continue');
  await step('BasePrice', () => press('Higher price'));
  await press('Continue');
  await step('ListingTitle', () => type('Olive Grove Oasis'));
  await press('Continue');
  // The links led to two other spaces, and neither these nor any further one may have taken an
  // answer meant for the draft.
  expect(others()).toBe(before);

  await goBackTo(({ name }) => name === 'Onboarding_V2_ListingType');
  // Each step is opened once more after its answer was saved, and must show the same words as when
  // the answer was fresh.
  for (const name of ['LocationInput', 'PrivacyLevel', 'AvailabilitySettings', 'BasePrice', 'ListingTitle']) {
    await goTo(name as 'ListingType');
    const route = `Onboarding_V2_${name}`;
    expect({ route, words: await readAtRest() }).toEqual({ route, words: last[route] });
  }

  await act(async () => RootNavigation.navigate('DynamicForm', { listingId: '2', screen: 'parking' }));
  await press('Metered street parking', 'checkbox');
  await holds('DynamicForm');

  // The space stops being a draft here; what follows concerns guests, not onboarding.
  Object.assign(draft, { status: ListingStatus.Live, onboardingPercent: 100 });
  const day = { start: new Date('2031-07-05T01:00Z'), end: new Date('2031-07-05T04:00Z') };
  const asked = await inquire(marketplace, {
    ...day,
    party: { adults: 3, children: 1, infants: 0, pets: 0 },
  });
  const maya = { id: `${asked.guestId}`, firstName: 'Maya', lastName: '', imageUrl: null };
  const reservation = await fetchReservation(client, asked.id);
  await act(async () =>
    openSpecialOffer({ booking: reservation, otherParticipant: maya, enteredFrom: 'Messages' }),
  );
  await readAtRest();
  // As its sheet does.
  await act(async () => checkoutStore.getState().setCustomPrice(150));
  await holds('SpecialOffers');

  await act(async () => RootNavigation.navigate('ConversationScreen', { receivers: [maya] }));
  await type('There is shade until noon');
  // Uses a link to another chat, which opens the same kind of screen and so could take over the
  // text being typed.
  await holds('ConversationScreen', 'messages/3');
});

test("a link to another space changes nothing of a court's calendar, settings and offer", async () => {
  const { marketplace, sent } = await openAs('host', ({ setFlag }) => {
    // The tabs with a calendar, where links also select the most.
    setFlag('onboarding_v2', false);
    setFlag('pro_tab_mobile', false);
  });
  const { world } = marketplace;
  // The court is what the host works on throughout, and the pool is what the links select. A
  // change found on the pool has gone astray.
  const [pool, court] = [listingById(world, 1), listingById(world, 2)];
  // The link to its off season then leads on to its status.
  pool.status = ListingStatus.Paused;
  // Gives the off season link dates to show, along with the paused status.
  pool.availability.pause = { from: '2031-07-01', to: '2031-09-01' };

  // Follows several links in a row, each of which selects listing 1 in another part of the host's
  // tabs: photos, off season, status and calendar.
  const holds = (name: string) =>
    // Unless something lies on the tabs, the other links lead to one of them.
    readTwice(name, 'host/1/photos', async () => {
      await follow('host?listingId=1&showOffseason=true');
      await press('Listing status');
      await readAtRest();
      await follow('host?listingId=1&forwardScreen=ListingStatus');
      await readAtRest();
      await follow('calendar/1');
      await readAtRest();
    });
  async function chooseDays() {
    await follow('calendar/2');
    await press('Friday, July 4, 2031');
    await press('Saturday, July 5, 2031');
  }
  const closeAll = () => goBackTo(({ name }) => name === 'HostView');

  await chooseDays();
  await holds('CalendarScreen');
  // Going back to the tabs ends the first round, so the days are chosen again for the second,
  // which goes on to "Manage".
  await closeAll();
  await chooseDays();
  await press('Manage');
  await holds('HostView');
  await press(/^Manage Availability/);
  await pressInSheet('Block Entire dates');
  // Two chosen days make two blocks on the court. The pool must have none, although the links
  // selected it between the choice and the press.
  await waitFor(() => expect(court.availability.blocks).toHaveLength(2));
  expect(pool.availability.blocks).toEqual([]);

  await act(async () => RootNavigation.navigate('GeneralSettings', { poolId: '2' }));
  await press('Monday', 'checkbox');
  await holds('GeneralSettings');

  await follow('host?listingId=2&forwardScreen=ListingStatus');
  await press('Unlist my court');
  await pressInSheet('Hosting is too much work');
  await pressInSheet('Next');
  // The reason is already picked but not sent, so it has to survive the links in order to appear
  // in the request below.
  await holds('UnlistListing');
  await press('Unlist court');
  await pressInSheet('Not right now');
  await pressInSheet('Unlist my court');
  await waitFor(() => expect(court.status).toBe(ListingStatus.Deactivated));
  // Looks at the request as well, since the status alone would not show whether the reason was
  // kept.
  expect(sent('setGeneralListingAvailability')[0]?.variables).toMatchObject({
    input: { statusReason: 'Hosting is too much work' },
  });

  await closeAll();
  await follow('host?tab=marketing&listingId=2');
  await press(/^Abandon cart discounts/);
  await holds('AbandonCartIntro');
  await press('Get started');
  await type('Come back!');
  await holds('AbandonCartForm');
  await press('Activate abandon cart promo');
  // The map must hold the court as its single key, so no offer was made for the pool that the
  // links had opened.
  await waitFor(() => expect([...cartOffersOf(world).keys()]).toEqual([court.id]));
});
