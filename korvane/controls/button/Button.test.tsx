/*
 * Checks the button as a user meets it, and its style helpers directly: when a press is reported,
 * how a badge leaves presses to its surroundings, which colours reach the words and the icons, and
 * when a shadow is cast. The real Button, Label and Icon are rendered, so a colour is followed
 * from the config tables to the drawn text.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Icon } from '../../icons/Icon';
import { colors } from '../../tokens/colors';
import { textColor } from '../../tokens/namedColors';
import { Touchable } from '../Touchable';
import { Button, type ButtonProps } from './Button';
import { getButtonContainerStyle, getIconSizeAndGap } from './buttonStyles';
import { Label } from './Label';

// Both zeros have their own cause: a disabled button renders a Touchable that refuses the press, a
// label renders a plain View that is never given onPress.
test.each([
  [{}, 1],
  [{ disabled: true }, 0],
  [{ isLabel: true }, 0],
])('with %j a press is reported %i time(s)', async (props, presses) => {
  const onPress = jest.fn();
  render(
    <Button {...props} onPress={onPress}>
      Book
    </Button>,
  );

  await userEvent.press(screen.getByText('Book'));

  expect(onPress).toHaveBeenCalledTimes(presses);
});

// Passing disabled shows that isLabel cancels it: true && !true is false, so the opacity stays 1
// instead of 0.6.
test('a label is never dimmed, and leaves the press to what is around it', async () => {
  const onPress = jest.fn();
  render(
    <Touchable onPress={onPress}>
      <Label disabled testID="badge">
        New
      </Label>
    </Touchable>,
  );

  await userEvent.press(screen.getByText('New'));

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  expect(screen.getByTestId('badge')).toHaveStyle({ opacity: 1 });
});

// Each row holds the props, the colour name expected on the words and the one handed to Icon. In
// the first, undefined values must not erase the white of the accent variant. In the fourth,
// typographyProps turns the words red while the icons still follow labelColor, which maps to
// blackAlpha-90.
test.each<[ButtonProps, keyof typeof textColor, string]>([
  [
    { variant: undefined, labelColor: undefined, typographyProps: { color: undefined } },
    'white',
    'whiteAlpha-full',
  ],
  [{ variant: 'ghost', disabled: true }, 'tertiary', 'blackAlpha-30'],
  [{ variant: 'ghost', disabled: true, labelColor: 'text-accent' }, 'text-accent', 'text-accent'],
  [{ labelColor: 'primary', typographyProps: { color: 'red' } }, 'red', 'blackAlpha-90'],
  [{ labelColor: 'primary', iconColorOverride: 'green' }, 'primary', 'green'],
])('with %j the label is %s and the icon %s', (props, label, icon) => {
  render(
    <Button {...props} leftIcon="plus">
      Add
    </Button>,
  );

  expect(screen.getByText('Add')).toHaveStyle({ color: textColor[label] });
  expect(screen.UNSAFE_getByType(Icon).props.color).toBe(icon);
});

test('only an enabled accent button in its own colour casts a shadow', () => {
  const looks = [
    {},
    { disabled: true },
    { backgroundColor: 'background-accent' },
    { variant: 'primary' },
  ] as const;

  // Looks for the key itself, because the helper leaves boxShadow out instead of setting it to
  // undefined.
  expect(looks.map((look) => 'boxShadow' in getButtonContainerStyle(look))).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test.each([
  ['dark-blue', colors['dark-blue']],
  ['#DBEAFE99', '#DBEAFE99'],
])('the background %s is drawn as %s', (backgroundColor, drawn) => {
  expect(getButtonContainerStyle({ backgroundColor }).backgroundColor).toBe(drawn);
});

// With || in place of ??, the xl defaults of 24 and 8 would come back.
test('zero counts as an override of the icons', () => {
  expect(getIconSizeAndGap('xl', 0, 0)).toEqual({ iconSize: 0, iconGap: 0 });
});
