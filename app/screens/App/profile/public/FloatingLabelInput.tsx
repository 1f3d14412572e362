/*
 * Draws a text field whose label slides up and shrinks to make room for the text. useField
 * supplies the focus state, the input's props and a way to focus it; focus and value together
 * decide where the label sits, and an animated style moves it there. The label lies absolutely
 * over the box, so its movement shifts nothing else.
 */
import { colors, presets } from 'korvane';
import { type StyleProp, StyleSheet, TextInput, type TextStyle, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Fonts } from '@/components';
import { bareInput } from '@/components/form/bareInput';
import { FieldBox } from '@/components/form/FieldBox';
import type { InputProps } from '@/components/form/InputProps';
import { useField } from '@/components/form/useField';

/**
 * The input's own style is taken out, because here style goes to the box; the typed text is styled
 * through inputStyle.
 */
type Props = Omit<InputProps, 'style'> & {
  label: string;
  labelColor?: string;
  focusedLabelColor?: string;
  /** For the box. */
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
};

const RISE = 11;
const RISEN_SCALE = 0.8;
const GLIDE = { duration: 150 };

/** A field whose label rests in it while it is empty, and rises to make way for the text. White unless styled. */
export function FloatingLabelInput({
  label,
  labelColor = colors.white,
  focusedLabelColor = colors.white,
  style,
  labelStyle,
  inputStyle,
  ...rest
}: Props) {
  const { isFocused, inputProps, focusInput } = useField(rest, { label });
  // A value keeps the label up after the focus is lost. Undefined and "" count as empty, a single
  // space does not.
  const hasRisen = isFocused || !!rest.value;
  // The translation stands before the scale, so the label moves by the full 11 and not by 0.8 of
  // it.
  const place = useAnimatedStyle(() => ({
    transform: [
      { translateY: withTiming(hasRisen ? -RISE : 0, GLIDE) },
      { scale: withTiming(hasRisen ? RISEN_SCALE : 1, GLIDE) },
    ],
  }));

  return (
    <FieldBox hasRing={isFocused} onPress={focusInput} style={[styles.box, style]}>
      <Animated.Text
        aria-hidden
        maxFontSizeMultiplier={1.4}
        style={[styles.label, { color: isFocused ? focusedLabelColor : labelColor }, labelStyle, place]}
      >
        {label}
      </Animated.Text>
      <TextInput
        underlineColorAndroid={colors.transparent}
        {...rest}
        {...inputProps}
        style={[bareInput, styles.input, inputStyle]}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: {
    marginBottom: 35,
    paddingTop: 28,
    paddingBottom: 10,
    paddingHorizontal: presets[2],
    borderBottomWidth: 1,
    borderColor: colors['border-primary'],
  },
  label: {
    position: 'absolute',
    top: 20,
    left: presets[2],
    transformOrigin: 'left center',
    pointerEvents: 'none',
    fontFamily: Fonts.Proxima_Regular,
    fontSize: 15,
    lineHeight: 20,
  },
  input: { textAlignVertical: 'top', fontSize: 20, color: colors.white },
});
