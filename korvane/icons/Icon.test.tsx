/*
 * Covers the name guard, what icons tell a screen reader, and whether presses reach the handler.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { IconButton } from '../controls/IconButton';
import { Icon } from './Icon';
import { type IconName, isIconName } from './iconNames';

// `constructor` is inherited by plain objects, so a guard using `in` would let it through.
test.each([
  ['caret-right', true],
  ['Caret-Right', false],
  ['', false],
  [undefined, false],
  ['constructor', false],
])('isIconName(%j) is %s', (name, expected) => {
  expect(isIconName(name)).toBe(expected);
});

// The decoration is rendered, but queries skip elements hidden from accessibility, hence the null.
test('only a labelled icon reaches a screen reader, and an unknown name breaks nothing', () => {
  render(
    <View>
      <Icon name="dog" accessibilityLabel="Pets allowed" />
      <Icon name="dot" testID="decoration" />
      <Icon name={'from-a-newer-server' as IconName} />
    </View>,
  );

  expect(screen.getByRole('image')).toHaveAccessibleName('Pets allowed');
  expect(screen.queryByTestId('decoration')).toBeNull();
});

// Both buttons share one mock, so 2 means one press from each.
test.each([
  [false, 2],
  [true, 0],
])('with disabled %s, two icon buttons report %i presses', (disabled, presses) => {
  const control = { onPress: jest.fn(), disabled, accessibilityLabel: 'Close' };
  render(
    <View>
      <Icon name="x" {...control} />
      <IconButton icon="x" {...control} />
    </View>,
  );

  // `getAllByRole` throws when it finds nothing, so the count of 0 can't come from missing
  // buttons.
  for (const button of screen.getAllByRole('button', { name: 'Close' })) fireEvent.press(button);

  expect(control.onPress).toHaveBeenCalledTimes(presses);
});
