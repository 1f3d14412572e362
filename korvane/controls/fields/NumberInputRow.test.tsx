/*
 * Types into the box, leaves it and presses the buttons, then compares the text shown with the
 * numbers reported.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { NumberInputRow } from './NumberInputRow';

const getBox = () => screen.getByLabelText('Adults');

/**
 * `onChange` is not wired back to `value`, so a number shown after typing or stepping comes from
 * the row's own text. `setValue` plays the owner that sends a new one.
 */
function renderRow(value: number) {
  const onChange = jest.fn();
  const props = { title: 'Adults', showPlusMinus: true, min: 1, onChange };
  render(<NumberInputRow {...props} value={value} />);
  return {
    onChange,
    setValue: (next: number) => screen.rerender(<NumberInputRow {...props} value={next} />),
  };
}

// Non-digits go while typing; the bounds apply on leaving. So "-0" shows "0" and settles on the
// minimum 1, and an empty box settles on 1 as well.
test.each([
  ['12a3', '123', 123],
  ['', '', 1],
  ['007', '007', 7],
  ['-0', '0', 1],
  ['5000', '5000', 999],
])('typing "%s" shows "%s", and leaving the box settles on %i', (typed, shown, settled) => {
  const { onChange } = renderRow(2);

  fireEvent.changeText(getBox(), typed);
  expect(getBox()).toHaveDisplayValue(shown);
  expect(onChange).not.toHaveBeenCalled();

  fireEvent(getBox(), 'blur');
  expect(getBox()).toHaveDisplayValue(String(settled));
  expect(onChange.mock.calls).toEqual([[settled]]);
});

// Steps count from the typed text: empty stands for 1 and gives 2, while 5000 - 1 = 4999 is cut to
// 999. The later blur reports the same number again.
test.each([
  ['12', 'Increase', 13],
  ['', 'Increase', 2],
  ['0', 'Increase', 1],
  ['5000', 'Decrease', 999],
])('with "%s" in the box, which keeps the focus, "%s" gives %i', async (typed, button, stepped) => {
  const { onChange, setValue } = renderRow(1);
  expect(screen.getByRole('button', { name: 'Decrease Adults' })).toBeDisabled();

  fireEvent(getBox(), 'focus');
  fireEvent.changeText(getBox(), typed);
  await userEvent.press(screen.getByRole('button', { name: `${button} Adults` }));
  expect(getBox()).toHaveDisplayValue(String(stepped));
  fireEvent(getBox(), 'blur');
  expect(onChange.mock.calls).toEqual([[stepped], [stepped]]);

  setValue(9);
  expect(getBox()).toHaveDisplayValue('9');
});

// 1005 - 1 = 1004 is still too high, so the row cuts it to 999.
test('a value beyond the bounds is brought inside by one press', async () => {
  const { onChange } = renderRow(1005);

  await userEvent.press(screen.getByRole('button', { name: 'Decrease Adults' }));

  expect(onChange.mock.calls).toEqual([[999]]);
});
