/*
 * Runs useListingImages inside the app against a demo server, with uploads and deletions under the
 * tests' control. A bare component hands the hook's latest result to module variables, through
 * which the tests act and look. Uploads stay pending until end settles them by the place they
 * asked for, so answers can come late, out of order or not at all. The server's side is the
 * listing's photos array, changed by hand: neither a resolved upload nor a mocked deletion touches
 * it unless the test does so itself.
 */
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { act, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { handleLogout } from '@/core/session/handleLogout';
import { restartAllowed } from '@/core/updates/restartHold';
import { imagePicker } from '@/platform/imagePicker';
import type { Listing } from '../../../sandbox/data/Listing';
import { demoUser, listingsOfHost } from '../../../sandbox/data/lookups';
import { getImageOrder, ImageStatus, shownUriOf } from './listingImages';
import { imagesOf } from './listingImagesStore';
import { deletePhoto, MAX_IMAGES_TOAST_MESSAGE, UploadPhotoError, uploadPhoto } from './listingMedia';
import { useListingImages } from './useListingImages';
import { useSavePhotoOrder } from './useSavePhotoOrder';

// The rest of the module stays real, so the hook judges the errors made here by the same class and
// messages as in the app.
jest.mock('./listingMedia', () => ({
  ...jest.requireActual('./listingMedia'),
  uploadPhoto: jest.fn(),
  deletePhoto: jest.fn(),
}));

type Stored = Awaited<ReturnType<typeof uploadPhoto>>;
type Upload = { resolve(photo: Stored): void; reject(error: Error): void };

/**
 * Assigned anew on each render, so read photos again after every act; a kept copy would hold the
 * tiles of an older render.
 */
let photos: ReturnType<typeof useListingImages>;
let show: (listingId: number) => void;
let saveOrder: ReturnType<typeof useSavePhotoOrder>;
const onImageSuccess = jest.fn();

function Owner() {
  // Starts without a listing, so nothing loads before the server's photos have been set up.
  const [listingId, setListingId] = useState<number>();
  photos = useListingImages({ listingId, onImageSuccess });
  saveOrder = useSavePhotoOrder({ listingId, photos });
  show = setListingId;
  return null;
}

/** The demo host's first listing with the photos 500, 501 …, and the uploads by their place in the gallery. */
async function open(count: number) {
  // A second upload for the same place replaces the first one's handlers, so end settles the
  // newest. The key keeps its position in the map.
  const uploads = new Map<number, Upload>();
  jest
    .mocked(uploadPhoto)
    .mockImplementation(
      ({ index }) => new Promise((resolve, reject) => uploads.set(index, { resolve, reject })),
    );
  const { marketplace } = await renderWithApp(<Owner />, { as: 'host' });
  const [listing, other] = listingsOfHost(marketplace.world, demoUser(marketplace.world, 'host').id);
  setPhotos(listing as Listing, count);
  await load(listing as Listing);

  // A number is the id of the stored photo, an Error rejects the upload. Where no upload has asked
  // for that place, nothing happens.
  const end = (index: number, outcome: number | Error) =>
    act(async () => {
      const upload = uploads.get(index);
      if (typeof outcome === 'number') upload?.resolve({ id: outcome, url: `https://pool.test/${outcome}` });
      else upload?.reject(outcome);
    });
  return { marketplace, listing: listing as Listing, other: other as Listing, uploads, end };
}

function setPhotos(listing: Listing, count: number) {
  // The listing needs at least one photo to copy. A count of 2 gives the ids 500 and 501 at the
  // places 0 and 1, and whatever storePhoto added before is gone.
  const still = listing.photos[0] as Listing['photos'][number];
  // The same picture each time, as when a host adds one twice.
  listing.photos = Array.from({ length: count }, (_, index) => ({ ...still, id: 500 + index, index }));
}

/** As an upload does whose answer gets lost. */
function storePhoto(listing: Listing, id: number, index: number) {
  listing.photos.push({ ...(listing.photos[0] as Listing['photos'][number]), id, index, cover: false });
}

async function load({ id }: Listing) {
  act(() => show(id));
  // This turns false after a failed load, too, so it shows that the load has ended and not that it
  // succeeded.
  await waitFor(() => expect(photos.loadingImages).toBe(false));
}

async function reload() {
  act(() => photos.reloadImages());
  await waitFor(() => expect(photos.loadingImages).toBe(false));
}

/**
 * An upload is sent before the first await in sendPhoto, so its handlers are in the map as soon as
 * pick returns.
 */
const pick = (...names: string[]) =>
  act(() => {
    for (const name of names) {
      photos.cameraSheetCallback(`file:///${name}.png`, {
        mime: 'image/png',
        size: 1,
        width: 1,
        height: 1,
        error: null,
      });
    }
  });
/**
 * Gives text such as "500 Existing". Ids of local tiles count on through the whole file, so the
 * tests match those by their status alone.
 */
const look = () => photos.images.map(({ id, status }) => `${id} ${ImageStatus[status]}`);

/**
 * The two kinds of failure: a refusal is final and frees the place, while a lost answer leaves
 * open whether the photo was stored.
 */
const refused = new UploadPhotoError('This file is no photo.', 415);
const unanswered = new Error('The connection was lost.');

beforeEach(() => {
  // Also drops what a test has made it return. Afterwards it gives undefined, which the deletion
  // code takes as success.
  jest.mocked(deletePhoto).mockReset();
  onImageSuccess.mockReset();
});

test('a photo that was taken when the phone ended the app is added behind those that are there', async () => {
  const photo = { path: 'file:///left.jpg', mime: 'image/jpeg', size: 1, width: 1, height: 1 };
  const take = jest.spyOn(imagePicker, 'takeInterrupted').mockResolvedValueOnce([photo]);
  const { listing, uploads, end } = await open(2);
  // The stored photos hold the places 0 and 1. Asking for 2 shows that the photo waited for them;
  // sent earlier, it would have become the cover.
  await waitFor(() => expect([...uploads.keys()]).toEqual([2]));
  expect(photos.images.at(-1)?.uri).toBe(photo.path);
  await end(2, 502);
  expect(take.mock.calls).toEqual([[photos.keptFor]]);
  expect(photos.keptFor).toContain(String(listing.id));
});

test('photos picked together ask for one place after another, and a refused one holds none', async () => {
  const { uploads, end } = await open(3);
  pick('a');
  await end(3, refused);
  expect(screen.getByText(refused.message)).toBeOnTheScreen();

  pick('b', 'c');
  act(() => photos.retryUpload(3));
  // The first call has already set the tile to uploading, so this one finds nothing failed and
  // sends nothing.
  act(() => photos.retryUpload(3));
  // The refusal gave place 3 back, so b and c ask for 3 and 4, and the retried a for 5. With its
  // first try, that makes four uploads.
  expect([...uploads.keys()]).toEqual([3, 4, 5]);
  expect(uploadPhoto).toHaveBeenCalledTimes(4);

  // Answered in reverse, to show that each answer finds its tile by the local id and not by the
  // order of arrival.
  await end(4, 602);
  await end(3, 601);
  expect(photos.images.slice(3, 5).map(shownUriOf)).toEqual(['file:///a.png', 'file:///b.png']);
  await end(5, refused);
  expect(look().slice(3)).toEqual([expect.stringMatching(/Failed$/), '601 Existing', '602 Existing']);
  expect(getImageOrder(photos.images).map(({ imageId }) => imageId)).toEqual([
    '500',
    '501',
    '502',
    '601',
    '602',
  ]);
});

test('a photo whose upload has lost only its answer takes the place of its tile, and nobody hears of it', async () => {
  const { listing, end } = await open(2);
  pick('a', 'b', 'c');
  // The second has arrived first.
  storePhoto(listing, 603, 3);
  // Looking for a loads the server's list, where 603 at place 3 matches b. Nothing is at place 2,
  // so a has failed.
  await end(2, unanswered);
  await waitFor(() => expect(screen.getByText(unanswered.message)).toBeOnTheScreen());
  const [a, c] = [expect.stringMatching(/Failed$/), expect.stringMatching(/Uploading$/)];
  expect(look()).toEqual(['500 Existing', '501 Existing', a, '603 Existing', c]);
  // The tile of b is stored by now, but its upload is still open and will report the success
  // itself, which keeps it from being told twice.
  expect(onImageSuccess).not.toHaveBeenCalled();

  await end(3, unanswered);
  await waitFor(() => expect(onImageSuccess).toHaveBeenCalledTimes(1));
  storePhoto(listing, 604, 4);
  await end(4, unanswered);
  await waitFor(() => expect(onImageSuccess).toHaveBeenCalledTimes(2));
  expect(look()).toEqual(['500 Existing', '501 Existing', a, '603 Existing', '604 Existing']);
  // The one message is that of a; the lost answers of b and c were settled silently.
  expect(screen.getAllByText(unanswered.message)).toHaveLength(1);
});

test('"Try again" sends only what is not there', async () => {
  const { marketplace, listing, uploads, end } = await open(2);
  marketplace.faults.fail({ operation: 'getHostListingPhotos', status: 503 });
  pick('a', 'b');
  await end(2, unanswered);
  await end(3, unanswered);
  await waitFor(() => expect(look().filter((tile) => /Failed$/.test(tile))).toHaveLength(2));
  // The photo still has its place, so the list is asked first. As that fails as well, its fate
  // stays unknown and nothing is sent.
  act(() => photos.retryUpload(2));
  await waitFor(() => expect(look()[2]).toMatch(/Failed$/));
  // The places 2 and 3 may be taken on the server, so c has to ask for 4.
  pick('c');
  expect([...uploads.keys()]).toEqual([2, 3, 4]);
  expect(uploadPhoto).toHaveBeenCalledTimes(3);

  marketplace.faults.clear();
  storePhoto(listing, 603, 3);
  act(() => photos.retryUpload(3));
  await waitFor(() => expect(look()[3]).toBe('603 Existing'));
  // Now the list can be read and has nothing at place 2, so the photo is sent again, for the same
  // place.
  act(() => photos.retryUpload(2));
  await waitFor(() => expect(uploadPhoto).toHaveBeenCalledTimes(4));
  await end(2, 602);
  await end(4, 604);
  expect(look().slice(2)).toEqual(['602 Existing', '603 Existing', '604 Existing']);
  expect(onImageSuccess).toHaveBeenCalledTimes(3);
});

test('a photo that did not arrive is not taken for another that an order has moved to its place', async () => {
  const { marketplace, listing, end } = await open(2);
  marketplace.faults.fail({ operation: 'getHostListingPhotos', status: 503 });
  pick('a', 'b');
  await end(2, unanswered);
  await end(3, unanswered);
  await waitFor(() => expect(look().filter((tile) => /Failed$/.test(tile))).toHaveLength(2));
  marketplace.faults.clear();
  storePhoto(listing, 603, 3);
  // The uploads have to be settled before the order is saved: 603 is matched to b at place 3, and
  // then moves to 2, the place that a had asked for.
  await act(async () => void (await saveOrder()));
  expect(listing.photos.at(-1)).toMatchObject({ id: 603, index: 2 });
  expect(look()[3]).toBe('603 Existing');

  // Its old place was forgotten with the saved order, so it is sent without a look at the list.
  // Place 3 has been used, hence 4 below.
  act(() => photos.retryUpload(2));
  await waitFor(() => expect(uploadPhoto).toHaveBeenCalledTimes(3));
  expect(shownUriOf(photos.images[2] as (typeof photos.images)[number])).toBe('file:///a.png');
  await end(4, 602);
});

test('a photo that did not arrive is not taken for one that a removal has moved to its place', async () => {
  const { listing, end } = await open(3);
  pick('a', 'b');
  jest.mocked(deletePhoto).mockImplementationOnce(async () => {
    // The second arrives just before.
    storePhoto(listing, 604, 4);
    // The server closes the gap: 502 moves from 2 to 1, and 604 from 4 to 3, which is the place
    // that a had asked for.
    listing.photos = listing.photos.filter(({ id }) => id !== 501);
    for (const photo of listing.photos) if (photo.index > 1) photo.index -= 1;
    return {} as Response;
  });
  act(() => photos.removeImage(1));
  await waitFor(() => expect(listing.photos.at(-1)).toMatchObject({ id: 604, index: 3 }));
  await end(3, unanswered);
  const [a, b] = [expect.stringMatching(/Failed$/), expect.stringMatching(/Uploading$/)];
  // Without their old places, neither local tile can be matched to 604, so it shows as a tile of
  // its own until the answer for b names it.
  await waitFor(() => expect(look()).toEqual(['500 Existing', '502 Existing', a, b, '604 Existing']));
  await act(async () => photos.removeImage(4));
  // The host has removed 604 already, so this answer only drops the tile of b.
  await end(4, 604);
  expect(look()).toEqual(['500 Existing', '502 Existing', a]);
});

test('a photo that has arrived is known before a removal moves it, though its answer gets lost', async () => {
  const { listing, end } = await open(3);
  pick('a');
  storePhoto(listing, 603, 3);
  act(() => photos.removeImage(1));
  // By now the list has been read and the tile of a has become 603, because settling comes before
  // the deletion.
  await waitFor(() => expect(deletePhoto).toHaveBeenCalled());
  await end(3, unanswered);
  await waitFor(() => expect(onImageSuccess).toHaveBeenCalledTimes(1));
  // The demo server still lists 501, as the mock deletes nothing; the removed ids keep it hidden.
  expect(look()).toEqual(['500 Existing', '502 Existing', '603 Existing']);
});

test('no update restarts the app while a photo uploads', async () => {
  const { end } = await open(1);
  pick('a');
  const restart = jest.fn();
  void restartAllowed().then(restart);
  // Lets pending promises run, so that a restart allowed too early would be noticed.
  await act(async () => {});
  expect(restart).not.toHaveBeenCalled();

  await end(1, 601);
  // Would wait until the test times out if the upload had not released its hold.
  await restartAllowed();
});

test('a photo that was removed while it uploaded does not stay on the server', async () => {
  const { listing, end } = await open(1);
  pick('a');
  act(() => photos.removeImage(1));
  // There is no server id to delete by yet. The local id is remembered as removed until the upload
  // answers.
  expect(deletePhoto).not.toHaveBeenCalled();

  // A list that comes meanwhile knows nothing of that.
  setPhotos(listing, 2);
  await reload();
  expect(look()).toEqual(['500 Existing', '501 Existing']);
  // Only this answer ties 501 to the removed tile, which is then deleted on the server and dropped
  // here.
  await end(1, 501);
  expect(deletePhoto).toHaveBeenCalledWith({ listingId: listing.id, imageId: '501' });
  expect(look()).toEqual(['500 Existing']);
});

test('a photo that is removed as failed shows again if it is stored, and can be deleted', async () => {
  const { marketplace, listing, end } = await open(1);
  marketplace.faults.fail({ operation: 'getHostListingPhotos', status: 503 });
  pick('a');
  await end(1, unanswered);
  await waitFor(() => expect(look()[1]).toMatch(/Failed$/));
  marketplace.faults.clear();
  storePhoto(listing, 601, 1);
  // The lost upload still has its place, so removing the tile also loads the list, which brings
  // 601 to light.
  act(() => photos.removeImage(1));
  expect(look()).toEqual(['500 Existing']);
  await waitFor(() => expect(look()).toEqual(['500 Existing', '601 Existing']));
  await act(async () => photos.removeImage(1));
  expect(deletePhoto).toHaveBeenCalledWith({ listingId: listing.id, imageId: '601' });
});

test('a photo that the server did not delete is there again, and the host reads so', async () => {
  await open(3);
  jest.mocked(deletePhoto).mockRejectedValue(new UploadPhotoError('Please try later.', 500));
  act(() => photos.removeImage(1));
  expect(look()).toEqual(['500 Existing', '502 Existing']);

  await waitFor(() => expect(look()).toEqual(['500 Existing', '501 Existing', '502 Existing']));
  expect(screen.getByText('Please try later.')).toBeOnTheScreen();
});

test('without a connection, a photo that could not be deleted is back in its place', async () => {
  const { marketplace } = await open(3);
  marketplace.faults.fail({ operation: 'getHostListingPhotos', status: 503 });
  // No upload is open, so the deletion is tried without reading the list first. The photo then
  // returns to place 0 from memory, as reloading fails too.
  jest.mocked(deletePhoto).mockRejectedValue(new Error('No connection.'));
  act(() => photos.removeImage(0));
  expect(look()).toEqual(['501 Existing', '502 Existing']);
  await waitFor(() => expect(look()).toEqual(['500 Existing', '501 Existing', '502 Existing']));
});

test('a photo that the server showed before it answered the upload is there once, and can be removed for good', async () => {
  const { listing, end } = await open(1);
  pick('a', 'b');
  setPhotos(listing, 3);
  await reload();
  expect(look()).toEqual(['500 Existing', '501 Existing', '502 Existing']);
  act(() => photos.removeImage(1));
  // 501 was removed under its server id, so its late answer must not bring it back; that of 502
  // must not add a second tile.
  await end(1, 501);
  await end(2, 502);
  expect(look()).toEqual(['500 Existing', '502 Existing']);
});

test('a new list of the server keeps what has failed and what still uploads in its place', async () => {
  const { listing, end } = await open(1);
  pick('a');
  await end(1, refused);
  setPhotos(listing, 2);
  await reload();
  pick('b', 'c');
  await end(3, 502);
  // This puts 502 at place 2, which b has asked for. It has its own tile already, so b must stay
  // as it is.
  setPhotos(listing, 3);
  const [a, b] = [expect.stringMatching(/Failed$/), expect.stringMatching(/Uploading$/)];
  for (const comeBack of [comeToFront, reload]) {
    await comeBack();
    expect(look()).toEqual(['500 Existing', a, '501 Existing', b, '502 Existing']);
  }
});

test('a list that was asked for before a photo was removed does not bring it back', async () => {
  const { marketplace } = await open(3);
  marketplace.faults.stall({ operation: 'getHostListingPhotos' });
  act(() => photos.reloadImages());
  // The stored ids change while the list is on its way, so that answer is discarded and the list
  // asked for again.
  act(() => photos.removeImage(1));
  marketplace.faults.clear();
  await waitFor(() => expect(photos.loadingImages).toBe(false));
  expect(look()).toEqual(['500 Existing', '502 Existing']);
});

test('one photo too many goes, and the list is what the server holds, in the order that the host has given it', async () => {
  const { listing, end } = await open(2);
  act(() => void photos.setImages((images) => images.toReversed()));
  pick('a');
  setPhotos(listing, 3);
  await end(2, new UploadPhotoError('This listing has the Max number of images (30).', 400));
  // The tile of a is dropped and the list loaded anew: the host's reversed order stays, and 502,
  // unknown so far, comes last.
  await waitFor(() => expect(look()).toEqual(['501 Existing', '500 Existing', '502 Existing']));
  expect(screen.getByText(MAX_IMAGES_TOAST_MESSAGE)).toBeOnTheScreen();
});

test('photos that were sorted elsewhere come in that order, until the host sorts them here', async () => {
  const { listing } = await open(2);
  listing.photos.reverse();
  await comeToFront();
  await waitFor(() => expect(look()).toEqual(['501 Existing', '500 Existing']));

  act(() => void photos.setImages((images) => images.toReversed()));
  // The server now says 502, 501, 500, but the host has sorted here, so only the new photo is
  // taken over, at the end.
  setPhotos(listing, 3);
  listing.photos.reverse();
  await comeToFront();
  await waitFor(() => expect(look()).toEqual(['500 Existing', '501 Existing', '502 Existing']));
});

test('an upload ends in the listing that it began with, and not after a sign-out', async () => {
  const { listing, other, end } = await open(1);
  pick('a', 'b');
  await load(other);
  const before = look();
  expect(before[0]).toMatch(/Existing$/);
  await end(1, 601);
  expect(look()).toEqual(before);
  // The demo server was not given 601, so only the stored 500 and the pending b are checked.
  await load(listing);
  expect(look()).toContain('500 Existing');
  expect(look().at(-1)).toMatch(/Uploading$/);

  act(() => handleLogout());
  await end(2, 602);
  expect(imagesOf(listing.id)).toEqual([]);
});
