/*
 * Plays a host who works on the photo step in a rendered app, and checks the screen reached, the
 * operations sent and what is in sight. The tests start from open, which waits for a loaded
 * gallery. After that, changing listing.photos alters the server's side, while listingImagesStore
 * holds what the app has. The two are set apart on purpose in some tests.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { settleAfter } from '@testing/settleAfter';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { onboardingStore } from '@/core/onboarding/onboardingStore';
import { ImageStatus } from '@/domain/listing-photos/listingImages';
import { listingImagesStore } from '@/domain/listing-photos/listingImagesStore';
import { OnboardingAddPhotosV2 } from './OnboardingAddPhotosV2';

/** The demo host stands on the step, with the photos of their first pool. */
async function open() {
  const app = await renderListingSteps({ Onboarding_V2_AddPhotos: OnboardingAddPhotosV2 });
  await app.goTo('HostView', 'Onboarding_V2_AddPhotos');
  // Without this wait, a test could press buttons of a gallery that hasn't loaded yet.
  await screen.findByLabelText('Options for photo 1');
  return app;
}

type App = Awaited<ReturnType<typeof open>>;

/**
 * Puts the management screen beneath the step, so that saving has it to return to. The store then
 * says where the host came from, which turns "Save & exit" into "Save" and lifts the minimum.
 */
async function openFromHub({ goTo }: App) {
  await goTo('ManageListingScreenV2', 'Onboarding_V2_AddPhotos');
  act(() => onboardingStore.setState({ enteredFrom: 'HostExistingListingManagementV2' }));
}

/**
 * The async act also lets promises started by the press move on before the test does.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
const leave = () => press('Save & exit');

test('a live listing with three photos gets another cover, and one without any asks for none', async () => {
  const app = await open();
  const { listing, routeName, sent } = app;
  const photos = listing.photos.slice(0, 3);
  listing.photos = photos;
  await openFromHub(app);
  // The app still holds the longer list of the first visit, so the test waits until the fourth
  // photo is gone.
  await waitFor(() => expect(screen.queryByLabelText('Options for photo 4')).toBeNull());
  await press('Options for photo 3');
  await press('Make cover photo');
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('ManageListingScreenV2'));
  // Compares with the array kept from before, in which the new cover was third.
  expect(listing.photos.find(({ cover }) => cover)?.id).toBe(photos[2]?.id);

  listing.photos = [];
  await openFromHub(app);
  await screen.findByText('Upload from gallery or take photos now');
  expect(screen.queryByText(/required/)).toBeNull();
  await press('Save');
  await waitFor(() => expect(routeName()).toBe('ManageListingScreenV2'));
  // The one order sent is that of the first visit. Saving without photos adds none.
  expect(sent('setImageOrder')).toHaveLength(1);
});

describe('from a sheet to the next', () => {
  // Sheets and frames wait on timers, which the test moves itself. Microtasks stay real, or
  // awaited promises could hang.
  beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['the introduction', ['Upload photos now']],
    ['the guide', ['See photo guide', 'Next - Shot list', 'Next — See examples', 'Add photos']],
  ])('%s gives way to the choice of camera or gallery', async (_, buttons) => {
    // The first visit has photos and so doesn't use up the introduction. Only the second, with an
    // empty listing, makes it due.
    const { goTo, listing } = await open();
    listing.photos = [];
    await goTo('HostView', 'Onboarding_V2_AddPhotos');
    await settleSheets();
    for (const name of buttons) {
      // Beneath the guide, the step has a button of the same name.
      const [button] = screen.getAllByRole('button', { name }).slice(-1);
      await settleAfter(() => button && fireEvent.press(button));
    }
    expect(screen.getByRole('button', { name: 'Take a photo' })).toBeOnTheScreen();
    // Hidden elements are included, so a guide that is merely covered by the next sheet fails the
    // test as well.
    expect(screen.queryByLabelText('Photo guide', { includeHiddenElements: true })).toBeNull();
  });
});

test('a photo that was deleted is gone from the other screens, too, although the host only went back', async () => {
  const app = await open();
  await openFromHub(app);
  await press('Options for photo 1');
  // Answers just the next call of fetch, with an empty response of status 200.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response());
  await press('Delete photo');
  // The deletion alone asks for nothing. The refresh is sent when the host leaves, even by Back,
  // which saves no order.
  expect(app.sent('performanceTips')).toHaveLength(0);
  await press('Back');
  await waitFor(() => expect(app.sent('performanceTips')).toHaveLength(1));
});

test('who leaves during an upload reads that it goes on, also once the order is saved', async () => {
  const { listing, routeName, sent } = await open();
  const upload = { id: 'local', uri: 'file:///pool.png', status: ImageStatus.Uploading };
  // The photo is put into the store without a real upload, so it stays in that state for the whole
  // test.
  act(() => listingImagesStore.getState().change(listing.id, (images) => [...images, upload]));
  // One upload is enough to block continuing, whereas leaving still works and sends the order.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await leave();
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(sent('setImageOrder')).toHaveLength(1);
  expect(screen.getByText('1 photo is still uploading')).toBeOnTheScreen();
});

test('an order with a photo that was removed elsewhere is refused, and gives way to the one of the server', async () => {
  const { listing, routeName } = await open();
  const count = listing.photos.length;
  // Removes the first photo on the server's side alone, so the order that the app sends still
  // names it.
  listing.photos = listing.photos.slice(1);
  await leave();
  await waitFor(() => expect(screen.queryByLabelText(`Options for photo ${count}`)).toBeNull());
  await screen.findByLabelText('Options for photo 1');
  // A refused save keeps the host on the step, with the server's photos to go on from.
  expect(routeName()).toBe('Onboarding_V2_AddPhotos');
});

test('before the photos have loaded none are called missing, and who leaves saves no order of an earlier visit', async () => {
  const { goTo, marketplace, routeName, sent } = await open();
  await goTo('HostView');
  // The query stays unanswered, so the step remains in its loading state while the host leaves.
  marketplace.faults.stall({ operation: 'getHostListingPhotos' });
  await goTo('HostView', 'Onboarding_V2_AddPhotos');
  expect(screen.queryByText('5 photos required')).toBeNull();
  await leave();
  expect(routeName()).toBe('HostView');
  // The first visit had loaded an order, which must not be sent from a visit that has loaded
  // nothing.
  expect(sent('setImageOrder')).toEqual([]);
  marketplace.faults.clear();
});
