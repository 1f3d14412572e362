/*
 * Shows a form row whose control is a box with the current value and a chevron, and calls the
 * owner to open a sheet when it is pressed. It holds no sheet itself; the calendar and the wheel
 * selector each bring their own.
 */
import { colors, Text, Touchable } from 'korvane';
import { Keyboard, StyleSheet } from 'react-native';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing, verticalSpacing } from '@/components/theme/spacing';
import { FormRow, type FormRowProps } from './FormRow';

export type FormSheetRowProps = FormRowProps & { value: string };

/** A field whose value is chosen in a sheet. */
export function FormSheetRow({ value, onPress, ...row }: FormSheetRowProps & { onPress(): void }) {
  const handlePress = () => {
    // Puts away a keyboard left open by a text field, before the sheet comes up.
    Keyboard.dismiss();
    onPress();
  };

  // The box is named by label and value together, as in "Guests, 2", because the value alone would
  // not say what it belongs to.
  return (
    <FormRow {...row}>
      <Touchable
        aria-label={`${row.label}, ${value}`}
        aria-haspopup="dialog"
        pressedOpacity={0.7}
        onPress={handlePress}
        style={styles.box}
      >
        <Text style={styles.value}>{value}</Text>
        <StrokeGlyphIcon name="chevron-down" size={moderateScale(18)} color={colors['text-secondary']} />
      </Touchable>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: horizontalSpacing.small,
    minHeight: 44,
    paddingVertical: verticalSpacing.medium,
    paddingHorizontal: horizontalSpacing.medium,
    borderRadius: moderateScale(10),
    backgroundColor: colors['background-secondary'],
  },
  value: { flexShrink: 1 },
});
