/*
 * Draws a filter's choices as pills in a radio group. Nothing is kept here: the checked pill
 * follows from `value`, and a press hands `switchChoice(value, key)` to `onValueUpdated`, so the
 * look changes once the parent passes a new `value`. The generation picks the row style, the pill
 * style and the text component, while the press logic is the same for both.
 */
import { colors, presets, radius, Text, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import type { SearchGeneration } from '@/domain/search/SearchGeneration';
import { ChoiceIcon } from '@/domain/search/widgets/ChoiceIcon';
import { switchChoice } from '@/domain/search/widgets/choiceRules';
import type { SingleChoiceProps } from './SingleChoiceProps';

type Props = SingleChoiceProps & { generation: SearchGeneration };

/** The newer pills stand two to a row; the older ones share one row, with the icon above the label. */
export const FilterRadioPills = ({ generation, filter, value, onValueUpdated }: Props) => (
  <View role="radiogroup" aria-label={filter.label} style={[styles.pills, rows[generation]]}>
    {filter.choices.map(({ key, label, icon }) => {
      // Without a `value` no key matches, and no pill is checked.
      const isSelected = key === value;
      const ink = isSelected ? colors.white : colors['blackAlpha-full'];
      return (
        <Touchable
          key={key}
          role="radio"
          aria-checked={isSelected}
          onPress={() => onValueUpdated(switchChoice(value, key))}
          style={[styles.pill, pills[generation], isSelected && styles.selected]}
        >
          <ChoiceIcon icon={icon} color={isSelected ? colors.white : colors['text-secondary']} />
          {generation === 'v2' ? (
            <Typography color={ink} style={styles.label}>
              {label}
            </Typography>
          ) : (
            <Text weight={isSelected ? 'bold' : 'semibold'} color={ink} style={styles.label}>
              {label}
            </Text>
          )}
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: presets[2] },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingVertical: presets[2],
    borderWidth: 1,
    borderColor: colors['border-primary'],
  },
  selected: { borderColor: colors['blackAlpha-full'], backgroundColor: colors['blackAlpha-full'] },
  label: { flexShrink: 1, textAlign: 'center' },
});

/**
 * Only the newer row wraps. Two pills with a basis of 45% take 90% of a line, so a third one moves
 * to the next.
 */
const rows = StyleSheet.create({ v1: {}, v2: { flexWrap: 'wrap' } });

/**
 * A basis below 50% leaves room for the gap between two pills, and `flexGrow` then fills what is
 * left. With three choices the last pill therefore takes a whole line.
 */
const pills = StyleSheet.create({
  v1: { flex: 1, gap: presets[1], paddingHorizontal: presets[1], borderRadius: radius.lg },
  v2: {
    flexDirection: 'row',
    flexBasis: '45%',
    flexGrow: 1,
    gap: presets[2],
    paddingHorizontal: presets[3],
    borderRadius: radius.full,
  },
});
