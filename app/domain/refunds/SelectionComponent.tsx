/*
 * Draws one radio row: an optional icon, a title with an optional badge, a description and the
 * radio mark. It keeps no state: a press hands `option` back through `onSelect`, and the mark
 * moves once the caller passes a new `isSelected`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LagunexSvg } from '@/components';
import { RadioController } from '@/components/controls/RadioController';

type Props<Option> = {
  option: Option;
  isSelected: boolean;
  /**
   * `NoInfer` leaves `option` alone to set the type. With `option="cash"` it is the literal
   * `'cash'`, and a handler that takes `'cash' | 'credits'` still fits.
   */
  onSelect(option: NoInfer<Option>): void;
  title: string;
  icon?: IconName;
  isRecommended?: boolean;
  /**
   * Placed straight into a `View`, so words have to come inside a `Text`.
   */
  description?: ReactNode;
  /**
   * Blocks the press and fades the row, but a selected row still shows as checked.
   */
  disabled?: boolean;
};

/** One of a few options. Stands in a `radiogroup`. */
export const SelectionComponent = <const Option,>({
  option,
  isSelected,
  onSelect,
  title,
  icon,
  isRecommended = false,
  description,
  disabled = false,
}: Props<Option>) => (
  <Touchable
    role="radio"
    aria-checked={isSelected}
    disabled={disabled}
    onPress={() => onSelect(option)}
    style={[styles.row, disabled && styles.disabled]}
  >
    {icon && <LagunexSvg icon={icon} width={24} height={24} color={colors['text-primary']} />}
    <View style={styles.words}>
      <View style={styles.titleLine}>
        <Text preset="subheadline" weight="semibold">
          {title}
        </Text>
        {isRecommended && (
          <View style={styles.badge}>
            <Text preset="caption" weight="bold" color="text-accent">
              Recommended
            </Text>
          </View>
        )}
      </View>
      {description}
    </View>
    <RadioController isSelected={isSelected} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: presets[3], paddingVertical: presets[3] },
  disabled: { opacity: 0.2 },
  words: { flex: 1, gap: presets[1] },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: presets[2] },
  badge: {
    paddingVertical: 2,
    paddingHorizontal: presets[2],
    borderRadius: radius.full,
    backgroundColor: colors['accent-100'],
  },
});
