/*
 * Drives the slider through raw touch events and accessibility actions and compares the values it
 * reports. The layout event must come before any touch, because touches are turned into values by
 * the measured track length. The `value` prop stays as it was throughout, so successive reports
 * within one swipe come from the drag's own state.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Slider, type SliderProps } from './Slider';

/** A track of 0 to 200, one point a unit. */
function setUp(props: SliderProps) {
  const onValueChange = jest.fn();
  render(<Slider maximumValue={200} step={10} {...props} onValueChange={onValueChange} testID="slider" />);
  const send = (name: string, nativeEvent: object) =>
    fireEvent(screen.getByTestId('slider'), name, { nativeEvent });
  // The thumbs' middles travel the width less one thumb: 228 - 28 = 200 points for 200 units.
  send('layout', { layout: { width: 228 } });

  // Takes places in units of value. The 14 is half a thumb, which the slider takes off again to
  // find the value under the finger.
  const swipe = ([from = 0, ...stops]: number[], dy = 0) => {
    send('responderGrant', { locationX: from + 14, pageX: from, pageY: 0 });
    for (const pageX of stops) send('responderMove', { pageX, pageY: dy });
    send('responderRelease', { pageX: stops.at(-1) ?? from, pageY: dy });
  };
  return { swipe, reports: () => onValueChange.mock.calls.map(([value]) => value) };
}

// In the first case 71 snaps to 70, 73 snaps to 70 again and isn't reported, and 400 is held at
// 200. With steps of 30, a least distance of 1 is rounded up to 30, so the low thumb stops at 90 -
// 30 = 60. In the last case the dragged thumb passes 100 and becomes the high one, so the next
// move changes the second value.
test.each<[string, SliderProps, number[], unknown[]]>([
  ['a drag reports each step once and stops at the end', { value: 50 }, [50, 71, 73, 400], [70, 200]],
  ['a thumb caught off-centre does not jump', { value: 50 }, [68, 78], [60]],
  ['a tap brings the nearer thumb', { value: [20, 180] }, [131], [[20, 130]]],
  ['the end is reached between steps', { value: 0, step: 60 }, [0, 200], [200]],
  [
    'a wide thumb has less way to go',
    { value: 0, thumb: { width: 100, render: () => null } },
    [0, 64],
    [100],
  ],
  ['fractions stay tidy', { value: 0, maximumValue: 1, step: 0.1 }, [0, 60], [0.3]],
  [
    'the least distance is kept in whole steps',
    { value: [0, 90], step: 30, minimumDistance: 1 },
    [0, 150],
    [[60, 90]],
  ],
  ['thumbs meet but do not pass', { value: [50, 100], preventOverlap: true }, [100, 0], [[50, 50]]],
  [
    'thumbs that met at the end part again',
    { value: [200, 200], preventOverlap: true },
    [205, 155],
    [[150, 200]],
  ],
  [
    'thumbs that may pass stay in order',
    { value: [50, 100] },
    [50, 120, 150],
    [
      [100, 120],
      [100, 150],
    ],
  ],
])('%s', (_, props, path, expected) => {
  const { swipe, reports } = setUp(props);
  swipe(path);
  expect(reports()).toEqual(expected);
});

// All three strokes go 60 points down. Beside the thumb, 40 sideways is less than 60 and counts as
// a scroll. On the thumb the upright part is capped at 14, so 6 sideways is too little while 40
// starts a drag.
test.each([
  ['scrolling across the track changes nothing', [150, 190], []],
  ['scrolling from a thumb changes nothing', [50, 56], []],
  ['a held thumb follows a hand that has left the track', [50, 90], [90]],
])('%s', (_, path, expected) => {
  const { swipe, reports } = setUp({ value: 50 });
  swipe(path, 60);
  expect(reports()).toEqual(expected);
});

const adjust = (name: string, actionName: string) =>
  fireEvent(screen.getByRole('adjustable', { name }), 'accessibilityAction', { nativeEvent: { actionName } });

test('a screen reader moves each thumb by a step, within the rules', () => {
  const { reports } = setUp({ value: [50, 60], minimumDistance: 10, accessibilityLabel: 'Price' });

  // Reports nothing: 60 would leave less than 10 to the other thumb, so this one is held at 50,
  // where it already was.
  adjust('Price, Minimum', 'increment');
  adjust('Price, Minimum', 'decrement');
  adjust('Price, Maximum', 'increment');

  expect(reports()).toEqual([
    [40, 60],
    [50, 70],
  ]);
});

// Both thumbs are at 60, and the stepped one is stopped by its neighbour instead of trading places
// with it.
test('stepping one thumb never moves the other', () => {
  const { reports } = setUp({ value: [60, 60] });
  adjust('Minimum', 'increment');
  expect(reports()).toEqual([]);
});

test("a screen reader hears the caller's words for a value", () => {
  setUp({ value: [50, 60], describeValue: (dollars) => `$${dollars}` });
  expect(screen.getByRole('adjustable', { name: 'Maximum' })).toHaveAccessibilityValue({ text: '$60' });
});
