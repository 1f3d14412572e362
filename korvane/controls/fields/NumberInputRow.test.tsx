import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { NumberInputRow } from './NumberInputRow';

const getBox = () => screen.getByLabelText('Adults');

function renderRow(value: number) {
  const onChange = jest.fn();
  const props = { title: 'Adults', showPlusMinus: true, min: 1, onChange };
  render(<NumberInputRow {...props} value={value} />);
  return {
    onChange,
    setValue: (next: number) => screen.rerender(<NumberInputRow {...props} value={next} />),
  };
}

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

test('plus starts from the value, not from unconfirmed text, and shows its result at once', async () => {
  const { onChange, setValue } = renderRow(1);
  expect(screen.getByRole('button', { name: 'Decrease Adults' })).toBeDisabled();

  fireEvent.changeText(getBox(), '40');
  await userEvent.press(screen.getByRole('button', { name: 'Increase Adults' }));
  expect(onChange.mock.calls).toEqual([[2]]);
  expect(getBox()).toHaveDisplayValue('2');

  setValue(9);
  expect(getBox()).toHaveDisplayValue('9');
});

test('a value beyond the bounds is brought inside by one press', async () => {
  const { onChange } = renderRow(1005);

  await userEvent.press(screen.getByRole('button', { name: 'Decrease Adults' }));

  expect(onChange.mock.calls).toEqual([[999]]);
});
