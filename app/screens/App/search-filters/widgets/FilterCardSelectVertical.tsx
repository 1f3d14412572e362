/*
 * Draws a single-choice filter as a column of cards, each with a label and an optional
 * description. The cards keep no selection of their own: a press passes the current value and the
 * pressed key through `switchChoice`, and the result goes to `onValueUpdated`, whose owner hands
 * back the new `value`.
 */
import { colors, presets, radius, Touchable, Typography } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { switchChoice } from '@/domain/search/widgets/choiceRules';
import type { SingleChoiceProps } from './SingleChoiceProps';

export const FilterCardSelectVertical = ({ filter, value, onValueUpdated }: SingleChoiceProps) => (
  <View role="radiogroup" aria-label={filter.label} style={styles.cards}>
    {!!filter.description && (
      <Typography size="sm" color="text-secondary">
        {filter.description}
      </Typography>
    )}
    {filter.choices.map(({ key, label, description }) => {
      // Without a value no key matches, and no card is selected.
      const isSelected = key === value;
      return (
        <Touchable
          key={key}
          role="radio"
          aria-checked={isSelected}
          onPress={() => onValueUpdated(switchChoice(value, key))}
          style={[styles.card, isSelected && styles.selected]}
        >
          <Typography weight="medium" color={isSelected ? 'text-primary' : 'text-secondary'}>
            {label}
          </Typography>
          {!!description && (
            <Typography size="sm" weight="medium" color="text-secondary">
              {description}
            </Typography>
          )}
        </Touchable>
      );
    })}
  </View>
);

/**
 * The border is 1 wide in both states and `selected` changes only colours, so the cards don't move
 * when the choice does.
 */
const styles = StyleSheet.create({
  cards: { gap: presets[2] },
  card: {
    gap: presets[1],
    padding: presets[3],
    borderWidth: 1,
    borderRadius: radius.md,
    borderColor: colors['border-primary'],
    backgroundColor: colors['background-primary'],
  },
  selected: { borderColor: colors['border-accent'], backgroundColor: colors['accent-50'] },
});
