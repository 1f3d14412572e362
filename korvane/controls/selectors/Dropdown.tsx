/*
 * Lays out one `DropdownButton`, or two with a word between them. The first takes the plain props
 * through the rest spread, the second takes the `second…` props under their usual names, and
 * `disabled` and `readonly` hold for both. Nothing is kept here: values come from the caller and
 * presses go back to it.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../icons/iconNames';
import { presets } from '../../presets';
import { Typography } from '../../text/Typography';
import type { IconColor } from '../../tokens/namedColors';
import { DropdownButton, type DropdownButtonProps } from './DropdownButton';

/**
 * These props describe the first field, except that `style` and `testID` belong to the row.
 * `useInverseBorder` is left out because it follows from `selectedLabel`.
 */
export type DropdownProps = Omit<DropdownButtonProps, 'useInverseBorder'> & {
  /** "half" is one field, "full" a pair. */
  variant?: 'half' | 'full';
  /**
   * The `second…` props have no effect unless the variant is "full".
   */
  secondLabel?: string;
  secondValue?: string;
  secondOnPress?: () => void;
  /**
   * Left undefined, the icon and its colour fall back to the defaults of `DropdownButton`, as for
   * the first field.
   */
  secondIconName?: IconName;
  secondIconColor?: IconColor;
  /** The word between a pair. */
  relationshipText?: string;
  /** The read-only field to mark, such as the one that a picker is changing. */
  selectedLabel?: 'first' | 'second';
};

/** The closed face of a picker: the caller opens the picker itself. */
export function Dropdown({
  variant = 'half',
  secondLabel,
  secondValue = '',
  secondOnPress,
  secondIconName,
  secondIconColor,
  relationshipText = 'to',
  disabled = false,
  readonly = false,
  selectedLabel,
  style,
  testID,
  ...first
}: DropdownProps) {
  // This also decides the test ID: "hours" gives `hours-button` for one field but
  // `hours-button-first` in a pair.
  const isPair = variant !== 'half';

  return (
    <View style={[styles.row, readonly && styles.centred, style]} testID={testID}>
      <DropdownButton
        {...first}
        disabled={disabled}
        readonly={readonly}
        useInverseBorder={selectedLabel === 'first'}
        testID={testID && `${testID}-${isPair ? 'button-first' : 'button'}`}
      />
      {isPair && (
        <>
          <Typography size="sm" weight="medium" color="secondary">
            {relationshipText}
          </Typography>
          <DropdownButton
            label={secondLabel}
            value={secondValue}
            onPress={secondOnPress}
            iconName={secondIconName}
            iconColor={secondIconColor}
            disabled={disabled}
            readonly={readonly}
            useInverseBorder={selectedLabel === 'second'}
            testID={testID && `${testID}-button-second`}
          />
        </>
      )}
    </View>
  );
}

/**
 * `centred` is for read-only fields, which do not grow to fill the row as editable ones do.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3] },
  centred: { justifyContent: 'center' },
});
