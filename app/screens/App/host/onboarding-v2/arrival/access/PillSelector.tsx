/*
 * Draws a question with its options as pills, two to a row at any text size, and hands the pressed
 * option's value to the caller, who keeps the answer and passes it back as `value`. A press alone
 * therefore checks no pill until the caller renders again.
 */
import { colors, Icon, type IconName, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';

export type PillOption<Value> = { value: Value; label: string; icon: IconName };

type Props<Value> = {
  /** The question. */
  label: string;
  /**
   * Values double as React keys, so they must differ within a question.
   */
  options: readonly PillOption<Value>[];
  /**
   * Null or undefined stands for no answer yet and leaves each pill unchecked.
   */
  value: Value | null | undefined;
  onChange(value: Value): void;
};

/** A question with one answer, in rows of two. */
export const PillSelector = <Value extends string>({ label, options, value, onChange }: Props<Value>) => (
  <View role="radiogroup" aria-label={label} style={styles.question}>
    <Typography weight="semibold">{label}</Typography>
    <View style={styles.pills}>
      {options.map((option) => (
        <View key={option.value} style={styles.half}>
          <AccessTypeCard
            {...option}
            selected={option.value === value}
            onPress={() => onChange(option.value)}
          />
        </View>
      ))}
    </View>
  </View>
);

type CardProps = Omit<PillOption<string>, 'value'> & { selected: boolean; onPress(): void };

const AccessTypeCard = ({ label, icon, selected, onPress }: CardProps) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.pill, selected && styles.selected]}
  >
    <Icon name={icon} width={20} color={selected ? 'accent-500' : undefined} />
    <Typography size="sm" weight="medium" style={styles.label}>
      {label}
    </Typography>
  </Touchable>
);

/**
 * Half of it pads each side of a pill's cell, which makes one GAP between neighbours, and the
 * row's margin of -GAP / 2 takes the same half back at the edges, so that the pills line up with
 * the question.
 */
const GAP = presets[2];

const styles = StyleSheet.create({
  question: { gap: 12 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  half: { width: '50%', padding: GAP / 2 },
  pill: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    minHeight: 56,
    paddingHorizontal: 12,
    paddingVertical: GAP,
    borderWidth: 1.5,
    borderRadius: 16,
    borderColor: colors['border-primary'],
    backgroundColor: colors['background-primary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  label: { flex: 1 },
});
