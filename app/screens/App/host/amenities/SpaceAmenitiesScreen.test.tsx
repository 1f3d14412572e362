import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { demoUser, listingsOfHost } from '../../../../../sandbox/data/lookups';
import { ADDITIONAL_AMENITY_ID } from './AmenityItem';
import { SpaceAmenitiesScreen } from './SpaceAmenitiesScreen';

const Stack = createNativeStackNavigator<RootStackParamList>();

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => void jest.useRealTimers());

async function openEditor() {
  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ animation: 'none' }}>
      <Stack.Screen name="HostView">{() => <Text>The host’s home</Text>}</Stack.Screen>
      <Stack.Screen name="SpaceAmenities" component={SpaceAmenitiesScreen} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const { world } = app.marketplace;
  const [listing] = listingsOfHost(world, demoUser(world, 'host').id);
  if (!listing) throw new Error('The demo host has no listing.');
  const open = async () => {
    await act(async () => app.navigation.navigate('SpaceAmenities', { listingId: `${listing.id}` }));
    await settleSheets();
  };
  return { ...app, listing, open };
}

async function press(name: string | RegExp) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

const type = (label: string | RegExp, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

test('the host’s changes are saved, and what they did not touch stays as it is', async () => {
  const track = watchEvents();
  const { listing, open, marketplace } = await openEditor();
  const before = structuredClone(listing.amenities);
  marketplace.faults.fail({ operation: 'getHostListingTypeAmenities', times: 1 });
  await open();
  expect(screen.queryByRole('button', { name: 'Save amenities' })).toBeNull();
  await press('Try again');

  await press('Towels, $2 per guest');
  type('Price, per guest', '0.5');
  expect(screen.getByRole('button', { name: 'Save amenity' })).toBeDisabled();
  type('Price, per guest', '12,5');
  await press('Save amenity');
  await press('+ Add your own amenity');
  expect(screen.getByRole('button', { name: 'Save amenity' })).toBeDisabled();
  type('Amenity name', 'Lemonade');
  await press('Save amenity');
  expect(track.mock.calls.filter(([event]) => event === 'hostAmenitiesAdded')).toHaveLength(1);

  marketplace.faults.fail({ operation: 'saveListingPremiumAmenities', times: 1 });
  await press('Save amenities');
  expect(screen.getByText('Error saving amenities')).toBeOnTheScreen();
  expect(listing.amenities).toEqual(before);
  expect(track).not.toHaveBeenCalledWith('hostAmenitiesEntered', expect.anything());

  await press('Save amenities');
  expect(await screen.findByText('The host’s home')).toBeOnTheScreen();
  expect(track).toHaveBeenCalledWith('hostAmenitiesEntered', expect.objectContaining({ id: listing.id }));
  const lemonade = {
    title: 'Lemonade',
    price: 0,
    enabled: true,
    amenity: { id: Number(ADDITIONAL_AMENITY_ID) },
  };
  expect(listing.amenities).toMatchObject([
    ...before.map((offer) => (offer.amenity.name === 'Towels' ? { ...offer, price: 1250 } : offer)),
    lemonade,
  ]);
});
