/*
 * Lists a property's options as rows with a check circle, of which any number can be on. The
 * stored value is read into a list, each press builds a new list from it, and that list becomes
 * the draft. The rows are redrawn from the value the draft hook returns, so no selection is kept
 * here.
 */
import { colors, MIN_TARGET, presets, Text, Touchable } from 'korvane';
import { StyleSheet, View } from 'react-native';
import { LagunexSvg } from '@/components/icon/LagunexSvg';
import { StrokeGlyphIcon } from '@/components/icon/StrokeGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { ControlHeading } from './ControlHeading';
import type { ControlProps } from './ControlProps';
import { getChoices } from './getChoices';
import { readList } from './readList';
import { usePropertyDraft } from './usePropertyDraft';

/**
 * Also gives the border radius, as half of it, so the mark stays round if the size changes.
 */
const CIRCLE = moderateScale(30);

/** Any number of choices, a row each; none is a valid answer. */
export function MultiRadioSelector({ control, selector, options }: ControlProps) {
  const { value, setDraft } = usePropertyDraft({ control, selector });
  // The stored value need not be a list, so it is normalised before includes and filter are used
  // on it.
  const chosen = readList(value);

  // Builds a new list rather than changing the current one. An added option goes to the end, so
  // the order is that of pressing: from A and B, pressing A leaves B, and pressing it again gives
  // B, A. Removing the last one sets an empty list.
  const toggle = (option: string) =>
    setDraft(chosen.includes(option) ? chosen.filter((each) => each !== option) : [...chosen, option]);

  return (
    <View>
      <ControlHeading control={control} />
      <View role="group" aria-label={control.label ?? undefined}>
        {getChoices(options).map(({ value: option, label, icon }) => {
          // The option's value is renamed above because value already stands for the whole answer
          // in this component.
          const isChosen = chosen.includes(option);
          return (
            <Touchable
              key={option}
              role="checkbox"
              aria-checked={isChosen}
              onPress={() => toggle(option)}
              style={styles.row}
            >
              {!!icon && <LagunexSvg icon={icon} />}
              <Text style={styles.label}>{label || option}</Text>
              <View style={[styles.circle, isChosen && styles.chosen]}>
                {isChosen && <StrokeGlyphIcon name="check" size={moderateScale(18)} color={colors.white} />}
              </View>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The circle has its border in both states, so a press changes its colours but not its size.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: presets[2],
    minHeight: MIN_TARGET,
    paddingVertical: presets[1],
  },
  label: { flex: 1 },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: CIRCLE / 2,
    borderColor: colors['gray-1'],
  },
  chosen: { borderColor: colors.blue, backgroundColor: colors.blue },
});
