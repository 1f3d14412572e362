/*
 * Checks that `ModePanels` shows one panel at a time yet keeps room for the tallest. No real
 * layout runs in these tests, so heights are reported by hand.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ModePanels } from './ModePanels';

const panels = { short: <Text>Short</Text>, tall: <Text>Tall</Text> };

/**
 * The search includes hidden elements, since the panel being measured may be the one out of view.
 */
function layOut(text: string, height: number) {
  const panel = screen.getByText(text, { includeHiddenElements: true });
  fireEvent(panel, 'layout', { nativeEvent: { layout: { height } } });
}

test('offers only the panel of the mode', () => {
  render(<ModePanels mode="short" panels={panels} />);
  expect(screen.getByText('Short')).toBeVisible();
  expect(screen.queryByText('Tall')).toBeNull();
});

test('keeps the room of the taller panel, by the last real height of each', () => {
  render(<ModePanels mode="short" panels={panels} />);
  layOut('Short', 180);
  // A hidden panel counts too: 260 beats 180, and the 0 that follows is ignored.
  layOut('Tall', 260);
  layOut('Tall', 0);
  expect(screen.root).toHaveStyle({ minHeight: 260 });

  // The new height replaces the old 260, so the larger of 180 and 120 remains.
  layOut('Tall', 120);
  expect(screen.root).toHaveStyle({ minHeight: 180 });
});
