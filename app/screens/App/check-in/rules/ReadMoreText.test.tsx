/*
 * Checks when a shortened text offers its link, and that pressing the link calls `onReadMore`
 * once. The verdict comes from the last line that the layout reports.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ReadMoreText } from './ReadMoreText';

// The last case has 51 letters, one more than a full line may have, so it counts as cut without
// any ellipsis.
test.each([
  ['the end of the text', 'and close the gate.', false],
  ['a cut', 'and close the ga...', true],
  // What an ellipsis has swallowed is there as blanks without a width.
  ["a cut by Android's own ellipsis", 'and close the ga…\uFEFF\uFEFF', true],
  ['all that found no place', 'and close the gate, which has a spring, behind you.', true],
])('the last line is %s', (_, text, hasLink) => {
  const readMore = jest.fn();
  render(<ReadMoreText onReadMore={readMore}>Shower first</ReadMoreText>);
  fireEvent(screen.getByText('Shower first'), 'textLayout', { nativeEvent: { lines: [{ text }] } });

  const link = screen.queryByText('Read more');
  expect(!!link).toBe(hasLink);
  if (link) fireEvent.press(link);
  expect(readMore).toHaveBeenCalledTimes(hasLink ? 1 : 0);
});
