/*
 * Shows the choices as a grid of icon tiles of which one can be chosen. The rules may set the
 * shape of the tiles and how many go in a row; inRows cuts the choices accordingly, and each tile
 * takes an equal share of the width. A press stores the draft and then tells the parent.
 */
import { presets } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { ControlHeading } from '@/components/form/parts/ControlHeading';
import { horizontalSpacing } from '@/components/theme/spacing';
import type { ControlProps } from '@/domain/listing-settings/controls/ControlProps';
import { getChoices } from '@/domain/listing-settings/controls/getChoices';
import { getRules } from '@/domain/listing-settings/controls/getRules';
import { inRows } from '@/domain/listing-settings/controls/inRows';
import { usePropertyDraft } from '@/domain/listing-settings/controls/usePropertyDraft';
import { ChoiceTile } from './ChoiceTile';

const ITEMS_PER_ROW = 3;

type Props = ControlProps & {
  /** Called with every press, also on what is chosen already. */
  afterSelection?(): void;
};

/** One of several choices, each an icon with its name. */
export function GridSelector({ control, selector, options, rules, afterSelection }: Props) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  const { rounded, appItemsPerRow } = getRules(rules, 'GridSelectorRules') ?? {};
  // Missing, zero and negative counts give three per row, which also keeps the width below from
  // dividing by zero. A count of 4 makes tiles of 25%.
  const perRow = appItemsPerRow && appItemsPerRow > 0 ? appItemsPerRow : ITEMS_PER_ROW;

  return (
    <View>
      <ControlHeading control={control} />
      <View role="radiogroup" aria-label={control.label ?? undefined} style={styles.grid}>
        {inRows(getChoices(options), perRow).map((row) => (
          <View key={row[0]?.value} style={styles.row}>
            {row.map((choice) => (
              <ChoiceTile
                key={choice.value}
                role="radio"
                choice={choice}
                isChosen={choice.value === value}
                isRound={rounded}
                onPress={() => {
                  // The draft is set first, so a parent that moves on in afterSelection does so
                  // with the choice already handed over.
                  setDraft(choice.value);
                  afterSelection?.();
                }}
                style={[styles.choice, { width: `${100 / perRow}%` }]}
              />
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * A last row with one tile out of three has two thirds of its width free; space-around splits that
 * evenly, so the tile sits in the middle.
 */
const styles = StyleSheet.create({
  grid: { gap: presets[3], marginHorizontal: -horizontalSpacing.small },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  choice: { paddingHorizontal: presets[1] },
});
