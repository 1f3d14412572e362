/*
 * Runs the photos step against a sandbox server, and checks what is saved, what is tracked and
 * where the host ends up. First open prepares the app and the listing, then stand goes to the
 * step. The two are apart so that a test can set a fault or watch events before the photos load.
 */
import { renderListingSteps } from '@testing/renderListingSteps';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ImageStatus } from '@/domain/listing-photos/listingImages';
import { listingImagesStore } from '@/domain/listing-photos/listingImagesStore';
import type { Photo } from '../../../../../../sandbox/data/Listing';
import { OnboardingPhotos } from './OnboardingPhotos';

/** The demo host stands on the step, with this many photos: 500, 501 … */
async function open(count: number) {
  const app = await renderListingSteps(
    { Onboarding_Photos: OnboardingPhotos },
    { draft: { onboardingPercent: 60 }, onboardingV2: false },
  );
  const { listing } = app;
  // The listing must come with at least one photo, as all the others are copies of it with their
  // own id and index.
  const [still] = listing.photos as [Photo];
  listing.photos = Array.from({ length: count }, (_, index) => ({ ...still, id: 500 + index, index }));
  return { ...app, stand: () => app.goTo('HostView', 'Onboarding_Photos') };
}

const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));

test('the photos are saved in the order that they were given, without the one that failed', async () => {
  const { listing, marketplace, routeName, stand } = await open(3);
  const events = watchEvents();
  await stand();
  await screen.findByLabelText('Remove photo 3');
  // The local photo goes in front, so it would take the cover's place if it were saved. While it
  // uploads, Continue is disabled; once it has failed, it no longer holds the step up.
  const late = { id: 'local_photo_id1', uri: 'file:///pool.png', status: ImageStatus.Uploading };
  const change = listingImagesStore.getState().change;
  act(() => change(listing.id, (images) => [late, ...images]));
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  act(() => change(listing.id, ([, ...rest]) => [{ ...late, status: ImageStatus.Failed }, ...rest]));
  // The tiles now are the failed photo, 500, 501 and 502, so the third is 501. Moved one place
  // earlier it stands before 500, and is the cover once the failed photo is left out.
  fireEvent(screen.getByLabelText('Remove photo 3'), 'accessibilityAction', {
    nativeEvent: { actionName: 'earlier' },
  });

  // Only the first save is refused: the host stays and nothing is tracked until the second press
  // succeeds.
  marketplace.faults.fail({ operation: 'setImageOrder', times: 1, message: 'Not on a Sunday.' });
  await press('Continue');
  await screen.findByText('Not on a Sunday.');
  expect(routeName()).toBe('Onboarding_Photos');
  expect(events).not.toHaveBeenCalledWith('hostProfilePhotosAdded', expect.anything());

  await press('Continue');
  await waitFor(() => expect(routeName()).toBe('Onboarding_Availability'));
  expect(listing.photos).toMatchObject([
    { id: 501, index: 0, cover: true },
    { id: 500, index: 1, cover: false },
    { id: 502, index: 2, cover: false },
  ]);
  expect(events).toHaveBeenCalledWith(
    'hostProfilePhotosAdded',
    expect.objectContaining({ listingId: listing.id, isDuringOnboarding: true, pressedSaveExit: false }),
  );
});

test('without photos, or before they have loaded, who leaves just leaves', async () => {
  const { marketplace, routeName, sent, stand } = await open(0);
  // This fault lasts until it is cleared, so the first visit fails to load and the second finds an
  // empty list.
  marketplace.faults.fail({ operation: 'getHostListingPhotos', status: 503 });
  await stand();
  await screen.findByText("We couldn't load your photos.");
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Save & exit');
  expect(routeName()).toBe('HostView');

  marketplace.faults.clear();
  await stand();
  await screen.findByText('When taking photos, make sure to...');
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Save & exit');
  expect(routeName()).toBe('HostView');
  // Counts both visits: neither exit may send an order.
  expect(sent('setImageOrder')).toEqual([]);
});
