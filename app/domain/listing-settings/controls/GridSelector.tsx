/*
 * Shows a property's options as a grid of icon tiles of which one can be chosen. The options are
 * cut into rows whose length comes from the server's rules, and the tile whose value equals the
 * current one is highlighted. A press writes the option to the draft and then notifies the parent.
 * The component keeps no selection of its own, so the highlight follows the value that the draft
 * hook returns.
 */
import { colors, MIN_TARGET, presets, radius, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';
import { ControlHeading } from './ControlHeading';
import type { ControlProps } from './ControlProps';
import { getOptions } from './getOptions';
import { getRules } from './getRules';
import { inRows } from './inRows';
import { usePropertyDraft } from './usePropertyDraft';

/**
 * Used when the rules give no usable row length.
 */
const ITEMS_PER_ROW = 3;

type Props = ControlProps & {
  /** Called with every press, also on what is chosen already. */
  afterSelection?(): void;
};

/** One of several choices, each an icon with its name. */
export function GridSelector({ control, selector, options, rules, afterSelection }: Props) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  // Rules are optional, and the empty object lets both names be read as undefined when there are
  // none.
  const { rounded, appItemsPerRow } = getRules(rules, 'GridSelectorRules') ?? {};
  // Zero, a negative number or no number falls back to 3, which also protects the width below from
  // a division by zero. With 4 per row each choice is 25% wide.
  const perRow = appItemsPerRow && appItemsPerRow > 0 ? appItemsPerRow : ITEMS_PER_ROW;

  return (
    <View>
      <ControlHeading control={control} />
      <View role="radiogroup" aria-label={control.label ?? undefined} style={styles.grid}>
        {inRows(getOptions(options, 'GridSelectorOptions'), perRow).map((row) => (
          <View key={row[0]?.value} style={styles.row}>
            {row.map((option) => {
              // This is a strict comparison with a single value, so no tile is highlighted while
              // the value matches no option.
              const isSelected = option.value === value;
              return (
                <Touchable
                  key={option.value}
                  role="radio"
                  aria-checked={isSelected}
                  onPress={() => {
                    // The draft is set before the callback runs, so a parent that moves on in
                    // afterSelection does so with the choice already handed over. Keep this order.
                    setDraft(option.value);
                    afterSelection?.();
                  }}
                  style={[styles.choice, { width: `${100 / perRow}%` }]}
                >
                  <View style={[styles.tile, rounded && styles.disc, isSelected && styles.selected]}>
                    <LagunexSvg
                      icon={option.icon}
                      width={28}
                      height={28}
                      color={isSelected ? colors.white : undefined}
                    />
                  </View>
                  <Text
                    preset="subheadline"
                    weight={isSelected ? 'semibold' : undefined}
                    numberOfLines={2}
                    style={styles.name}
                  >
                    {option.label || option.value}
                  </Text>
                </Touchable>
              );
            })}
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The grid's negative margin lets it reach past its parent's sides. The disc style stands after
 * the tile style in the list, so its larger size and full radius override the tile's. Since widths
 * are percentages, the choices of a short last row stay as wide as those above.
 */
const styles = StyleSheet.create({
  grid: { gap: presets[3], marginHorizontal: -horizontalSpacing.small },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  choice: { alignItems: 'center', gap: presets[2], minHeight: MIN_TARGET, paddingHorizontal: presets[1] },
  tile: {
    width: moderateScale(58),
    height: moderateScale(58),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: colors['gray-2'],
  },
  disc: { width: moderateScale(64), height: moderateScale(64), borderRadius: radius.full },
  selected: { backgroundColor: colors.blue },
  name: { textAlign: 'center', textTransform: 'capitalize' },
});
