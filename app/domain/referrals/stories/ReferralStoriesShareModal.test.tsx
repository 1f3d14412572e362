/*
 * Drives the share modal as a user would, by pressing buttons found by their names, while fake
 * timers stand for the waiting. openModal draws it with mocks as callbacks and returns them
 * together with a way to close it; post then goes through the reminder to the sharing itself. The
 * image events are fired by hand, so a test decides whether the pictures count as loaded. The last
 * test draws the card alone.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { ReferralStoriesPreviewCard } from './ReferralStoriesPreviewCard';
import { ReferralStoriesShareModal } from './ReferralStoriesShareModal';

/**
 * The async variant lets promises settle between timers, which the chain of awaits behind a share
 * needs to move on; act applies the state changes on the way.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

function loadPictures() {
  for (const picture of screen.UNSAFE_getAllByType(Image)) {
    fireEvent(picture, 'load');
    fireEvent(picture, 'loadEnd');
  }
}

async function openModal(isShared: boolean, giftAmount = 15) {
  const calls = {
    onCopyShareUrl: jest.fn(() => true),
    onClose: jest.fn(),
    onExecuteStoriesShare: jest.fn(async () => isShared),
  };
  const modal = (visible: boolean) => (
    <ReferralStoriesShareModal
      {...calls}
      visible={visible}
      giftAmount={giftAmount}
      shareUrl="https://lagunex.test/r"
    />
  );
  render(modal(true));
  await pass(300);
  return { ...calls, close: () => screen.rerender(modal(false)) };
}

async function post() {
  press('Share to Instagram');
  await pass(300);
  press('Copy link and continue');
}

test.each([
  ['closes once Instagram has the story', true, 1],
  ['stays open where Instagram did not take it', false, 0],
])('the modal %s', async (_, isShared, closings) => {
  const { onCopyShareUrl, onExecuteStoriesShare, onClose } = await openModal(isShared);
  loadPictures();
  await post();
  expect(screen.getByRole('button', { name: 'Preparing your story…' })).toBeDisabled();
  // The pictures were loaded before the press, so the wait ends at its first look and half a
  // second covers the frame and the capture.
  await pass(500);

  expect(onCopyShareUrl).toHaveBeenCalledTimes(1);
  expect(onExecuteStoriesShare.mock.calls).toEqual([
    [expect.objectContaining({ backgroundImage: expect.stringMatching(/^file:.*composed\.png$/) })],
  ]);
  expect(onClose).toHaveBeenCalledTimes(closings);
});

test('pictures that never load hold a story up for six seconds; one that was closed meanwhile goes nowhere', async () => {
  // An answer of false keeps the modal open after the first story, so that a second one can be
  // started from it.
  const { onExecuteStoriesShare, close } = await openModal(false);
  await post();
  await pass(5900);
  expect(onExecuteStoriesShare).not.toHaveBeenCalled();
  // 5900 + 500 = 6400 ms lies past the limit of 6000.
  await pass(500);
  expect(onExecuteStoriesShare).toHaveBeenCalledTimes(1);

  await post();
  await pass(1000);
  close();
  await pass(10_000);
  expect(onExecuteStoriesShare).toHaveBeenCalledTimes(1);
});

test('a story without its gift is not posted', async () => {
  await openModal(true, 0);
  press('Share to Instagram');
  await pass(300);
  expect(screen.getByText(/^Your friend’s gift isn’t ready yet/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Copy link and continue' })).toBeNull();
});

test('a story is ready once for each amount, and names none that is unknown', () => {
  const onAssetsLoaded = jest.fn();
  const story = (giftAmount: number) => <ReferralStoriesPreviewCard {...{ giftAmount, onAssetsLoaded }} />;
  render(story(15));
  expect(screen.getByText(/^Get \$15 for a private\s+swim #\w+$/)).toBeOnTheScreen();
  // The second round repeats events for the same amount and must not be reported again.
  loadPictures();
  loadPictures();
  expect(onAssetsLoaded).toHaveBeenCalledTimes(1);

  screen.rerender(story(0));
  expect(screen.queryByText(/private\s+swim/)).toBeNull();
  loadPictures();
  expect(onAssetsLoaded).toHaveBeenCalledTimes(2);
});
