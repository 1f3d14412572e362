/*
 * Renders the tile with four sets of props and checks its whole text, whether it is a button and
 * under what name; where there is one, a press must call the handler once.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Tools, type ToolsProps } from './Tools';

const onCta = jest.fn();

test.each<[Partial<ToolsProps>, string | undefined, string]>([
  [
    { isNew: true, cta: { text: 'Start', onCta } },
    'Passes. New. Monthly swims. Start',
    'PassesNEWMonthly swimsStart',
  ],
  [{ cta: { onCta } }, 'Passes. Monthly swims', 'PassesMonthly swims'],
  [{ cta: { text: 'Start', onCta }, unlockText: 'Book 3' }, undefined, 'Book 3PassesMonthly swimsBook 3'],
  [{}, undefined, 'PassesMonthly swims'],
])('with %j a tool is the button "%s"', (props, name, text) => {
  render(<Tools title="Passes" description="Monthly swims" {...props} />);
  expect(screen.root).toHaveTextContent(text);
  expect(screen.queryAllByRole('button')).toHaveLength(name ? 1 : 0);
  if (!name) return;

  // The rows share one mock, so calls from an earlier row must not count here.
  onCta.mockClear();
  fireEvent.press(screen.getByRole('button', { name }));
  expect(onCta).toHaveBeenCalledTimes(1);
});
