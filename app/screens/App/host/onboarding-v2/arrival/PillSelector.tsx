/*
 * Draws one question as a radio group of pills and reports a press through onChange; the chosen
 * value stays with the caller. Each pill gets a minimum width that grows with the phone's text
 * size, and when two no longer fit beside each other, wrapping puts them on rows of their own.
 */
import { colors, Icon, type IconName, presets, Touchable, Typography } from 'korvane';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export type PillOption<Value> = { value: Value; label: string; icon: IconName };

type Props<Value> = {
  label: string;
  options: readonly PillOption<Value>[];
  value: Value | null | undefined;
  onChange(value: Value): void;
};

/** The width of "confirmation" at the usual text size. */
const LONGEST_WORD = 80;

/** A single-choice question with two options per row, or one per row in large text. */
export function PillSelector<Value extends string>({ label, options, value, onChange }: Props<Value>) {
  const { fontScale } = useWindowDimensions();
  // At a font scale of 1 the words get 80, at 1.5 they get 120, while the space around them stays
  // the same.
  const minWidth = BESIDE_WORDS + LONGEST_WORD * fontScale;

  return (
    <View role="radiogroup" aria-label={label} style={styles.question}>
      <Typography weight="semibold">{label}</Typography>
      <View style={styles.pills}>
        {options.map((option) => (
          <View key={option.value} style={[styles.half, { minWidth }]}>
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
}

type CardProps = Omit<PillOption<string>, 'value'> & { selected: boolean; onPress(): void };

const AccessTypeCard = ({ label, icon, selected, onPress }: CardProps) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.pill, selected && styles.selected]}
  >
    <Icon name={icon} width={ICON} color={selected ? 'accent-500' : undefined} />
    <Typography size="sm" weight="medium" style={styles.label}>
      {label}
    </Typography>
  </Touchable>
);

const GAP = presets[2];
const ICON = 20;
const PADDING = 12;
const BORDER = 1.5;
/**
 * What a pill needs besides its words: padding and border on both sides, the icon, and two GAPs,
 * one between icon and label and one made of the two halves around the pill. Without the GAPs that
 * is 2 * (12 + 1.5) + 20 = 47.
 */
const BESIDE_WORDS = 2 * (GAP + PADDING + BORDER) + ICON;

/**
 * flexGrow lets a pill that sits alone on its row fill it; the negative margin cancels the padding
 * at the outer edges.
 */
const styles = StyleSheet.create({
  question: { gap: 12 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', margin: -GAP / 2 },
  half: { width: '50%', flexGrow: 1, padding: GAP / 2 },
  pill: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    minHeight: 56,
    paddingHorizontal: PADDING,
    paddingVertical: GAP,
    borderWidth: BORDER,
    borderRadius: 16,
    borderColor: colors['border-primary'],
    backgroundColor: colors['background-primary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
  label: { flex: 1 },
});
