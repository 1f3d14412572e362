/*
 * Renders the popup with an empty title and a picture, then presses the button by its default
 * label; [[]] means one call with no arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { InfoPopup } from './InfoPopup';

test('an announcement is told and acknowledged, with a picture in place of its icon', () => {
  const onPress = jest.fn();
  render(<InfoPopup title="" image="megaphone.png" onPress={onPress} />);
  expect(screen.getByRole('heading')).toHaveTextContent('');
  expect(screen.getByRole('image')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Great!' }));
  expect(onPress.mock.calls).toEqual([[]]);
});
