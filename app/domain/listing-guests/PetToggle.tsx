/*
 * Makes a whole row act as one checkbox: a press anywhere on it reports the opposite of `value`,
 * and the caller keeps the answer.
 */
import { colors, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet } from 'react-native';
import { Checkbox } from '@/components/controls/Checkbox';

/**
 * An undefined `value` counts as not ticked, so the first press reports true.
 */
type Props = { label: string; value: boolean | undefined; onValueChange(value: boolean): void };

/** A question to be ticked. */
export const PetToggle = ({ label, value = false, onValueChange }: Props) => (
  <Touchable role="checkbox" aria-checked={value} onPress={() => onValueChange(!value)} style={styles.row}>
    <Typography size="sm" weight="medium" style={styles.label}>
      {label}
    </Typography>
    <Checkbox isSquare selected={value} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[3],
    minHeight: 52,
    paddingHorizontal: presets[3],
    paddingVertical: presets[2],
    borderRadius: radius.md,
    backgroundColor: colors['background-tertiary'],
  },
  label: { flex: 1 },
});
