/*
 * Checks that the wrapper passes on what a caller expects of a native input, and that the variant
 * decides about lines and icon.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput as NativeTextInput } from 'react-native';
import { Icon } from '../../icons/Icon';
import { TextInput } from './TextInput';

// Typing six characters with a `maxLength` of 4 ends at "1234". `type` focuses the input first and
// blurs it afterwards, hence one call of each handler.
test('hands on the text, the focus events and the ref', async () => {
  const props = { onChangeText: jest.fn(), onFocus: jest.fn(), onBlur: jest.fn() };
  const ref = createRef<NativeTextInput>();
  render(<TextInput {...props} ref={ref} placeholder="Door code" maxLength={4} />);

  await userEvent.type(screen.getByPlaceholderText('Door code'), '123456');

  expect(props.onChangeText).toHaveBeenLastCalledWith('1234');
  expect(props.onFocus).toHaveBeenCalledTimes(1);
  expect(props.onBlur).toHaveBeenCalledTimes(1);
  expect(ref.current).toHaveProperty('focus');
});

// Both cases pass an icon; the textarea is expected to leave it out.
test.each([
  ['basic', false, 1],
  ['textarea', true, 0],
] as const)('%s: several lines %s, %i icon(s)', (variant, multiline, icons) => {
  render(<TextInput variant={variant} icon="magnifying-glass" placeholder="Search" />);

  expect(screen.getByPlaceholderText('Search')).toHaveProp('multiline', multiline);
  expect(screen.UNSAFE_queryAllByType(Icon)).toHaveLength(icons);
});
