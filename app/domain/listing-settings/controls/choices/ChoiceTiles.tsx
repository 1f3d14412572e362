/*
 * Lays choices out as icon tiles in a sideways scroller, for single and multiple choice alike. The
 * shape of chosen settles which of the two it is, and the group role, the tile roles and the
 * comparison follow from that. Presses are only reported through onChoose; the parent works out
 * the new answer.
 */
import { HorizontalScroll, presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { mouseDragProps } from '@/components/list/mouseDragProps';
import { moderateScale } from '@/components/theme/scaling';
import type { Choice } from '@/domain/listing-settings/controls/getChoices';
import { ChoiceTile } from './ChoiceTile';

type Props = {
  /** The question that the choices answer. */
  label?: string | null;
  /**
   * Values serve as React keys, so they have to be unique within the list.
   */
  choices: readonly Choice[];
  /** A list makes it a multiple choice. */
  chosen: string | string[];
  onChoose(value: string): void;
  isRound?: boolean | null;
};

/** Choices told apart by their icons, in a row that scrolls when it is full. */
export function ChoiceTiles({ label, choices, chosen, onChoose, isRound }: Props) {
  // An empty list still counts as multiple choice, so the tiles remain checkboxes when nothing is
  // chosen.
  const isMulti = Array.isArray(chosen);

  return (
    <HorizontalScroll {...mouseDragProps} bounces={false}>
      <View role={isMulti ? 'group' : 'radiogroup'} aria-label={label ?? undefined} style={styles.row}>
        {choices.map((choice) => (
          <ChoiceTile
            key={choice.value}
            role={isMulti ? 'checkbox' : 'radio'}
            choice={choice}
            isChosen={isMulti ? chosen.includes(choice.value) : chosen === choice.value}
            isRound={isRound}
            onPress={() => onChoose(choice.value)}
            style={styles.choice}
          />
        ))}
      </View>
    </HorizontalScroll>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: presets[3] },
  choice: { maxWidth: moderateScale(112) },
});
