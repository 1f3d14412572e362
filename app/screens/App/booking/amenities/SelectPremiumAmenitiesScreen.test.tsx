import { comeToFront } from '@testing/comeToFront';
import { renderBookingStep } from '@testing/renderBookingStep';
import { watchEvents } from '@testing/watchEvents';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkoutStore } from '@/domain/bookings/checkoutStore';
import { isOffered } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { showcaseOf } from '../../../../../sandbox/data/tables/showcase';
import { createMarketplace } from '../../../../../sandbox/marketplace';
import { SelectPremiumAmenitiesScreen } from './SelectPremiumAmenitiesScreen';

const listing = showcaseOf(createMarketplace().world).amenities;
const offered = listing.amenities.filter(isOffered);
const free = offered.filter(({ price }) => price === 0);
const perGuest = offered.find(({ price, priceType }) => price > 0 && priceType === 'PerGuest');
const params = { selectedDate: '2031-07-05', startTime: 13, endTime: 15, adults: listing.maxGuests };

const goOn = () => fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
afterEach(() => jest.restoreAllMocks());

test('what is free is taken, what costs is chosen, and a request goes to the host', async () => {
  const track = watchEvents();
  const { next } = await renderBookingStep(SelectPremiumAmenitiesScreen, { listingId: listing.id, params });
  expect(await screen.findAllByRole('checkbox')).toHaveLength(offered.length);
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(free.length);

  fireEvent.press(screen.getByText(perGuest?.amenity.name ?? ''));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  goOn();
  const ids = [...free, perGuest].map((amenity) => String(amenity?.id)).sort();
  expect(next()).toMatchObject({ name: 'SendMessageToHost', params: { isReservation: true } });
  const handedOn = next()?.params.premiumAmenities ?? [];
  expect(handedOn).toHaveLength(offered.length);
  expect(handedOn.flatMap(({ id, active }) => (active ? [id] : [])).sort()).toEqual(ids);
  expect([...checkoutStore.getState().activeAmenities].sort()).toEqual(ids);

  await waitFor(() => expect(track).toHaveBeenCalledWith('userSubmittedAmenity', expect.anything()));
  const [, event] = track.mock.calls.find(([name]) => name === 'userSubmittedAmenity') ?? [];
  expect(event).toMatchObject({
    amenities: expect.arrayContaining([
      expect.objectContaining({
        amenityName: perGuest?.amenity.name,
        isFee: true,
        wasPreSelected: false,
        amenityFeeDetails: { hourlyFeeAmount: 0, flatFeeAmount: 0, isFlatFee: false, isHourlyFee: false },
      }),
    ]),
  });
});

test('whoever returns keeps what they have ticked, but not what is no longer free', async () => {
  const { marketplace } = await renderBookingStep(SelectPremiumAmenitiesScreen, {
    listingId: listing.id,
    params,
  });
  const ticked = () => screen.getAllByRole('checkbox', { checked: true });
  fireEvent.press(await screen.findByText(perGuest?.amenity.name ?? ''));
  expect(ticked()).toHaveLength(free.length + 1);
  for (const amenity of listingById(marketplace.world, listing.id).amenities)
    if (amenity.price === 0) amenity.price = 4321;
  await comeToFront();
  await screen.findAllByText(/43\.21/);
  expect(ticked()).toHaveLength(1);
});

test('the total follows the price of an extra that its host has raised meanwhile', async () => {
  const { marketplace } = await renderBookingStep(SelectPremiumAmenitiesScreen, {
    listingId: listing.id,
    params,
  });
  fireEvent.press(await screen.findByText(perGuest?.amenity.name ?? ''));
  const readTotal = () => Number(screen.getByText(/^\$[\d,.]+$/).props.children[0].replace(/[$,]/g, ''));
  await waitFor(() => expect(readTotal()).toBeGreaterThan(0));
  const before = readTotal();
  const raised = listingById(marketplace.world, listing.id).amenities.find(({ id }) => id === perGuest?.id);
  if (raised) raised.price += 1000;
  await comeToFront();
  await waitFor(() => expect(readTotal()).toBe(before + 10 * params.adults));
});

test('extras that do not load hold the guest up only until a retry', async () => {
  const { next } = await renderBookingStep(SelectPremiumAmenitiesScreen, {
    listingId: listing.id,
    params: { ...params, isReservation: false },
    failing: 'getListingAmenitiesDetails',
  });
  const retry = await screen.findByRole('button', { name: 'Tap to retry' });
  expect(screen.getByText('Unable to load amenities.')).toBeOnTheScreen();
  goOn();
  expect(next()).toBeUndefined();

  fireEvent.press(retry);
  await screen.findAllByRole('checkbox');
  goOn();
  expect(next()?.name).toBe('BookingDetailsScreen');
});
