/*
 * Checks through `OutlineGlyphIcon` how a glyph presents itself to assistive tools, as a button,
 * an image or mere decoration.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { OutlineGlyphIcon } from './OutlineGlyphIcon';

test.each([
  [undefined, 'Close'],
  ['Hide this notice', 'Hide this notice'],
])('a pressable glyph with the label %s is a button named "%s"', (label, name) => {
  const onPress = jest.fn();
  render(<OutlineGlyphIcon name="close" onPress={onPress} accessibilityLabel={label} />);

  fireEvent.press(screen.getByRole('button', { name }));

  expect(onPress).toHaveBeenCalledTimes(1);
});

test('any other glyph is decoration, unless it has a label', () => {
  render(<OutlineGlyphIcon name="camera" testID="camera" />);
  // The glyph is still drawn; the query passes over it because it is `aria-hidden`.
  expect(screen.queryByTestId('camera')).toBeNull();

  screen.rerender(<OutlineGlyphIcon name="camera" aria-label="Has photos" />);
  expect(screen.getByRole('img')).toHaveAccessibleName('Has photos');
});
