/*
 * Draws one field, a value with an optional label above it, either as a button with an icon or as
 * a plain view when it is read-only. Both forms share the same block of words and the same base
 * style. Read-only is decided first, so `disabled`, `onPress` and the icon props then have no
 * effect.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../icons/Icon';
import type { IconName } from '../../icons/iconNames';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import { colors } from '../../tokens/colors';
import type { IconColor } from '../../tokens/namedColors';
import { radius } from '../../tokens/radius';
import { TYPE_SCALE } from '../../tokens/typeScale';
import { Touchable } from '../Touchable';

/**
 * `value` is required but may be empty. `label` may be left out, and then takes no room.
 */
export type DropdownButtonProps = {
  label?: string;
  value: string;
  onPress?: () => void;
  disabled?: boolean;
  readonly?: boolean;
  /** Marks a read-only field. */
  useInverseBorder?: boolean;
  iconName?: IconName;
  iconColor?: IconColor;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function DropdownButton({
  label,
  value,
  onPress,
  disabled,
  readonly,
  useInverseBorder,
  iconName = 'caret-down',
  iconColor = 'primary',
  style,
  testID,
}: DropdownButtonProps) {
  // `!!label` turns an empty label into false. A bare empty string would otherwise become a child
  // of the view, and React Native wants strings inside a text element.
  const words = (
    <View style={readonly ? styles.centredWords : styles.words}>
      {!!label && (
        <Typography
          size={readonly ? 'xs' : 'xxs'}
          weight={readonly ? 'semibold' : 'medium'}
          color="secondary"
          letterSpacing={1.25}
        >
          {label}
        </Typography>
      )}
      <Typography weight="medium" color="primary" style={styles.value}>
        {value}
      </Typography>
    </View>
  );

  // This branch must come before the button, or a read-only field could be pressed.
  if (readonly) {
    // `accessible` joins label and value into one stop for a screen reader. The inverse border
    // comes after `field` to replace its border colour, and the caller's `style` comes last to win
    // over both.
    return (
      <View
        accessible
        style={[styles.field, styles.readonly, useInverseBorder && styles.inverse, style]}
        testID={testID}
      >
        {words}
      </View>
    );
  }

  // The handler is called without the press event, and a press without a handler does nothing.
  return (
    <Touchable
      pressedOpacity={0.7}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.field, styles.editable, style]}
      testID={testID}
    >
      {words}
      <Icon name={iconName} width={16} color={iconColor} />
    </Touchable>
  );
}

/**
 * `flex: 1` in `editable` gives the two fields of a pair equal widths. `readonly` has only
 * `flexShrink`, so such a field is as wide as its words until room runs out.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: presets[2],
    borderWidth: 1,
    borderRadius: radius.sm,
    borderColor: colors['border-primary'],
  },
  editable: {
    flex: 1,
    gap: presets[1],
    paddingHorizontal: 12,
    backgroundColor: colors['background-secondary'],
  },
  readonly: { flexShrink: 1, paddingHorizontal: presets[3], backgroundColor: colors['background-tertiary'] },
  inverse: { borderColor: colors['border-inverse'] },
  words: { flex: 1 },
  centredWords: { flexShrink: 1, alignItems: 'center' },
  // An empty value keeps its line, so that the labels of a pair stay level.
  value: { minHeight: TYPE_SCALE.body.base.lineHeight },
});
