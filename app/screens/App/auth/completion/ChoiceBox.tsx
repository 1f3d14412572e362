/*
 * Draws a tappable box that shows the chosen value or, in a paler colour, its placeholder; the
 * choosing itself is left to the caller's `onPress`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet } from 'react-native';
import { LagunexSvg } from '@/components';

type Props = {
  /** What is being chosen, for screen readers. */
  label: string;
  placeholder: string;
  /**
   * Null, undefined and an empty string all count as nothing chosen.
   */
  value?: string | null;
  onPress(): void;
};

/** A field that is filled from a picker. */
export function ChoiceBox({ label, placeholder, value, onPress }: Props) {
  // Screen readers hear the value after the label, but never the placeholder.
  return (
    <Touchable aria-label={value ? `${label} ${value}` : label} onPress={onPress} style={styles.box}>
      <Text color={value ? 'primary' : 'tertiary'} style={styles.text}>
        {value || placeholder}
      </Text>
      <LagunexSvg icon="ChevronDown" color={colors['text-secondary']} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    padding: presets[3],
    borderRadius: radius.sm,
    backgroundColor: colors['gray-3'],
  },
  text: { flex: 1 },
});
