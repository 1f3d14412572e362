/*
 * Checks the time filter from the outside: which record a press reports, where its limits lie and
 * which title each layout shows. The mock owner never feeds a report back, so the filter keeps
 * showing the initial value throughout a test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { TimeFilter, type TimeFilterProps } from './TimeFilter';
import { DEFAULT_TIME_FILTER_VALUE, type TimeFilterValue } from './timeFilterValue';

/**
 * Returns the frozen starting record, from which the tests spread their expectations. The extra
 * props come last and may override the defaults.
 */
function show(fields: Partial<TimeFilterValue>, props?: Partial<TimeFilterProps>) {
  const value = Object.freeze({ ...DEFAULT_TIME_FILTER_VALUE, ...fields });
  const onChange = jest.fn();
  render(<TimeFilter value={value} onChange={onChange} {...props} />);
  return { value, onChange };
}

// Each row gives the control's name, the starting fields and the expected change. Pressing the
// mode already chosen still reports once, with an equal record. Pressing the selected window
// clears it to null.
test.each<[string, Partial<TimeFilterValue>, Partial<TimeFilterValue>]>([
  ['Flexible', { tolerance: '1_hour', hours: 5 }, { mode: 'flexible' }],
  ['Specific', {}, {}],
  ['± 2 hours', {}, { tolerance: '2_hours' }],
  ['More hours', { mode: 'flexible', hours: 1 }, { hours: 2 }],
  ['Fewer hours', { mode: 'flexible', hours: 12 }, { hours: 11 }],
  ['Morning', { mode: 'flexible', timeWindow: 'evening' }, { timeWindow: 'morning' }],
  ['Evening', { mode: 'flexible', timeWindow: 'evening' }, { timeWindow: null }],
])('a press on "%s" with %j changes %j and nothing else', (name, fields, change) => {
  const { value, onChange } = show(fields);
  fireEvent.press(screen.getByRole(/button|radio|checkbox/, { name }));
  expect(onChange.mock.calls).toEqual([[{ ...value, ...change }]]);
});

test.each([
  [1, 'Fewer hours'],
  [12, 'More hours'],
])('at %i hours "%s" is disabled', (hours, name) => {
  show({ mode: 'flexible', hours });
  expect(screen.getByRole('button', { name })).toBeDisabled();
});

// From 300 to 330 with a lower bound of 300, three of the four moves are refused: the start cannot
// go lower, and neither thumb may land on the other. Only moving the end up to 360 is reported.
test('the range moves by half hours within its bounds, and never closes', () => {
  const { value, onChange } = show(
    { checkInMinutes: 300, checkOutMinutes: 330 },
    { specificTimeSliderMin: 300 },
  );
  for (const thumb of screen.getAllByLabelText(/^Time, /)) {
    for (const actionName of ['decrement', 'increment']) {
      fireEvent(thumb, 'accessibilityAction', { nativeEvent: { actionName } });
    }
  }
  expect(onChange.mock.calls).toEqual([[{ ...value, checkOutMinutes: 360 }]]);
  // Still the old time, because the reported 360 was not passed back.
  expect(screen.getByLabelText('Time, Maximum')).toHaveAccessibilityValue({ text: '5:30AM' });
});

// An undefined layout makes the default parameter apply, so the middle row covers desktop.
test.each([
  ['mobile', 'evening', 'Go in the evening'],
  [undefined, 'evening', 'Start booking in the evening'],
  ['mobile', null, 'Go anytime of the day'],
] as const)('the layout %s titles the window %s "%s"', (layoutVariant, timeWindow, title) => {
  show({ mode: 'flexible', timeWindow }, { layoutVariant });
  expect(screen.getByText(title)).toBeVisible();
});
