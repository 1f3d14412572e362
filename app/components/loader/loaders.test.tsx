/*
 * Checks the loaders by what a person or a screen reader would meet: names, visibility, the back
 * button and the covered area. The skeleton tests replace `Animated.loop` with a counter, because
 * what matters there is how many loops run, not what they draw.
 */
import { setReducedMotion } from '@testing/setReducedMotion';
import { act, render, screen } from '@testing-library/react-native';
import { Animated, Dimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';
import { pressBackButton } from '@/platform/backButton';
import { LoadingText } from './LoadingText';
import { Loader } from './modal/Loader';
import { Loader as OverlayLoader } from './overlay/Loader';
import { SkeletonLoader } from './SkeletonLoader';

// The clock stands still until a test advances it. `queueMicrotask` and `nextTick` stay real, so
// work queued through them runs without that.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

it('names the modal loader by its caption, and holds the back button only while it shows', () => {
  render(<Loader loading loadingText="Saving…" />);
  expect(screen.getByRole('progressbar', { name: 'Saving…' })).toBeOnTheScreen();
  expect(pressBackButton()).toBe(true);

  screen.rerender(<Loader loadingText="Saving…" />);
  expect(screen.queryByRole('progressbar')).toBeNull();
  expect(pressBackButton()).toBe(false);
});

it('covers the window also after that has changed its size', () => {
  const inWindow = (width: number, height: number) => (
    <SafeAreaFrameContext value={{ x: 0, y: 0, width, height }}>
      <OverlayLoader loading />
    </SafeAreaFrameContext>
  );
  render(inWindow(390, 844));
  // Changes the width alone, while the new frame is also higher. The expected 900 therefore has to
  // come from the safe-area frame.
  act(() => Dimensions.set({ window: { ...Dimensions.get('window'), width: 700 } }));
  screen.rerender(inWindow(700, 900));
  expect(screen.root).toHaveStyle({ width: 700, height: 900 });
});

it('keeps a loading text from the screen reader', () => {
  render(<LoadingText loading>$45</LoadingText>);
  // The text is still rendered, but queries skip what is hidden from accessibility.
  expect(screen.queryByText('$45')).toBeNull();

  screen.rerender(<LoadingText>$45</LoadingText>);
  expect(screen.getByText('$45')).toBeVisible();
});

describe('the skeletons’ pulse', () => {
  // Starts minus stops. It is not reset between tests, so each one relies on the skeletons before
  // it having been unmounted and their loop stopped.
  let running = 0;
  const pair = (first: boolean, second: boolean) => (
    <>
      <SkeletonLoader visible={first} />
      <SkeletonLoader visible={second} />
    </>
  );
  // The pulse starts a frame late, and 20 ms is enough to pass one.
  const nextFrame = () => act(() => jest.advanceTimersByTime(20));

  beforeAll(() => {
    jest
      .spyOn(Animated, 'loop')
      .mockReturnValue({ start: () => running++, stop: () => running--, reset() {} });
  });

  it('is one loop, from the first skeleton shown to the last one hidden', () => {
    render(pair(true, true));
    nextFrame();
    expect(running).toBe(1);

    screen.rerender(pair(false, true));
    expect(running).toBe(1);
    screen.rerender(pair(false, false));
    expect(running).toBe(0);
  });

  it('never starts for a skeleton that leaves within its first frame', () => {
    // Unmounts before the clock moves, so a start left pending would show up in `nextFrame`.
    render(<SkeletonLoader />).unmount();
    nextFrame();
    expect(running).toBe(0);
  });

  it('rests under reduced motion', () => {
    render(<SkeletonLoader />);
    nextFrame();
    // The stop must come at once, without a frame, whereas the restart below needs one.
    act(() => setReducedMotion(true));
    expect(running).toBe(0);
    act(() => setReducedMotion(false));
    nextFrame();
    expect(running).toBe(1);
  });
});
