/*
 * Checks both what a marked description reads as and how its marked runs look. Each run is looked
 * up by its whole text, so it passes only if the run is a text element of its own.
 */
import { render, screen } from '@testing-library/react-native';
import { colors } from 'korvane';
import { BoldedText } from './BoldedText';

const BOLD = { fontFamily: 'proxima-bold', color: colors['text-secondary'] };
const BLUE = { color: colors['accent-500'] };

// In "**both**" the inner pair matches first; each star left over is a piece that both starts and
// ends with a star, and is cut to nothing.
it.each<[string, string, [string, object][]]>([
  ['*List it?* A hot tub is enough', 'List it? A hot tub is enough', [['List it?', BOLD]]],
  [
    'Earn*20%* and *more*',
    'Earn20% and more',
    [
      ['20%', BOLD],
      ['more', BOLD],
    ],
  ],
  ['Write to <blue>a*b*\nc</blue>.', 'Write to a*b* c.', [['a*b* c', BLUE]]],
  ['*a <blue>b</blue>*', 'a <blue>b</blue>', [['a <blue>b</blue>', BOLD]]],
  ['5 * 3, <blue>open', '5 * 3, <blue>open', []],
  ['**both**', 'both', [['both', BOLD]]],
])('%j reads "%s"', (description, text, runs) => {
  render(<BoldedText description={description} />);
  expect(screen.root).toHaveTextContent(text);
  for (const [run, look] of runs) expect(screen.getByText(run)).toHaveStyle(look);
});
