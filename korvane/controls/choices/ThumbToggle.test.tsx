/*
 * Presses the switch once per case and compares what it reports: the opposite of `value`, or
 * nothing when disabled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ThumbToggle } from './ThumbToggle';

// `reports` holds the arguments of the calls, flattened, so an empty list stands for no call.
test.each([
  { value: true, disabled: false, reports: [false] },
  { value: false, disabled: false, reports: [true] },
  { value: true, disabled: true, reports: [] },
])('value $value, disabled $disabled: a press reports $reports', ({ value, disabled, reports }) => {
  const onValueChange = jest.fn();
  render(
    <ThumbToggle
      accessibilityLabel="Discount"
      value={value}
      disabled={disabled}
      onValueChange={onValueChange}
    />,
  );
  fireEvent.press(screen.getByRole('switch', { name: 'Discount', checked: value, disabled }));

  expect(onValueChange.mock.calls.flat()).toEqual(reports);
});
