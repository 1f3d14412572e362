/*
 * Checks what a press on the row's button sets off, and that the button is gone without an action.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { haptics } from '@/platform/haptics';
import { EditTab } from './EditTab';

test('ticks, then opens the editing; without an action it has no button', async () => {
  // The haptic and the callback write to one list, so its contents prove their order too.
  const happened: string[] = [];
  jest.spyOn(haptics, 'trigger').mockImplementation((effect) => void happened.push(effect));
  render(<EditTab title="Guests" onPress={() => happened.push('edit')} />);

  await userEvent.press(screen.getByRole('button', { name: 'Change, Guests' }));
  expect(happened).toEqual(['impactLight', 'edit']);

  screen.rerender(<EditTab title="Guests" onPress={null} />);
  expect(screen.queryByRole('button')).toBeNull();
});
