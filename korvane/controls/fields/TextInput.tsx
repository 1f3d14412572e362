/*
 * Wraps the native text input in a box that carries the border, the focus ring and an optional
 * icon. `variant` picks the looks of box and text and decides between one line and several. Focus
 * events pass through local state on their way to the caller, which is how the box knows when to
 * draw its ring. A press on the padding goes to the input through an inner ref.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { mergeTextStyle } from '../../text/mergeTextStyle';
import type { IconColor } from '../../tokens/namedColors';
import { memoDeep } from '../memoDeep';
import { FOCUS_RING, TEXT_INPUT_LOOKS, type TextInputVariant } from './textInputLooks';

/**
 * `multiline` is left out because `variant` decides it.
 */
type TextInputProps = Omit<NativeTextInputProps, 'multiline'> & {
  /** "textarea" is the one with several lines, and has no icon. */
  variant?: TextInputVariant;
  icon?: IconName;
  iconColor?: IconColor;
  /** For the box; `style` is for the text. */
  containerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<NativeTextInput>;
};

function TextInputView({
  variant = 'basic',
  icon,
  iconColor = 'primary',
  placeholderTextColor,
  pointerEvents,
  containerStyle,
  style,
  onFocus,
  onBlur,
  ref,
  ...rest
}: TextInputProps) {
  // The component needs a ref of its own to focus the input from the padding, so the caller's
  // `ref` is filled with that same native input.
  const input = useRef<NativeTextInput>(null);
  useImperativeHandle(ref, () => input.current as NativeTextInput, []);
  const [focused, setFocused] = useState(false);

  const { box, text } = TEXT_INPUT_LOOKS[variant];
  const multiline = variant === 'textarea';
  // Android takes the number of lines only as a limit, and would start with one.
  const minHeight = multiline ? (rest.numberOfLines ?? 1) * text.lineHeight : undefined;

  // `pointerEvents` goes on the box so that it covers the padding and icon too. With "none" the
  // input also leaves the tab order, unless the caller passes a `tabIndex`, because `rest` comes
  // later.
  return (
    <View style={[styles.box, box, focused && FOCUS_RING, { pointerEvents }, containerStyle]}>
      {/* The text is lower than a fingertip, so the padding takes presses for it. */}
      {rest.editable !== false && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => input.current?.focus()}
          style={styles.reach}
        />
      )}
      {icon && !multiline && (
        <Icon name={icon} width={16.429} height={20} color={iconColor} style={styles.icon} />
      )}
      <NativeTextInput
        tabIndex={pointerEvents === 'none' ? -1 : undefined}
        {...rest}
        ref={input}
        multiline={multiline}
        placeholderTextColor={placeholderTextColor ?? text.color}
        onFocus={(event) => {
          // The wrapper sets its own state as well as calling the caller's handler; passing
          // `onFocus` straight through would leave the ring undrawn.
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        style={[styles.text, mergeTextStyle({ ...text, minHeight }, style)]}
      />
    </View>
  );
}

export const TextInput = memoDeep(TextInputView);

/**
 * The icon ignores presses, so one on it reaches the layer beneath and focuses the input.
 * `minWidth: 0` lets the text shrink beside the icon in a browser, and `outlineWidth: 0` removes
 * the input's own outline, as the box draws the ring.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  reach: { position: 'absolute', inset: 0, cursor: 'auto' },
  icon: { marginRight: 15, pointerEvents: 'none' },
  text: {
    // Else a browser lays it under the reach.
    position: 'relative',
    flex: 1,
    minWidth: 0,
    padding: 0,
    margin: 0,
    letterSpacing: 0.5,
    textAlignVertical: 'center',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
