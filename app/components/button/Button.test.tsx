/*
 * Renders the button and checks what a user meets: its accessible name, its presses, its dimmed
 * colours, its label and its size.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { colors } from 'korvane';
import { View } from 'react-native';
import { Button, type ButtonProps } from './Button';
import type { ButtonPreset } from './buttonPresets';

// While loading, the label is hidden from queries, yet the role query still finds Save through the
// button's `aria-label`.
it.each<[ButtonProps, number]>([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ loading: true }, 0],
])('given %j keeps its name and takes %i press', (props, presses) => {
  const onPress = jest.fn();
  render(<Button text="Save" onPress={onPress} {...props} />);
  fireEvent.press(screen.getByRole('button', { name: 'Save' }));
  expect(onPress).toHaveBeenCalledTimes(presses);
  expect(screen.queryAllByText('Save')).toHaveLength(props.loading ? 0 : 1);
});

// A preset's own fill wins over the caller's background when dimmed, unless that fill is
// transparent. Half-transparent blue has alpha 128, and 128 * 63 / 255 rounds to 32, hence the
// ending 20.
it.each<[ButtonPreset, string | undefined, string]>([
  ['fullWidthPrimary', 'red', `${colors['accent-500']}3f`],
  ['unheardOf' as ButtonPreset, undefined, `${colors['accent-500']}3f`],
  ['fullWidthGhost', undefined, '#00000000'],
  ['linkInline', 'red', '#FF00003f'],
  ['linkInline', 'rgba(0, 0, 255, 0.5)', '#0000FF20'],
])('dims %s, given the background %s, to %s', (preset, backgroundColor, dimmed) => {
  render(<Button disabled preset={preset} text="Save" style={{ backgroundColor }} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: dimmed });
});

it('draws children in place of the text, and bare words among them as a label', () => {
  // JSX passes "Pay $" and 45 as two children, which are joined into one label.
  render(<Button text="Save">Pay ${45}</Button>);
  expect(screen.getByRole('button', { name: 'Pay $45' })).toHaveTextContent('Pay $45');

  screen.rerender(
    <Button text="Save">
      <View />
      Share
    </Button>,
  );
  expect(screen.getByText('Share')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
});

// The missing reach is split between both sides: (44 - 30) / 2 = 7.
it('can be made lower than its preset, and still catches a fingertip', () => {
  render(<Button text="Edit" style={{ height: 30 }} />);
  expect(screen.getByRole('button')).toHaveStyle({ height: 30, minHeight: undefined });
  expect(screen.getByRole('button').props.hitSlop).toMatchObject({ top: 7, bottom: 7 });
});

// The default preset stretches itself, so this fails if its `alignSelf` outlives a given width.
it('leaves it to the parent where a button of a given width stands', () => {
  render(<Button text="Go back" style={{ width: '80%' }} />);
  expect(screen.getByRole('button')).not.toHaveStyle({ alignSelf: 'stretch' });
});
