/*
 * Drives the filter slider widgets through accessibility actions, and checks both what the labels
 * show at once and what reaches the screen later. `setUp` holds the stored value: each report is
 * recorded and rendered back into the widget, as a controlled input needs. Reports wait in a
 * `createPendingCalls` queue handed over by context, so a test can let them come due on fake
 * timers, cancel them or flush them.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { createPendingCalls } from '@/core/debounce';
import { PendingCallsContext } from '@/core/useDebouncedCall';
import type { SearchFilter } from '@/domain/search/filters/SearchFilter';
import { FilterHistogram } from '@/domain/search/widgets/FilterHistogram';
import { FilterRangeSlider } from './FilterRangeSlider';
import { FilterSlider } from './FilterSlider';
import { FilterSliderOptions } from './FilterSliderOptions';

const choice = (key: string, label: string) => ({ id: 0, key, label, description: `${label}, it says` });

const define = (changes: Partial<SearchFilter>): SearchFilter => ({
  id: 1,
  filter_key: 'price',
  type: 'RANGE_SLIDER',
  label: 'Price',
  min_value: 30,
  max_value: 300,
  display_template: '{{amount}} an hour',
  display_template_placeholder: 'amount',
  choices: [],
  ...changes,
});
const price = define({});
const length = define({ filter_key: 'length', label: 'Length' });
const privacy = define({
  label: 'Privacy',
  choices: [choice('any', 'Any'), choice('private', 'Private'), choice('', 'None')],
});

/** Plays the screen, which stores what a widget reports. */
function setUp<Value>(
  initial: Value,
  draw: (value: Value, onValueUpdated: (value: Value) => void) => ReactNode,
) {
  const reports: Value[] = [];
  // Created once outside `show`, so that every rerender gets the same queue and the test can
  // cancel or flush what the widget has put there.
  const pending = createPendingCalls();
  const store = (value: Value) => screen.rerender(show(value));
  const show = (value: Value) => (
    <PendingCallsContext value={pending}>
      {draw(value, (next) => {
        reports.push(next);
        store(next);
      })}
    </PendingCallsContext>
  );
  render(show(initial));
  return { reports, pending, store };
}

const slide = (name: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByRole('adjustable', { name }), 'accessibilityAction', { nativeEvent: { actionName } });
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a price range opens at its top, and can be open again after it was closed', () => {
  const { reports } = setUp([100], (values, onValueUpdated) => (
    <FilterRangeSlider filter={price} values={values} onValueUpdated={onValueUpdated} />
  ));
  expect(screen.getByText('300+ an hour')).toBeOnTheScreen();

  slide('Price, Maximum', 'decrement');
  slide('Price, Maximum', 'decrement');
  // 300 stands at position 24, as the root of 600 is about 24.5; two steps down is 22, worth 22² /
  // 2 = 242.
  expect(screen.getByText('242 an hour')).toBeOnTheScreen();
  wait(99);
  expect(reports).toEqual([]);
  wait(1);
  expect(reports).toEqual([[100, 242]]);

  slide('Price, Maximum', 'increment');
  slide('Price, Maximum', 'increment');
  wait(100);
  // Back at the top, the maximum is left out of the report: `[100]` means no upper limit.
  expect(reports).toEqual([[100, 242], [100]]);
});

test('another range keeps both ends, and a thumb that stayed its exact value', () => {
  const { reports } = setUp([30, 100], (values, onValueUpdated) => (
    <FilterRangeSlider filter={length} values={values} onValueUpdated={onValueUpdated} />
  ));
  slide('Length, Minimum', 'increment');
  wait(100);
  // 30 stands at position 8, and position 9 is worth 40.5, rounded to 41. The untouched 100 would
  // come back as 98 if it were recomputed from its position, 14.
  expect(reports).toEqual([[41, 100]]);
  expect(screen.getByText('100 an hour')).toBeOnTheScreen();
});

test.each([
  ['before the drag is reported', 0],
  ['after it is stored', 100],
])('the labels follow a screen that resets its filters %s', (_, ms) => {
  const { pending, store } = setUp([50, 200], (values, onValueUpdated) => (
    <FilterRangeSlider filter={length} values={values} onValueUpdated={onValueUpdated} />
  ));
  slide('Length, Maximum', 'increment');
  wait(ms);
  expect(screen.queryByText('200 an hour')).toBeNull();

  act(() => pending.cancel());
  // In the first case these numbers equal the ones already stored, so a widget that looked for
  // changed numbers alone could keep showing the dragged 221.
  store([50, 200]);
  expect(screen.getByText('200 an hour')).toBeOnTheScreen();
});

test('a number is said by its thumb', () => {
  // With no number stored, the thumb starts at the minimum: 30, 31, 32.
  const { reports } = setUp(Number.NaN, (value, onValueUpdated) => (
    <FilterSlider filter={price} value={value} onValueUpdated={onValueUpdated} />
  ));
  slide('Price', 'increment');
  slide('Price', 'increment');
  expect(screen.getByText('32 an hour')).toBeOnTheScreen();
  wait(100);
  expect(reports).toEqual([32]);
});

test('a choice without a key cannot be made', () => {
  const { reports } = setUp('any', (value, onValueUpdated) => (
    <FilterSliderOptions filter={privacy} value={value} onValueUpdated={onValueUpdated} />
  ));
  slide('Privacy', 'increment');
  wait(100);
  // The next choice has an empty key, so this step must neither report nor move the label.
  slide('Privacy', 'increment');
  wait(100);
  expect(reports).toEqual(['private']);
  expect(screen.getByText('Private')).toBeOnTheScreen();
  expect(screen.getByText('Private, it says')).toBeOnTheScreen();
});

test.each([
  ['10', '10 miles'],
  ['44', '50 miles'],
  ['80', '50 miles'],
  ['0', '1 mile'],
  ['', '1 mile'],
])('a distance of "%s" stands at "%s"', (value, label) => {
  // 44 is nearer to 50 than to 10, 80 lies beyond the last choice, and 0 and an empty value both
  // land on the first.
  const choices = [choice('1', '1 mile'), choice('10', '10 miles'), choice('50', '50 miles')];
  setUp(value, (stored, onValueUpdated) => (
    <FilterSliderOptions filter={define({ choices })} value={stored} onValueUpdated={onValueUpdated} />
  ));
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test("the screen's button gets the price that was just dragged", () => {
  const { reports, pending } = setUp([30, 299], (values, onValueUpdated) => (
    <FilterHistogram filter={price} values={values} onValueUpdated={onValueUpdated} />
  ));
  // Here a step is worth 1: 30 becomes 31, and 299 becomes 300, the open top, which the report
  // leaves out.
  slide('Price, Minimum', 'increment');
  slide('Price, Maximum', 'increment');
  expect(screen.getByText('300+ an hour')).toBeOnTheScreen();

  act(() => pending.flush());
  // Outlasts the usual delay, to show that flushed calls are not made a second time.
  wait(100);
  expect(reports).toEqual([[31]]);
});
