/*
 * Covers the three things a pill decides: what a press does, whether it is a control at all, and
 * which of its visuals is drawn.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Pill, type PillProps } from './Pill';

// The disabled pill must still be found as a checkbox with its state; only its handler stays
// silent.
test.each<[string, PillProps, number]>([
  ['a pill tells its state and reports a press', { selected: true }, 1],
  ['a disabled pill reports nothing', { selected: false, disabled: true }, 0],
])('%s', async (_, props, presses) => {
  const onPress = jest.fn();
  render(
    <Pill {...props} onPress={onPress}>
      Hot tub
    </Pill>,
  );
  await userEvent.press(screen.getByRole('checkbox', { name: 'Hot tub', checked: props.selected }));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

// `selected` is set to show that state alone does not make a control.
test('a pill without a handler is no control', () => {
  render(<Pill selected>Hot tub</Pill>);
  expect(screen.getByText('Hot tub')).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox')).toBeNull();
});

// The named icon draws no text that the pattern matches, so an empty list means that the custom
// drawing gave way to it.
test.each<[PillProps, string[]]>([
  [{ emoji: '🌴', iconName: 'sauna' }, ['🌴']],
  [{ iconName: 'sauna' }, []],
  [{}, ['drawing']],
])('beside a drawing of its own, %j leaves %j', (props, shown) => {
  render(<Pill {...props} icon={() => <Text>drawing</Text>} />);
  // The pill hides its visuals from screen readers, so the query has to include hidden elements.
  const visuals = screen.queryAllByText(/🌴|drawing/, { includeHiddenElements: true });
  expect(visuals.map((visual) => visual.props.children)).toEqual(shown);
});
