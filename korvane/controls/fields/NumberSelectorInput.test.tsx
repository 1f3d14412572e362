/*
 * Covers the counter in both modes: keeping its own number, and showing one that its owner holds.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { NumberSelectorInput } from './NumberSelectorInput';

const getButton = (name: string) => screen.getByRole('button', { name });

// Three presses give two reports: 1 goes to 2, then 3, where the button is disabled.
test('without a value it counts by itself, from one bound to the other', async () => {
  const onChange = jest.fn();
  render(<NumberSelectorInput min={1} max={3} numberLabel="chairs" onChange={onChange} />);
  expect(getButton('Decrease chairs')).toBeDisabled();

  for (let press = 0; press < 3; press++) await userEvent.press(getButton('Increase chairs'));

  expect(onChange.mock.calls).toEqual([[2], [3]]);
  expect(screen.getByText('3')).toBeOnTheScreen();
});

// Nobody updates `value`, so 1005 stays on show. The step goes to 1004, not straight to the
// maximum 999.
test('a given value stays until its owner changes it, and walks back from beyond a bound', async () => {
  const onChange = jest.fn();
  render(<NumberSelectorInput value={1005} onChange={onChange} />);
  expect(getButton('Increase')).toBeDisabled();

  await userEvent.press(getButton('Decrease'));

  expect(onChange.mock.calls).toEqual([[1004]]);
  expect(screen.getByText('1005')).toBeOnTheScreen();
});
