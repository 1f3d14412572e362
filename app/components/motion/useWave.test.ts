/*
 * Steps `useWave` through more than one full cycle on fake timers and compares the level of each
 * member with values worked out by hand.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useWave } from './useWave';

it('raises its members in turn, pauses, starts again, and stops when it leaves', () => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  const { result, unmount } = renderHook(() =>
    useWave({ count: 3, stagger: 150, swing: 300, pause: 350, useNativeDriver: false }),
  );
  const levelsAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    // Serialising is the only public way to read an animated value.
    return result.current.map(({ level }) => Number(JSON.stringify(level)));
  };
  // Half a digit of precision allows about 0.16 either way.
  const near = (...levels: number[]) => levels.map((level) => expect.closeTo(level, 0.5));

  expect(levelsAfter(300)).toEqual(near(1, 0.3, 0));
  expect(levelsAfter(300)).toEqual(near(0, 0.7, 1));
  // At 1100 ms in all: the last member came down at 900, and the pause runs until 1250.
  expect(levelsAfter(500)).toEqual([0, 0, 0]);
  // 1550 ms is 300 into the second cycle, so the first levels return.
  expect(levelsAfter(450)).toEqual(near(1, 0.3, 0));

  unmount();
  expect(levelsAfter(300)).toEqual([0, 0, 0]);
  jest.useRealTimers();
});
