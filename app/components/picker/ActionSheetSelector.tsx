import { useActionSheet } from '@expo/react-native-action-sheet';
import { colors, presets, radius, Text, Touchable } from 'korvane';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OutlineGlyphIcon } from '@/components/icon/OutlineGlyphIcon';
import { palette } from '@/components/theme/palette';
import { moderateScale } from '@/components/theme/scaling';
import { fontWeights } from '@/components/theme/typography';

export type ActionSheetSelectorProps<Value> = {
  /** The last one cancels. */
  options: readonly { title: string; value: Value }[];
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
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();
  const title = options.find(({ value }) => value === selectedOption)?.title ?? 'Select one';
  const cancelButtonIndex = options.length - 1;

  const choose = () =>
    showActionSheetWithOptions(
      {
        options: options.map((option) => option.title),
        cancelButtonIndex,
        tintColor: palette.textDark,
        cancelButtonTintColor: palette.textDark,
        textStyle: styles.option,
        containerStyle: { ...styles.options, paddingBottom: Math.max(bottom, presets[3]) },
      },
      (index = -1) => {
        const option = options[index];
        if (index === cancelButtonIndex) onCancel?.();
        else if (option) onSelect(option.value);
      },
    );

  return (
    <Touchable
      role="combobox"
      aria-label={[accessibilityLabel, title].filter(Boolean).join(', ')}
      drawnHeight={HEIGHT}
      onPress={choose}
      style={styles.button}
    >
      <Text preset="headline" weight="bold" style={[styles.label, textStyles]}>
        {title}
      </Text>
      <OutlineGlyphIcon name="down" size={12} />
    </Touchable>
  );
}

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
  options: { borderTopLeftRadius: radius.lg, borderTopRightRadius: radius.lg, paddingTop: presets[2] },
  option: { fontFamily: fontWeights.medium },
});
