/*
 * Finds the row by role, name and checked state at once, so a wrong label or a lost state fails
 * before the press is counted.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { MenuSelector } from './MenuSelector';

test('a row is named after its group, tells its state and reports a press', async () => {
  const onPress = jest.fn();
  render(<MenuSelector variant="pool-and-spa" selected onPress={onPress} />);
  await userEvent.press(screen.getByRole('radio', { name: 'Pool and spa', checked: true }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
