/*
 * Runs both versions of the video tour screen against a sandbox marketplace, with a fake clock and
 * an upload that ends when the test says so. A test opens a screen with open, chooses a film with
 * pick, ends the upload with end and moves time on with pass, then checks what the host sees, what
 * the server was asked and which events went out. Uploads are kept outside the screens, per
 * listing, so they outlive an unmounted screen. That is tested here on purpose, and it is why the
 * latest upload for listing 1 is cancelled after each test.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { players, VideoView } from '@testing/video';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { markSessionEnded } from '@/core/lateAnswers/watchSession';
import { uploadVideo } from '@/domain/listing-photos/listingMedia';
import { imagePicker } from '@/platform/imagePicker';
import { simulator } from '@/platform/simulator';
import { listingById } from '../../../../../sandbox/data/lookups';
import { shifted } from '../../../../../sandbox/data/time';
import { VIDEO_PREPARATION } from '../../../../../sandbox/video-tours/videoTours';
import type { SandboxOptions } from '../../../../../testing/connectToSandbox';
import { ListingVideosScreen } from './ListingVideosScreen';
import { ListingVideosScreenV2 } from './ListingVideosScreenV2';
import { latestVideoUpload } from './videoUploads';

jest.mock('@/domain/listing-photos/listingMedia', () => ({ uploadVideo: jest.fn() }));

const ERROR = "We couldn't upload your video, try again.";
const PROCESSING = /^Your video is being processed/;
const Stack = createNativeStackNavigator();

/**
 * Advancing inside act lets React apply the updates that the timers and their promises cause
 * before the next expectation runs.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

async function open(Screen: ComponentType, answers?: SandboxOptions['answers']) {
  // Both do nothing until uploadVideo is called, and each later call replaces them, so end acts on
  // the newest upload.
  let store = () => {};
  let fail = () => {};
  jest.mocked(uploadVideo).mockImplementation(
    ({ signal }) =>
      new Promise((resolve, reject) => {
        // An abort rejects in the same way as a lost connection. It is send in videoUploads.ts
        // that tells the two apart, by looking at the signal afterwards.
        fail = () => reject(new Error('Offline'));
        signal?.addEventListener('abort', fail);
        // Calling this after an abort still puts the video on the listing, while resolve no longer
        // has an effect. That is how a test plays a file that reached the server although the app
        // had given it up.
        store = () => {
          // app and listing are assigned further down, which works because this runs only once a
          // test ends an upload, after open has returned.
          const readyAt = shifted(app.marketplace.now(), VIDEO_PREPARATION);
          listing.newVideo = { id: 900, playbackPath: '/media/new.mp4', readyAt };
          resolve({ success: true });
        };
      }),
  );

  const app = await renderWithApp(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Video" component={Screen} initialParams={{ listingId: '1' }} />
    </Stack.Navigator>,
    { as: 'host', answers },
  );
  const listing = listingById(app.marketplace.world, 1);
  await pass(500);
  return {
    ...app,
    listing,
    // Ending the upload inside an async act also lets the promise chain behind it run, so the
    // screen has the outcome when end resolves.
    end: (outcome: 'stored' | 'failed') => act(async () => (outcome === 'stored' ? store() : fail())),
  };
}

/**
 * The label differs between the screens: "Upload video" in V2, "Upload a video" in the other.
 * Duration is in milliseconds, so the default is a film of 8 seconds, well within the limit of 5
 * minutes.
 */
async function pick(label: string, { duration = 8000, size = 1000 } = {}) {
  simulator.set({
    pickedMedia: [{ path: 'file:///tour.mp4', mime: 'video/mp4', size, duration, width: 16, height: 9 }],
  });
  await settleAfter(() => press(label));
  await settleAfter(() => press('Upload from gallery'));
}

beforeEach(() => {
  // These two stay real, so code that waits on them goes on without the clock being advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.mocked(uploadVideo).mockReset();
});
afterEach(() => {
  // Otherwise the next test would find this upload still running.
  latestVideoUpload('1')?.cancel();
  jest.useRealTimers();
});

test('a video goes up, is prepared, and only then can be played and saved', async () => {
  const track = watchEvents();
  const { end, sent } = await open(ListingVideosScreenV2);
  await pass(20_000);
  // With no video and no upload there is nothing to wait for, so 20 seconds bring no second
  // request.
  expect(sent('getListingVideo')).toHaveLength(1);

  await pick('Upload video');
  expect(screen.getByRole('progressbar', { name: 'Uploading video...' })).toBeOnTheScreen();
  // The upload is still open at this point, so the change of words comes from the time that has
  // passed and not from an answer.
  await pass(7000);
  expect(screen.getByRole('progressbar', { name: PROCESSING })).toBeOnTheScreen();

  // The sandbox counts the preparation from this moment. After 7 seconds the video is not ready
  // and "Save" stays disabled; 10 more are enough.
  await end('stored');
  await pass(7000);
  expect(screen.getByRole('button', { name: 'Save' })).toBeDisabled();
  await pass(10_000);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(screen.getByTestId('video')).toHaveProp('nativeControls', true);
  expect(screen.getByRole('button', { name: 'Save' })).toBeEnabled();
  // The tip to film the space is out of date now, even for a host who leaves without pressing "Save".
  expect(sent('performanceTips')).toHaveLength(1);

  // Once the video is ready the screen stops asking, so the count must not grow in another 20
  // seconds.
  const asked = sent('getListingVideo').length;
  await pass(20_000);
  expect(sent('getListingVideo')).toHaveLength(asked);
  expect(track.mock.calls).toEqual([
    ['hostPressedUploadVideoTour', { listingId: 1 }],
    ['hostVideoTourUploadSuccess', { listingId: 1 }],
  ]);
});

test('a video that is deleted on its way never gets to the guests', async () => {
  const { end, listing, sent } = await open(ListingVideosScreenV2);
  await pick('Upload video');
  await pass(1000);
  await settleAfter(() => press('Delete video'));
  expect(screen.getByRole('button', { name: 'Upload video' })).toBeOnTheScreen();

  // The whole video had reached the server before the deletion.
  await end('stored');
  // The video is on the server although the upload was cancelled, so the deletion has to be
  // repeated.
  expect(listing.newVideo).toBeDefined();
  await pass(10_000);
  expect(listing.newVideo).toBeUndefined();
  // One removal is not enough here, because the video turned up on the server after the host had
  // pressed delete.
  expect(sent('removeListingVideo')).toHaveLength(2);
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('an upload that was stopped leaves nothing to delete, so a no to that is no failure', async () => {
  // The same refusal does show an error when the server really has a video, as a later test
  // checks. Here an upload was stopped instead.
  await open(ListingVideosScreenV2, { removeListingVideo: { succeeded: false } });
  await pick('Upload video');
  await settleAfter(() => press('Delete video'));
  expect(screen.getByRole('button', { name: 'Upload video' })).toBeOnTheScreen();
  expect(screen.queryByText('Error deleting video')).toBeNull();
});

test('an example opens in full screen once it has a picture, and a failure ends that', async () => {
  const enter = jest.spyOn(VideoView.prototype, 'enterFullscreen');
  const exit = jest.spyOn(VideoView.prototype, 'exitFullscreen');
  await open(ListingVideosScreenV2);
  press('Host tour example');
  await pass(100);
  // Without a first frame isReady stays false, and the effect in useNativeFullScreen returns
  // before it asks for an animation frame.
  expect(enter).not.toHaveBeenCalled();

  // The player is hidden from accessibility, so the query has to include hidden elements. The 100
  // ms that follow leave room for the two nested animation frames.
  fireEvent(screen.getByTestId('video', { includeHiddenElements: true }), 'firstFrameRender');
  await pass(100);
  expect(enter).toHaveBeenCalledTimes(1);

  const [player] = players.values();
  act(() => player?.emit('statusChange', { status: 'error', error: { message: 'Not found' } }));
  // Leaving full screen comes first, since the toast would otherwise be covered; then the player
  // is unmounted, which the last line checks.
  expect(exit).toHaveBeenCalled();
  expect(screen.getByText('Not found')).toBeOnTheScreen();
  expect(screen.queryByTestId('video', { includeHiddenElements: true })).toBeNull();
});

test('what is too long or too large is named, and stays on the phone', async () => {
  await open(ListingVideosScreen);
  // 360,000 ms are 6 minutes, over the limit of 5, while 1000 bytes are far below 250 MB. So just
  // the line about the duration turns red.
  await pick('Upload a video', { duration: 360_000 });
  expect(screen.getByText(ERROR)).toBeOnTheScreen();
  expect(screen.getByText('5 minute maximum')).toHaveStyle({ color: '#CF3030' });
  expect(screen.getByText('250 MB maximum')).not.toHaveStyle({ color: '#CF3030' });
  expect(uploadVideo).not.toHaveBeenCalled();
});

test('a failed upload stays failed, and a retry takes the words away', async () => {
  const { end } = await open(ListingVideosScreen);
  await pick('Upload a video');
  await pass(7000);
  await end('failed');
  // The words must survive further time on the screen, not just the moment of the failure.
  await pass(10_000);
  expect(screen.getByText(ERROR)).toBeOnTheScreen();

  // The new upload takes the failed one's place in the map, so there is no failure left to tell
  // of.
  await pick('Upload a video');
  expect(screen.queryByText(ERROR)).toBeNull();
});

test.each([
  ['failed', 1],
  ['stored', 0],
] as const)('an upload that %s after its host had left is told of %d times', async (outcome, times) => {
  const track = watchEvents();
  const { end } = await open(ListingVideosScreen);
  await pick('Upload a video');
  // Unmounting does not abort the upload, so its outcome arrives with no screen there to show it.
  await screen.unmountAsync();
  await end(outcome);

  // The server lists no video: one that was stored has been deleted since.
  for (const told of [times, 0]) {
    // The first visit tells of the failure and settles it, so the second finds nothing to tell: 1,
    // then 0. A stored upload gives 0 both times.
    await open(ListingVideosScreen);
    expect(screen.queryAllByText(ERROR)).toHaveLength(told);
    expect(screen.getByRole('button', { name: 'Upload a video' })).toBeOnTheScreen();
    await screen.unmountAsync();
  }
  // One event for the press and one for the outcome, which is reported even without a screen.
  // Opening the screen again adds none.
  expect(track).toHaveBeenCalledTimes(2);
});

test.each([
  ['goes up', ListingVideosScreen, 8000],
  ['goes up', ListingVideosScreenV2, 8000],
  ['is refused if it is too long', ListingVideosScreenV2, 360_000],
])('a film that was recorded when the phone ended the app %s', async (_, Screen, duration) => {
  const film = { path: 'file:///left.mp4', mime: 'video/mp4', size: 1000, duration, width: 16, height: 9 };
  const take = jest.spyOn(imagePicker, 'takeInterrupted').mockResolvedValueOnce([film]);
  await open(Screen);
  // The rows with a film of 8 seconds end here; the one of 6 minutes goes on to the refusal.
  if (duration === 8000) {
    expect(uploadVideo).toHaveBeenCalledWith(expect.objectContaining({ imageFileURI: film.path }));
    return;
  }
  expect(uploadVideo).not.toHaveBeenCalled();
  expect(screen.getByRole('alert')).toHaveTextContent(/5 minute maximum/);

  const choose = jest.spyOn(imagePicker, 'openPicker');
  await pick('Upload video');
  // The picker must file a film under the same key that the screen later asks for, or an
  // interrupted film would not be found. The nested array also proves that it was asked for just
  // once.
  expect(take.mock.calls).toEqual([[choose.mock.calls[0]?.[0]?.keptFor]]);
  expect(take).toHaveBeenCalledWith(expect.stringContaining('1'));
});

test('an upload of which only the answer was lost is found before the host picks another', async () => {
  let find = () => {};
  const video = { id: '5', playbackUrl: 'tour', thumbnailUrl: 'poster', isReady: true };
  const found = new Promise((resolve) => {
    find = () => resolve(video);
  });
  const { end } = await open(ListingVideosScreen, {
    // Null until an upload has been tried, then a promise that stays open until find is called. So
    // the lookup after the failure is still under way when the host presses again.
    listingVideo: () => (jest.mocked(uploadVideo).mock.calls.length ? found : null),
  });
  await pick('Upload a video');
  await end('failed');
  await settleAfter(() => press('Upload a video'));
  expect(screen.getByText('Upload from gallery')).toBeOnTheScreen();

  await settleAfter(find);
  expect(screen.getByTestId('video')).toBeOnTheScreen();
  // The sheet has to close by itself, since a pick from it would replace the video that was just
  // found.
  expect(screen.queryByText('Upload from gallery')).toBeNull();
});

test('what becomes of an upload is not told of the next user', async () => {
  const track = watchEvents();
  const { end } = await open(ListingVideosScreen);
  await pick('Upload a video');
  // The session ends while the upload runs, so its success is not reported and the press remains
  // the sole event.
  markSessionEnded();
  await end('stored');
  expect(track.mock.calls).toEqual([['hostPressedUploadVideoTour', { listingId: 1 }]]);
});

test('a video that the server keeps is still shown', async () => {
  const listingVideo = { id: '5', playbackUrl: 'tour', thumbnailUrl: 'poster', isReady: true };
  await open(ListingVideosScreen, { listingVideo, removeListingVideo: { succeeded: false } });
  await settleAfter(() => press('Delete video'));
  expect(screen.getByText('Error deleting video')).toBeOnTheScreen();
  expect(screen.getByTestId('video')).toBeOnTheScreen();
});

test.each([
  ['nothing', null],
  ['a record without an id', { id: null, playbackUrl: null, thumbnailUrl: null, isReady: false }],
])('until the server has told of a video, none can take its place; %s means none', async (_, none) => {
  let isBusy = true;
  await open(ListingVideosScreen, {
    listingVideo() {
      // As long as the lookup fails, the screen can't know whether a video exists, and offering an
      // upload could overwrite one.
      if (isBusy) throw new Error('Busy');
      return none;
    },
  });
  expect(screen.queryByRole('button', { name: 'Upload a video' })).toBeNull();

  isBusy = false;
  await settleAfter(() => press('Try again'));
  expect(screen.getByRole('button', { name: 'Upload a video' })).toBeOnTheScreen();
});
