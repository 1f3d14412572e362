/*
 * Checks the score from three sides: the label and colours read from a value, the geometry of the
 * arc, and the component as a screen reader or a finger meets it. The first two call the plain
 * functions, so their numbers hold without rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { colors } from '../tokens/colors';
import { BookabilityScore, type BookabilityScoreProps } from './BookabilityScore';
import { getSegments, getValueAt, measureGauge } from './gauge';
import { readScore } from './scoreRanges';

// The values sit at the edges of the bands. 83.4 lies between two whole bounds and must still get
// a label, that of the lower band.
test.each([
  [40, 'At risk'],
  [41, 'Needs work'],
  [60, 'Needs work'],
  [61, 'Decent score'],
  [76, 'Great score'],
  [83.4, 'Great score'],
  [84, 'Excellent score'],
])('a score of %d reads "%s"', (value, label) => {
  expect(readScore({ value }).label).toBe(label);
});

test('a status outweighs the band of the value, and a label of the caller both', () => {
  const ranges = [{ min: 0, max: 5, label: 'Few', color: '#123456' }];
  expect(readScore({ value: 3, ranges })).toMatchObject({ label: 'Few', color: '#123456' });
  expect(readScore({ value: 3, ranges, status: 'AT_RISK' })).toEqual({
    label: 'At risk',
    color: colors['red-500'],
    solidColor: colors['red-500'],
    labelIcon: 'circle-warning',
  });
  // The caller's label replaces the words alone; the colour is still that of the band.
  expect(readScore({ value: 90, fallbackLabel: 'Yours' })).toMatchObject({
    label: 'Yours',
    solidColor: colors['score-excellent-end'],
  });
});

test.each<[Partial<BookabilityScoreProps>, string]>([
  [{ value: 130 }, '100 out of 100, Excellent score'],
  [{ value: -4 }, '0 out of 100, At risk'],
  [{ value: 72, fallbackLabel: 'Your score' }, '72 out of 100, Your score'],
])('%j is told as "%s"', (props, name) => {
  // The 0 only satisfies the required prop, as the value of each row is spread after it.
  render(<BookabilityScore value={0} {...props} />);
  expect(screen.getByRole('img', { name })).toBeOnTheScreen();
});

test('the track is cut into even pieces, and a small gauge keeps room around its arc', () => {
  // Four pieces of 42 degrees and three gaps of 14 make up the 210 degrees from 165 to 375.
  expect(getSegments(4)).toEqual([
    [165, 207],
    [221, 263],
    [277, 319],
    [333, 375],
  ]);
  expect(getSegments(1)).toEqual([[165, 375]]);
  expect([measureGauge(1).radius, measureGauge(0.5).radius]).toEqual([74, 31]);
  expect(measureGauge(1).height).toBeCloseTo(151.95, 1);
});

// Angles grow clockwise from the right, so 270 is the top and 15 is the same direction as 375, the
// end of the arc. In the open part below, 60 is nearer to the end and gives 100; from 90, straight
// down, the start wins.
test.each([
  [165, 0],
  [270, 50],
  [15, 100],
  [60, 100],
  [90, 0],
  [120, 0],
])('a finger at %d degrees means %d', (angle, value) => {
  // At scale 1 the centre lies at 100, 100, and `getValueAt` wants the distance from it.
  const { x, y } = measureGauge(1).pointAt(angle);
  expect(getValueAt(x - 100, y - 100, { scaleMin: 0, scaleMax: 100 })).toBe(value);
});

test('a drag reports the value under the finger, however large the gauge is laid out', () => {
  const onChange = jest.fn();
  render(<BookabilityScore value={10} draggable onChange={onChange} testID="gauge" />);
  const gauge = screen.getByTestId('gauge');
  // On a gauge laid out at half its size this is the top of the arc: 50 of 100 across becomes 0
  // from the centre, and 13 of 76 down becomes about 74 above it, the radius.
  const touch = { nativeEvent: { locationX: 50, locationY: 13 } };
  // No layout has been reported yet, so the touch cannot be scaled and must not report a value.
  fireEvent(gauge, 'responderGrant', touch);
  expect(onChange).not.toHaveBeenCalled();

  fireEvent(gauge, 'layout', { nativeEvent: { layout: { width: 100, height: 76 } } });
  fireEvent(gauge, 'responderMove', touch);
  expect(onChange.mock.calls).toEqual([[50]]);
});
