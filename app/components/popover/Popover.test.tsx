/*
 * Checks the popover's timing through its handle, on a fake clock, and the arithmetic of
 * `placeBubble` by itself, as a plain function.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import { Popover, type PopoverHandle } from './Popover';
import { placeBubble } from './placeBubble';

/**
 * Longer than the 150 that `Popover` gives its fade, so the bubble is gone afterwards.
 */
const FADED = 300;
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

test('it stays as long as the latest call says', async () => {
  const popover = createRef<PopoverHandle>();
  render(
    <Popover ref={popover} content="2 hour min.">
      <Text>9:30</Text>
    </Popover>,
  );
  const isShown = () => !!screen.queryByText('2 hour min.');
  expect(isShown()).toBe(false);

  // The second call comes at 400 ms and moves the end from 500 to 900: still shown at 800, closing
  // by 1000.
  act(() => popover.current?.show(500));
  await pass(400);
  act(() => popover.current?.show(500));
  await pass(400);
  expect(isShown()).toBe(true);
  await pass(200);
  await pass(FADED);
  expect(isShown()).toBe(false);

  // Without a duration no timer is set, so only the next toggle closes it.
  act(() => popover.current?.toggle());
  await pass(5000);
  expect(isShown()).toBe(true);
  act(() => popover.current?.toggle());
  await pass(FADED);
  expect(isShown()).toBe(false);
});

// In the middle, the centre is 165 + 30 = 195 and the reach 195 - 16 = 179, hence left 195 - 179 -
// 165 = -149 and width 358. At the left, the centre 50 is below 390 / 4, and 390 - 16 - 20 leaves
// 354.
test.each([
  ['the middle', 165, { left: -149, width: 358, alignItems: 'center' }],
  ['the left edge', 20, { left: 0, width: 354, alignItems: 'flex-start' }],
  ['the right edge', 310, { right: 0, width: 354, alignItems: 'flex-end' }],
])('at %s of the window it stays within it', (_, x, place) => {
  expect(placeBubble({ x, width: 60 }, 390, 16)).toEqual(place);
});
