/*
 * Draws a list of options as a row of buttons of equal width, for a single or a multiple choice.
 * Whether `selectedValue` is an array decides the roles and how an option is matched. The choice
 * is the caller's: a press hands over the value of one option, and the look changes once a new
 * `selectedValue` comes in. For a multiple choice the caller therefore adds or removes the value
 * itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { radius } from '../../tokens/radius';
import { Touchable } from '../Touchable';

const HEIGHTS = { sm: 40, md: 48, lg: 56 };
const RADII = { squircle: radius.md, capsule: radius.full };
/**
 * Serves as the track's padding, the gap and the side padding of a button. `buttonHeight` counts
 * on the track's padding being this same number.
 */
const INSET = 2;
const LINE_HEIGHT = 20;

/**
 * `value` is also the React key and the end of the test ID, so it must be unique within the list.
 */
type HorizontalButtonSelectorOption<Value extends string = string> = { label: string; value: Value };

type HorizontalButtonSelectorProps<Value extends string = string> = {
  options: readonly HorizontalButtonSelectorOption<Value>[];
  /** A list makes it a multiple choice. */
  selectedValue?: Value | readonly Value[] | null;
  /** Hears every press, also on an option that is already chosen. */
  onValueChange?: (value: Value) => void;
  size?: keyof typeof HEIGHTS;
  variant?: keyof typeof RADII;
  /** The question that the options answer. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function HorizontalButtonSelector<Value extends string>({
  options,
  selectedValue,
  onValueChange,
  size = 'lg',
  variant = 'squircle',
  accessibilityLabel,
  style,
  buttonStyle,
  testID,
}: HorizontalButtonSelectorProps<Value>) {
  // A size that is not in `HEIGHTS`, null included, gets the height of "lg". The default in the
  // parameters covers undefined alone.
  const height = HEIGHTS[size] ?? HEIGHTS.lg;
  // What is left inside the track: 56 - 2 * 2 = 52 for "lg", 44 for "md" and 36 for "sm". With
  // lines of 20, a label of several words gets two lines in the first two and one in "sm".
  const buttonHeight = height - 2 * INSET;
  const borderRadius = RADII[variant];
  // An empty list is still a multiple choice with nothing chosen, while null or undefined gives a
  // radio group with nothing chosen.
  const isMultiple = Array.isArray(selectedValue);

  return (
    <View
      role={isMultiple ? 'group' : 'radiogroup'}
      accessibilityLabel={accessibilityLabel}
      style={[styles.track, { height, borderRadius }, style]}
      testID={testID}
    >
      {options.map(({ label, value }) => {
        // An option matches by strict equality, or by `includes` in a list. Listed values without
        // an option of their own are not shown.
        const selected = isMultiple ? selectedValue.includes(value) : value === selectedValue;
        return (
          <Touchable
            key={value}
            role={isMultiple ? 'checkbox' : 'radio'}
            aria-checked={selected}
            drawnHeight={buttonHeight}
            onPress={() => onValueChange?.(value)}
            style={[styles.button, { borderRadius }, selected && styles.selected, buttonStyle]}
            testID={testID && `${testID}-${value}`}
          >
            <Typography
              weight="medium"
              lineHeight={LINE_HEIGHT}
              color={selected ? 'primary' : 'secondary'}
              // The bar keeps its height.
              maxFontSizeMultiplier={1.2}
              // A single word that is too long is cut short, not broken in two.
              numberOfLines={label.includes(' ') ? Math.floor(buttonHeight / LINE_HEIGHT) : 1}
              style={styles.label}
            >
              {label}
            </Typography>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The buttons set no height here: a row stretches its children, so they fill the track between its
 * padding. `selected` must follow `button` in the style list to colour the border.
 */
const styles = StyleSheet.create({
  track: { flexDirection: 'row', padding: INSET, gap: INSET, backgroundColor: colors['neutralLight-200'] },
  // The unseen border keeps the widths equal whichever button is chosen.
  button: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: INSET,
    borderWidth: 1,
    borderColor: colors.transparent,
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  label: { textAlign: 'center' },
});
