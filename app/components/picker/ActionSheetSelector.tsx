/*
 * Shows the title of the current choice on a button, and on a press hands the options to a choice
 * sheet, which gets the owner's `onSelect` and `onCancel`. No choice is kept here: the title
 * changes only when the owner passes a new `selectedOption`.
 */
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { moderateScale } from '@/components/theme/scaling';
import { type Choice, useChoiceSheet } from './useChoiceSheet';

type ActionSheetSelectorProps<Value> = {
  /** The last one cancels. */
  options: readonly Choice<Value>[];
  selectedOption: Value;
  onSelect(value: Value): void;
  onCancel?(): void;
  textStyles?: StyleProp<TextStyle>;
  /** What is chosen here, said before the choice. */
  accessibilityLabel?: string;
};

/** A small button that names the choice, and opens a sheet of them all. */
export function ActionSheetSelector<Value>({
  options,
  selectedOption,
  onSelect,
  onCancel,
  textStyles,
  accessibilityLabel,
}: ActionSheetSelectorProps<Value>) {
  // The sheet is an element that has to be rendered next to the button, or `openChoices` would
  // have nothing to show.
  const { openChoices, choiceSheet } = useChoiceSheet();
  // Compared by `===`, so an object must be the same instance as in `options`. The title also ends
  // the spoken label: 'Sort' and 'Newest' give 'Sort, Newest', and without a label the comma goes
  // too.
  const title = options.find(({ value }) => value === selectedOption)?.title ?? 'Select one';

  return (
    <>
      <Touchable
        role="combobox"
        aria-label={[accessibilityLabel, title].filter(Boolean).join(', ')}
        drawnHeight={HEIGHT}
        onPress={() => openChoices(options, { selected: selectedOption, onSelect, onCancel })}
        style={styles.button}
      >
        <Text preset="headline" weight="bold" style={[styles.label, textStyles]}>
          {title}
        </Text>
        <OutlineGlyphIcon name="down" size={12} />
      </Touchable>
      {choiceSheet}
    </>
  );
}

/**
 * Serves both as the height told to `Touchable` and as the button's minimum, so the two stay
 * equal.
 */
const HEIGHT = 36;

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: presets[2],
    minHeight: HEIGHT,
    paddingHorizontal: presets[3],
    borderWidth: 1,
    borderColor: colors['border-primary'],
    borderRadius: radius.full,
    backgroundColor: colors.white,
  },
  label: { fontSize: moderateScale(14), textTransform: 'capitalize' },
});
