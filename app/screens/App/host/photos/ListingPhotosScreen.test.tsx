/*
 * Drives the photos screen as a host would, inside a small navigator whose home tab shows the
 * performance tips, so that the way in from a tip and back is covered. `open` replaces the photos
 * of listing 1 in the simulated marketplace before a listing is selected. Failed uploads are put
 * straight into the images store and retried from there, with the platform's upload mocked. The
 * tests cover ordering and saving, an upload that outlasts the screen, and a listing that is empty
 * or fails to load.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { Tips } from '@/domain/hosting/tips/Tips';
import { ImageStatus } from '@/domain/listing-photos/listingImages';
import { listingImagesStore } from '@/domain/listing-photos/listingImagesStore';
import { upload } from '@/platform/upload';
import type { HostTabRoute } from '@/screens/App/navigation/HostTabRoute';
import type { Photo } from '../../../../../sandbox/data/Listing';
import { listingById } from '../../../../../sandbox/data/lookups';
import { ListingPhotosScreen } from './ListingPhotosScreen';

// Each test that uploads gives this its own behaviour, and so decides when an upload ends and with
// which answer.
jest.mock('@/platform/upload', () => ({ upload: jest.fn() }));

const Stack = createNativeStackNavigator<RootStackParamList>();
const Tab = createBottomTabNavigator<HostTabRoute>();

const Dashboard = () => <Tips type="Performance" />;
const Tabs = () => (
  <Tab.Navigator>
    <Tab.Screen name="HostTab" component={Dashboard} />
  </Tab.Navigator>
);

/** The demo host sees the tips for their first pool, which has this many photos: 500, 501 … */
async function open(count: number) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView" component={Tabs} />
      <Stack.Screen name="ListingPhotosScreen" component={ListingPhotosScreen} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  const listing = listingById(app.marketplace.world, 1);
  // Taken before the list is replaced, as a template for the photos made here. With a count of 0,
  // it is the only one left to copy from.
  const [still] = listing.photos as [Photo];
  listing.photos = Array.from({ length: count }, (_, index) => ({ ...still, id: 500 + index, index }));
  return { ...app, listing, still };
}

/**
 * The async `act` lets promise callbacks that the press sets off run before the test goes on.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('from a tip, photos are added and put in order, and the tip is gone', async () => {
  const { listing, marketplace, still, navigation, sent } = await open(7);
  const events = watchEvents();
  act(() => hostAnalyticsStore.getState().setSelectedListingId('1'));
  await screen.findByText('Add more photos');
  await press('Add photos');
  await screen.findByLabelText('Remove photo 7');

  // Both go in front of the seven loaded photos: `lost` is photo 1, `late` is photo 2, and 500 and
  // 501 become photos 3 and 4.
  const failed = { status: ImageStatus.Failed, uri: 'file:///pool.png' };
  act(() =>
    listingImagesStore
      .getState()
      .change('1', (images) => [{ ...failed, id: 'lost' }, { ...failed, id: 'late' }, ...images]),
  );
  // Stands in for the server's side, too: the photo joins the listing after indexes 0 to 6, and
  // the body names its id as JSON text.
  jest.mocked(upload).mockImplementation(async () => {
    listing.photos.push({ ...still, id: 900, index: 7, cover: false });
    return { status: 201, statusText: '', body: '{"id":900}' };
  });
  await press('Upload photo 2 again');
  // Saving is blocked while a photo uploads, so this waits for the end of the retry. The other
  // photo, which still counts as failed, doesn't block it.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Save photos' })).toBeEnabled());
  // The flag is false because a retry doesn't go through the screen's add button.
  expect(events).toHaveBeenCalledWith(
    'hostProfilePhotosAdded',
    expect.objectContaining({ enteredFrom: 'PerformanceTips', listingId: '1', uploadPhotosPressed: false }),
  );
  // Photo 4 is 501, and one step earlier puts it before 500. The order is then `lost`, 900, 501,
  // 500 and the rest.
  fireEvent(screen.getByLabelText('Remove photo 4'), 'accessibilityAction', {
    nativeEvent: { actionName: 'earlier' },
  });
  // Cleared so that the last check sees only what saving tracks. The first save is refused and
  // leaves the host on the screen, and the second one goes through, which makes two requests.
  events.mockClear();
  marketplace.faults.fail({ operation: 'setImageOrder', times: 1, message: 'Not on a Sunday.' });
  await press('Save photos');
  await screen.findByText('Not on a Sunday.');
  await press('Save photos');

  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('HostTab'));
  expect(sent('setImageOrder')).toHaveLength(2);
  // `lost` has no place in the saved order, so 900 gets index 0 and with it the cover.
  expect(listing.photos.slice(0, 3)).toMatchObject([
    { id: 900, index: 0, cover: true },
    { id: 501, index: 1, cover: false },
    { id: 500, index: 2, cover: false },
  ]);
  expect(screen.queryByText('Add more photos')).toBeNull();
  expect(events).not.toHaveBeenCalledWith('hostProfilePhotosAdded', expect.anything());
});

test('a photo that arrives once its host has left shows on the other screens, too', async () => {
  const { navigation, sent } = await open(7);
  act(() => hostAnalyticsStore.getState().setSelectedListingId('1'));
  await screen.findByText('Add more photos');
  await press('Add photos');
  await screen.findByLabelText('Remove photo 7');
  const late = { id: 'late', status: ImageStatus.Failed, uri: 'file:///pool.png' };
  act(() => listingImagesStore.getState().change('1', (images) => [late, ...images]));
  let arrive = () => {};
  jest.mocked(upload).mockImplementation(
    () =>
      new Promise((resolve) => {
        // Keeps the upload pending until the test calls `arrive`, by which time the host has left
        // the screen.
        arrive = () => resolve({ status: 201, statusText: '', body: '{"id":900}' });
      }),
  );
  await press('Upload photo 1 again');
  await act(async () => navigation.goBack());

  // Counted after leaving, so that requests made up to then can't pass for the refresh that the
  // arriving photo causes.
  const before = sent('performanceTips').length;
  await act(async () => arrive());
  await waitFor(() => expect(sent('performanceTips').length).toBeGreaterThan(before));
});

test('without photos there is nothing to save, and what did not load cannot be saved either', async () => {
  const { marketplace, navigation } = await open(0);
  // The screen is opened without params here, so it has to find the listing through this store.
  listingStore.getState().setSelectedListingId('1');
  marketplace.faults.fail({ operation: 'getHostListingPhotos', status: 503 });
  act(() => navigation.navigate('ListingPhotosScreen'));
  await screen.findByText("We couldn't load your photos.");
  expect(screen.getByRole('button', { name: 'Save photos' })).toBeDisabled();

  marketplace.faults.clear();
  await press('Try again');
  expect(await screen.findByRole('button', { name: 'Add photos' })).toBeEnabled();
  // Disabled for another reason than before: the load has worked, but there is no photo to put in
  // order.
  expect(screen.getByRole('button', { name: 'Save photos' })).toBeDisabled();
});
