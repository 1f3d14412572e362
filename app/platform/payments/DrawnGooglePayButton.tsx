/*
 * Draws the Google Pay button from plain React Native and SVG parts, without the payment kit. It
 * keeps no state: a press goes straight to the caller's `onPress`, and `disabled` both blocks the
 * press and fades the button. It takes the same props as the kit's button, so either can stand as
 * `GooglePayButton` in `Payments`.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { GooglePayButtonProps } from './types';

/** Drawn as Google's own: the dark theme of its type "pay". */
export function DrawnGooglePayButton({ onPress, disabled, style }: GooglePayButtonProps) {
  // Later styles win. The caller's `style` can change the resting look, but the pressed grey and
  // the disabled opacity come after it and still show.
  return (
    <Pressable
      role="button"
      aria-label="Pay with Google Pay"
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, style, pressed && styles.pressed, disabled && styles.disabled]}
    >
      <Text style={styles.text}>Pay with</Text>
      <Svg width={22} height={22} viewBox="0 0 24 24">
        <Path
          fill="#4285F4"
          d="M22.5 12.3c0-.8-.1-1.5-.2-2.2H12v4.2h5.9a5 5 0 0 1-2.2 3.3v2.7h3.5c2-1.9 3.3-4.7 3.3-8Z"
        />
        <Path
          fill="#34A853"
          d="M12 23c3 0 5.5-1 7.3-2.7l-3.5-2.7a6.6 6.6 0 0 1-9.9-3.5H2.2v2.8A11 11 0 0 0 12 23Z"
        />
        <Path fill="#FBBC05" d="M5.9 14.1a6.6 6.6 0 0 1 0-4.2V7.1H2.2a11 11 0 0 0 0 9.8l3.7-2.8Z" />
        <Path
          fill="#EA4335"
          d="M12 5.4c1.6 0 3.1.6 4.2 1.6l3.1-3.1A11 11 0 0 0 2.2 7.1l3.7 2.8A6.6 6.6 0 0 1 12 5.4Z"
        />
      </Svg>
      <Text style={styles.text}>Pay</Text>
    </Pressable>
  );
}

/**
 * No height or padding is set, so the button is only as tall as its content unless `style` gives
 * more.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
    backgroundColor: '#000',
  },
  pressed: { backgroundColor: '#3c4043' },
  disabled: { opacity: 0.4 },
  text: { fontFamily: 'inter-medium', fontSize: 18, lineHeight: 24, color: '#fff' },
});
