/*
 * Checks the arithmetic and the plural of the counter, and that it is absent without a limit.
 */
import { render, screen } from '@testing-library/react-native';
import { TextInput } from './TextInput';

// The duck has a length of 2, since JavaScript counts UTF-16 units, so a limit of 3 leaves 1.
test.each([
  [undefined, '3 characters remaining'],
  ['🦆', '1 character remaining'],
  ['Hey', '0 characters remaining'],
])('counts what is left beyond %s', (value, counter) => {
  render(<TextInput maxLength={3} value={value} />);
  expect(screen.getByText(counter)).toBeOnTheScreen();
});

test.each([undefined, 0])('has no counter with a limit of %s', (maxLength) => {
  render(<TextInput maxLength={maxLength} value="Hey" />);
  expect(screen.queryByText(/remaining/)).toBeNull();
});
