/*
 * Draws a label with an optional emoji or icon beside or above it, as a checkbox, a radio button
 * or mere display. The variant selects a look, and the selected and disabled styles are laid over
 * its frame. The content is built once, then `onPress` decides whether a plain view or a
 * `Touchable` holds it. The constants below the component are read when it renders, by which time
 * the module has been evaluated.
 */
import type { JSXElementConstructor, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { Typography, type TypographyProps } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import { Touchable } from '../Touchable';

export type PillProps = {
  variant?: PillVariant;
  selected?: boolean;
  /** Without it the pill only shows. */
  onPress?: () => void;
  /** "radio" for one choice of several, inside a view with the role "radiogroup". */
  role?: 'checkbox' | 'radio';
  /** The label. */
  children?: ReactNode;
  /** Wins over `iconName`, which wins over `icon`. */
  emoji?: string;
  iconName?: IconName;
  /**
   * A component, not an element: the pill creates it and passes the size and colour, with width
   * and height both equal to the look's `iconSize`.
   */
  icon?: JSXElementConstructor<{ width: number; height: number; color: string }>;
  /**
   * Without `onPress` this only dims the pill.
   */
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/**
 * `icon` is renamed because JSX takes a tag in lower case for a built-in element, not for a
 * variable.
 */
export function Pill({
  variant = 'default',
  selected = false,
  onPress,
  role = 'checkbox',
  children,
  emoji,
  iconName,
  icon: Drawing,
  disabled = false,
  style,
  testID,
}: PillProps) {
  const look = PILL_LOOKS[variant];
  // Shared by the icon and the label, so both change together with the selection. The emoji is not
  // given it.
  const color = colors[selected ? 'text-primary' : 'text-secondary'];
  const iconProps = { width: look.iconSize, height: look.iconSize, color };
  // With neither an icon name nor a drawing this is undefined, and the content holds the label
  // alone.
  const icon = iconName ? <Icon name={iconName} {...iconProps} /> : Drawing && <Drawing {...iconProps} />;
  // The order matters: the selected frame must follow the look to replace its border, padding and
  // background, and the caller's `style` comes last to win over everything.
  const frame = [look.frame, selected && SELECTED_FRAME, disabled && styles.disabled, style];

  // An empty `emoji` counts as none and lets the icon through. Both visuals are hidden from screen
  // readers, so the label alone names the control. `color` follows the spread, so a look cannot
  // set the label's colour.
  const content = (
    <>
      {emoji ? (
        <Typography aria-hidden style={look.emoji}>
          {emoji}
        </Typography>
      ) : (
        icon && (
          <View aria-hidden style={look.icon}>
            {icon}
          </View>
        )
      )}
      <Typography {...look.label} color={color}>
        {children}
      </Typography>
    </>
  );

  // This form gets no role or checked state, so a screen reader finds text rather than a control
  // that does nothing.
  if (!onPress) {
    return (
      <View style={frame} testID={testID}>
        {content}
      </View>
    );
  }

  // The handler is called without the press event, which its type does not accept.
  return (
    <Touchable
      role={role}
      aria-checked={selected}
      disabled={disabled}
      onPress={() => onPress()}
      style={frame}
      testID={testID}
    >
      {content}
    </Touchable>
  );
}

type PillVariant = 'default' | 'column' | 'centered-column';

/**
 * `icon` may be missing because a frame can space its children by itself, as "centered-column"
 * does with its `gap`.
 */
type PillLook = {
  frame: ViewStyle;
  iconSize: number;
  icon?: ViewStyle;
  emoji: TextStyle;
  label: TypographyProps;
};

// The border is part of the inset, so nothing shifts when a pill gains one and a label fits a height of 52.
const edge = (borderWidth: number) => ({
  borderWidth,
  padding: 16 - borderWidth,
  borderColor: colors['border-primary'],
});

/**
 * `edge(1)` gives a border of 1 and a padding of 15, `edge(0)` no border and a padding of 16: the
 * content starts 16 from the outside either way.
 */
const outlined = { ...edge(1), backgroundColor: colors['background-primary'] };
// An emoji needs a taller line than the label; the margins give the difference back.
const smallEmoji = { fontSize: 20, lineHeight: 26, marginVertical: -3, marginRight: 10 };
/**
 * The emoji line of 26 with margins of -3 above and below takes up 20, the same as this line
 * height.
 */
const plainLabel: TypographyProps = { weight: 'medium', lineHeight: 20, style: { flexShrink: 1 } };

/**
 * "column" puts the visual above the label, so its emoji drops the negative margins and its icon
 * has its margin below. "centered-column" has no border until it is selected.
 */
const PILL_LOOKS: Record<PillVariant, PillLook> = {
  default: {
    frame: {
      ...outlined,
      flexDirection: 'row',
      alignItems: 'center',
      height: 96,
      minHeight: 52,
      borderRadius: 8,
    },
    iconSize: 20,
    icon: { marginRight: 10 },
    emoji: smallEmoji,
    label: plainLabel,
  },
  column: {
    frame: { ...outlined, alignItems: 'flex-start', justifyContent: 'center', borderRadius: 12 },
    iconSize: 32,
    icon: { marginBottom: 8 },
    emoji: { ...smallEmoji, marginVertical: 0 },
    label: plainLabel,
  },
  'centered-column': {
    frame: {
      ...edge(0),
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      minHeight: 120,
      borderRadius: 16,
      backgroundColor: colors['neutralDark-900'],
    },
    iconSize: 36,
    emoji: { fontSize: 36, lineHeight: 38, textAlign: 'center' },
    label: { weight: 'semibold', lineHeight: 24, style: { textAlign: 'center' } },
  },
};

/** Laid over the look's frame. */
const SELECTED_FRAME: ViewStyle = {
  ...edge(1),
  borderColor: colors['border-accent'],
  backgroundColor: colors['accent-50'],
};

/**
 * Dims the whole pill, visuals included, so the looks need no colours for a disabled state.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.6 },
});
