import { renderListingSteps } from '@testing/renderListingSteps';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ImageStatus } from '@/domain/listing-photos/listingImages';
import { listingImagesStore } from '@/domain/listing-photos/listingImagesStore';
import { OnboardingAddPhotosV2 } from './OnboardingAddPhotosV2';

/** The demo host stands on the step, with the photos of their first pool. */
async function open() {
  const app = await renderListingSteps({ Onboarding_V2_AddPhotos: OnboardingAddPhotosV2 });
  await app.goTo('HostView', 'Onboarding_V2_AddPhotos');
  await screen.findByLabelText('Options for photo 1');
  return app;
}

const leave = () =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Save & exit' })));

test('who leaves during an upload reads that it goes on, also once the order is saved', async () => {
  const { listing, routeName, sent } = await open();
  const upload = { id: 'local', uri: 'file:///pool.png', status: ImageStatus.Uploading };
  act(() => listingImagesStore.getState().change(listing.id, (images) => [...images, upload]));
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await leave();
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(sent('setImageOrder')).toHaveLength(1);
  expect(screen.getByText('1 photo is still uploading')).toBeOnTheScreen();
});

test('an order with a photo that was removed elsewhere is refused, and gives way to the one of the server', async () => {
  const { listing, routeName } = await open();
  const count = listing.photos.length;
  listing.photos = listing.photos.slice(1);
  await leave();
  await waitFor(() => expect(screen.queryByLabelText(`Options for photo ${count}`)).toBeNull());
  await screen.findByLabelText('Options for photo 1');
  expect(routeName()).toBe('Onboarding_V2_AddPhotos');
});

test('before the photos have loaded none are called missing, and who leaves saves no order of an earlier visit', async () => {
  const { goTo, marketplace, routeName, sent } = await open();
  await goTo('HostView');
  marketplace.faults.stall({ operation: 'getHostListingPhotos' });
  await goTo('HostView', 'Onboarding_V2_AddPhotos');
  expect(screen.queryByText('5 photos required')).toBeNull();
  await leave();
  expect(routeName()).toBe('HostView');
  expect(sent('setImageOrder')).toEqual([]);
  marketplace.faults.clear();
});
