/*
 * Feeds the toggle layout events with chosen widths, then reads the pill's style and the targets
 * of the slides it starts. No real layout happens in these tests, so without `layOut` there is no
 * pill.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';
import { SliderToggle } from './SliderToggle';
import { SlidingPill } from './SlidingPill';

const OPTIONS = [
  { label: 'Specific', value: 'specific' },
  { label: 'Flexible', value: 'flexible' },
];

const onValueChange = jest.fn();
const timing = jest.spyOn(Animated, 'timing');

const toggle = (value: string) => (
  <SliderToggle testID="mode" options={OPTIONS} selectedValue={value} onValueChange={onValueChange} />
);
const layOut = (width: number) =>
  fireEvent(screen.getByTestId('mode'), 'layout', { nativeEvent: { layout: { width } } });
/**
 * Looks inside the pill for the host view, whose style holds the animated offset as a plain
 * number.
 */
const getPillStyle = () =>
  StyleSheet.flatten(
    screen.UNSAFE_getByType(SlidingPill).find((node) => typeof node.type === 'string').props.style,
  );
const getSlides = () => timing.mock.calls.map(([, { toValue }]) => toValue);

// Clearing empties the recorded calls but leaves the spied `timing` working.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

// At 310 a pill is (310 - 8 - 2) / 2 = 150 wide and the second place starts at 150 + 2 = 152. At
// 210 it is 100 wide, hence the slide to 102, then to 0 for the first option.
test('the pill appears in its place once the track is measured, and slides only from then on', () => {
  render(toggle('flexible'));
  expect(screen.UNSAFE_queryByType(SlidingPill)).toBeNull();

  layOut(310);
  expect(getPillStyle()).toMatchObject({ width: 150, transform: [{ translateX: 152 }] });
  expect(getSlides()).toEqual([]);

  layOut(210);
  screen.rerender(toggle('specific'));
  expect(getSlides()).toEqual([102, 0]);
});

// `selectedValue` stays "specific" throughout, so the press on the other option must not move the
// pill.
test('every press is reported, and the choice stays with the owner', () => {
  render(toggle('specific'));
  layOut(310);
  fireEvent.press(screen.getByRole('radio', { name: 'Specific' }));
  fireEvent.press(screen.getByTestId('mode-flexible'));

  expect(onValueChange.mock.calls).toEqual([['specific'], ['flexible']]);
  expect(screen.getByRole('radio', { name: 'Specific' })).toBeChecked();
  expect(getSlides()).toEqual([]);
});

test('a value that no option has checks none, and leaves the pill under the first', () => {
  render(toggle('whenever'));
  layOut(310);

  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(getPillStyle().transform).toEqual([{ translateX: 0 }]);
});
