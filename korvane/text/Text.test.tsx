/*
 * Renders the text components and reads the style and props that reach the native text. The cases
 * cover how a run combines with its group, how a caller's weight turns into a font face, which
 * line height a bare size gets, and how live regions are passed on. Each looks at the final
 * result, so the merge helpers are tested along with the components.
 */
import { render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { textColor } from '../tokens/namedColors';
import { textPresets } from '../tokens/textPresets';
import { Text } from './Text';
import { TextGroup } from './TextGroup';
import { Typography } from './Typography';

test("runs take their group's look, and their own wins", () => {
  render(
    <TextGroup preset="caption" color="secondary">
      <Text weight="bold">Sunny</Text>
      <Text color="white">afternoon</Text>
    </TextGroup>,
  );

  // This run names only its weight, so its size of 12 and its colour must come from the group.
  expect(screen.getByText('Sunny')).toHaveStyle({
    fontFamily: 'proxima-bold',
    fontSize: textPresets.proxima.caption.fontSize,
    color: textColor.secondary,
  });
  expect(screen.getByText('afternoon')).toHaveStyle({
    fontFamily: 'proxima-regular',
    color: textColor.white,
  });
});

// The columns are the caller's style, the family drawn and the weight left over. A known family
// takes the weight into its face name and drops `fontWeight`; "monospace" has no such face here
// and keeps it.
test.each<[TextStyle, string, string | undefined]>([
  [{ fontWeight: '600' }, 'proxima-semibold', undefined],
  [{ fontWeight: 'bold', fontFamily: 'inter-regular' }, 'inter-bold', undefined],
  [{ fontWeight: 'bold', fontFamily: 'monospace' }, 'monospace', 'bold'],
])("a caller's %j is drawn in %s", (style, fontFamily, fontWeight) => {
  render(<Text style={[{ margin: 1 }, style]}>Pool</Text>);
  const drawn = screen.getByText('Pool').props.style;
  expect([drawn.fontFamily, drawn.fontWeight]).toEqual([fontFamily, fontWeight]);
});

// The default step is 16 on a line of 24, a proportion of 1.5, so 52 gets a line of 78 instead of
// a clipping 24.
test('a larger size alone gets a line that holds it', () => {
  render(<Typography fontSize={52}>12</Typography>);
  expect(screen.getByText('12').props.style.lineHeight).toBeGreaterThan(52);
});

test.each([Text, Typography])('%p has its changes read out on the phone', (Component) => {
  render(<Component aria-live="polite">2 guests</Component>);
  expect(screen.getByText('2 guests').props.accessibilityLiveRegion).toBe('polite');
});
