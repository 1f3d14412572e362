/*
 * Tests the lightbox as a user meets it, by its counter, its buttons and swipes, with five photos
 * unless a test brings its own. Swipes go through the test tools of the gesture handler. The video
 * tests look up the player by its address in `players` and ask whether it is playing.
 */
import { players } from '@testing/video';
import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { ImageLightbox, type ImageLightboxProps } from './ImageLightbox';

const photos = [0, 1, 2, 3, 4].map((view) => ({ url: `https://pictures.test/${view}.jpg` }));

const Lightbox = (props: Partial<ImageLightboxProps>) => (
  <ImageLightbox visible setVisible={() => {}} images={photos} {...props} />
);

/** Flicks the page `from` to the left or, with a step of -1, to the right. */
async function swipe(from: number, step = 1) {
  // A step of 1 gives translations of -20, -40 and -60 at a velocity of -3000, and a step of -1
  // turns all the signs.
  const moves = [20, 40, 60].map((way) => ({ translationX: -way * step, velocityX: -3000 * step }));
  await act(async () => fireGestureHandler(getByGestureTestId(`page-${from}`), moves));
}

// These two stay real, so that work queued through them still runs while the timers wait to be
// advanced.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

test('counts the pages, and closes with the one that shows', async () => {
  const told = jest.fn();
  await renderAsync(<Lightbox initialIndex={3} setVisible={told} onClose={told} />);
  expect(screen.getByText('4 / 5')).toBeOnTheScreen();

  await swipe(3);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // One mock stands for both callbacks, so its calls show the order too: `setVisible(false)`, then
  // `onClose(4)`, since the swipe led from page 3 to page 4.
  expect(told.mock.calls).toEqual([[false], [4]]);
});

test('starts at initialIndex at every opening, and whenever that changes', async () => {
  await renderAsync(<Lightbox />);
  await swipe(0);
  await swipe(1);
  await screen.rerenderAsync(<Lightbox visible={false} />);
  // The slide is given 300 ms, so a second of fake time is well past it before the lightbox opens
  // again.
  await act(async () => jest.advanceTimersByTime(1000));
  await screen.rerenderAsync(<Lightbox />);
  expect(screen.getByText('1 / 5')).toBeOnTheScreen();

  // Index 9 lies beyond the five photos and ends at the last one, index 4, which counts as 5.
  await screen.rerenderAsync(<Lightbox initialIndex={9} />);
  expect(screen.getByText('5 / 5')).toBeOnTheScreen();
  expect(screen.getByLabelText('Photo 5')).toBeOnTheScreen();
});

test.each([0, 1, 3])('a video at position %i plays only while its own page shows', async (position) => {
  const images = photos.map((photo, index) => ({ ...photo, isVideo: index === position, videoUrl: 'tour' }));
  const isPlaying = () => players.get('tour')?.playing;
  await renderAsync(<Lightbox images={images} initialIndex={position} />);
  expect(isPlaying()).toBe(true);

  // Each position has a page after it, so this swipe can leave the video, and the next one comes
  // back from `position + 1`.
  await swipe(position);
  expect(isPlaying()).toBe(false);
  await swipe(position + 1, -1);
  expect(isPlaying()).toBe(true);

  await screen.rerenderAsync(<Lightbox images={images} initialIndex={position} visible={false} />);
  expect(isPlaying()).toBe(false);
});

test('a video that does not arrive can be asked for again', async () => {
  await renderAsync(<Lightbox images={[{ url: 'poster', isVideo: true, videoUrl: 'tour' }]} />);
  act(() => players.get('tour')?.emit('statusChange', { status: 'error', error: { message: 'Offline' } }));
  expect(screen.getByRole('alert')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(players.get('tour')?.playing).toBe(true);
});
