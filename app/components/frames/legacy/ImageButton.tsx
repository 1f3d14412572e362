/*
 * Draws a pressable label, with `BrandWater` drawn before it while enabled and a plain gray
 * background while disabled. The style list runs from the base through the disabled look and the
 * width to `customStyles`, so a later entry wins over an earlier one.
 */
import { colors, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Fonts } from '@/components/theme/Fonts';
import { BrandWater } from './BrandWater';

type ImageButtonProps = Pick<TextStyle, 'fontSize' | 'fontFamily' | 'letterSpacing'> & {
  /** The label. */
  children: string;
  /**
   * Gets no arguments, as the press event is dropped on the way.
   */
  onClick(): void;
  /**
   * Has no effect while disabled, when the label turns to the tertiary text colour.
   */
  textColor?: string;
  disabled?: boolean;
  /** The window's less the margins, unless given. */
  width?: ViewStyle['width'];
  customStyles?: StyleProp<ViewStyle>;
};

/**
 * Used as a minimum, so a large `fontSize` can still make the button taller.
 */
const HEIGHT = 43;

/** The main button of an older screen. */
export function ImageButton({
  children,
  onClick,
  textColor = colors.white,
  disabled = false,
  fontSize = 17,
  fontFamily = Fonts.Proxima_Regular,
  letterSpacing = 1,
  width,
  customStyles,
}: ImageButtonProps) {
  const label = {
    color: disabled ? colors['text-tertiary'] : textColor,
    fontSize,
    fontFamily,
    letterSpacing,
  };

  return (
    <Touchable
      disabled={disabled}
      drawnHeight={HEIGHT}
      onPress={() => onClick()}
      style={[styles.button, disabled && styles.disabled, width !== undefined && { width }, customStyles]}
    >
      {!disabled && <BrandWater />}
      <Text style={label}>{children}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: HEIGHT,
    margin: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    overflow: 'hidden',
  },
  disabled: { backgroundColor: colors['gray-2'] },
});
