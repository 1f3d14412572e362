/*
 * Gives the card a title alone, then checks that the description and button keep their default
 * texts and that one press calls the handler once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AnnounceToFans } from './AnnounceToFans';

test('a given text replaces only its own default', () => {
  const onCta = jest.fn();
  render(<AnnounceToFans title="Spread the word" onCta={onCta} />);
  expect(screen.getByText('Spread the word')).toBeOnTheScreen();
  expect(screen.getByText(/^Send a personal note/)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Announce to fans' }));
  expect(onCta).toHaveBeenCalledTimes(1);
});
