/*
 * Exercises the text field through what a person would do or hear: typing, pasting, pressing, and
 * the labels and alerts a screen reader gets. The masked cases check both the text on show and the
 * bare digits reported to the owner. The remaining cases cover the password toggle, errors, focus
 * callbacks and the multi-line variant, which is built on the same field.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { AccessibilityInfo, type TextInput } from 'react-native';
import { TextArea } from './TextArea';
import { TextField } from './TextField';

const PHONE = '([000]) [000]-[0000]';

test.each([false, true])('a masked field keeps its own text (isBottomSheet %s)', async (isBottomSheet) => {
  const onChangeText = jest.fn();
  render(<TextField label="Phone" mask={PHONE} isBottomSheet={isBottomSheet} onChangeText={onChangeText} />);

  // Twelve characters are typed, but the 'x' does not fit the mask and the final '9' comes after
  // its ten digits are filled. Neither reaches `onChangeText`, hence ten calls below.
  await userEvent.type(screen.getByLabelText('Phone'), '512x55501429');

  expect(screen.getByLabelText('Phone')).toHaveDisplayValue('(512) 555-0142');
  expect(onChangeText).toHaveBeenCalledTimes(10);
  expect(onChangeText).toHaveBeenLastCalledWith('(512) 555-0142', '5125550142');
});

/**
 * An owner that stores digits alone: the field has to put the spaces back when '55554' returns as
 * `value`.
 */
function CardForm() {
  const [number, setNumber] = useState('55554');
  return (
    <TextField
      label="Card number"
      mask="[0000] [0000] [0000] [0000]"
      maxLength={19}
      value={number}
      onChangeText={(_text, digits = '') => setNumber(digits)}
    />
  );
}

test('a masked field shows the digits that its owner keeps, and takes a paste longer than its limit', async () => {
  render(<CardForm />);
  const input = screen.getByLabelText('Card number');
  expect(input).toHaveDisplayValue('5555 4');
  // The pasted text is 25 characters long, with 16 digits among them. A native limit of 19 would
  // cut it before the mask could drop the dashes and extra spaces.
  expect(input).not.toHaveProp('maxLength');

  await userEvent.paste(input, '4242 - 4242 - 4242 - 4242');
  expect(input).toHaveDisplayValue('4242 4242 4242 4242');
});

test('the caret that comes with a change tells which digit was deleted', () => {
  render(<TextField label="Phone" mask={PHONE} defaultValue="512678" />);
  const input = screen.getByLabelText('Phone');

  // The field showed '(512) 678' and the deletion took only the space, leaving the caret at 5. The
  // digit before the caret, the 2, has to go in its place, so 51678 remains and is drawn as '(516)
  // 78'.
  fireEvent(input, 'change', { nativeEvent: { text: '(512)678', selection: { start: 5, end: 5 } } });
  fireEvent.changeText(input, '(512)678');

  expect(input).toHaveDisplayValue('(516) 78');
  // No selection may stay fixed on the input, or the person could not move the caret freely.
  expect(input.props.selection).toBeUndefined();
});

test('a password is revealed and hidden again', async () => {
  render(<TextField label="Password" secureTextEntry />);
  const input = screen.getByLabelText('Password');

  await userEvent.press(screen.getByRole('button', { name: 'Show' }));
  expect(input).toHaveProp('secureTextEntry', false);
  expect(input).toHaveProp('autoCorrect', false);

  await userEvent.press(screen.getByRole('button', { name: 'Hide' }));
  expect(input).toHaveProp('secureTextEntry', true);
});

test('an error is announced and marks the field, beside a pressable subtext', async () => {
  const onSubtext = jest.fn();
  const field = (error: string) => (
    <TextField labelTx="Password" hideLabel error={error} subtext="Forgot?" onSubtext={onSubtext} />
  );
  // An empty error counts as none, and the hidden label still names the input in the queries
  // below.
  render(field(''));
  expect(screen.queryByRole('alert')).toBeNull();
  expect(screen.queryByText('Password')).toBeNull();

  screen.rerender(field('Too short'));
  expect(screen.getByRole('alert')).toHaveTextContent('Too short');
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Too short');
  expect(screen.getByLabelText('Password')).toHaveProp('aria-invalid', true);

  await userEvent.press(screen.getByRole('button', { name: 'Forgot?' }));
  expect(onSubtext).toHaveBeenCalled();
});

test.each([undefined, PHONE])('the caller hears of the focus and holds the input (mask %s)', async (mask) => {
  const [onFocus, onBlur, ref] = [jest.fn(), jest.fn(), createRef<TextInput>()];
  render(<TextField label="Phone" mask={mask} onFocus={onFocus} onBlur={onBlur} forwardedRef={ref} />);

  // `userEvent.type` focuses the input, types and then blurs it, so one call gives each callback
  // its single turn.
  await userEvent.type(screen.getByLabelText('Phone'), '5');

  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(onBlur).toHaveBeenCalledTimes(1);
  expect(ref.current?.props.accessibilityLabel).toBe('Phone');
});

test('a text area stays one of several lines', () => {
  // `TextArea` sets `multiline` after the caller's props, so this false has no effect.
  render(<TextArea label="Note" multiline={false} />);
  expect(screen.getByLabelText('Note')).toHaveProp('multiline', true);
});

test('a disabled text area refuses typing', async () => {
  const onChangeText = jest.fn();
  render(<TextArea disabled label="Reply" onChangeText={onChangeText} />);
  await userEvent.type(screen.getByLabelText('Reply'), 'Hi');
  expect(onChangeText).not.toHaveBeenCalled();
});
