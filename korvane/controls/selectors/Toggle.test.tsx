/*
 * Checks that a toggle reports the opposite of its value, with words and without them.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Toggle } from './Toggle';

// "Yes" is already the answer here, so a toggle that reported the pressed half would give true
// instead of false.
test('a press flips it, even on the half that is chosen', async () => {
  const onValueChange = jest.fn();
  render(<Toggle value onValueChange={onValueChange} />);
  await userEvent.press(screen.getByText('Yes'));
  expect(onValueChange.mock.calls).toEqual([[false]]);
});

// With no words to read, the name has to come from `accessibilityLabel`.
test('compact, it has no words but is still a named switch', async () => {
  const onValueChange = jest.fn();
  render(<Toggle variant="compact" value={false} onValueChange={onValueChange} accessibilityLabel="Pets" />);
  await userEvent.press(screen.getByRole('switch', { name: 'Pets', checked: false }));
  expect(onValueChange.mock.calls).toEqual([[true]]);
  expect(screen.queryByText(/Yes|No/)).toBeNull();
});
