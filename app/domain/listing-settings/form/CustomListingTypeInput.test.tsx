/*
 * Checks how the field for a listing's own type name reads and writes `customListingType` in the
 * host settings store: which text it starts from, when a typed text reaches the store, and that
 * one text is written once. The store outlives a test and the timers are faked, so each test
 * begins with a reset store and moves the clock by itself.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { hostSettingsStore } from '@/core/onboarding/hostSettingsStore';
import { CustomListingTypeInput } from './CustomListingTypeInput';

const input = () => screen.getByLabelText('What type of space do you have?');
const stored = () => hostSettingsStore.getState().customListingType;

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  hostSettingsStore.getState().reset();
});
afterEach(() => jest.useRealTimers());

test.each([
  [undefined, 'Barn'],
  ['', ''],
  ['Cabin', 'Cabin'],
])('with %p in the store it starts from %p, and ignores later changes', (inStore, shown) => {
  hostSettingsStore.setState({ customListingType: inStore });
  render(<CustomListingTypeInput customListingType="Barn" />);

  hostSettingsStore.setState({ customListingType: 'Loft' });
  screen.rerender(<CustomListingTypeInput customListingType="Shed" />);

  expect(input()).toHaveDisplayValue(shown);
});

test('writes the whole text once the typing pauses', () => {
  render(<CustomListingTypeInput />);
  fireEvent.changeText(input(), 'Cab');
  jest.advanceTimersByTime(150);
  fireEvent.changeText(input(), 'Cabin ');

  // The second change began the 200 ms anew: at this point 349 ms have passed since 'Cab', and
  // still nothing is written.
  jest.advanceTimersByTime(199);
  expect(stored()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(stored()).toBe('Cabin ');
});

test.each([
  ['loses the focus', () => fireEvent(input(), 'blur')],
  ['leaves', () => screen.unmount()],
])('writes at once when it %s, and not again', (_case, moveOn) => {
  render(<CustomListingTypeInput />);
  fireEvent.changeText(input(), 'Cabin');

  moveOn();
  expect(stored()).toBe('Cabin');

  // The store is emptied so that a timer left running would show itself by writing 'Cabin' a
  // second time.
  hostSettingsStore.getState().reset();
  jest.advanceTimersByTime(200);
  expect(stored()).toBeUndefined();
});
