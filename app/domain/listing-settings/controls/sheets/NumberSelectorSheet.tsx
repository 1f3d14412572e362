import { type IconName, NumberSelector, presets, Slider } from 'korvane';
import pluralize from 'pluralize';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Grip } from '@/components/sheet/parts/Grip';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SettingSheet } from './SettingSheet';
import { SettingSheetButton } from './SettingSheetButton';

type ContentProps = {
  title?: string;
  icon?: IconName;
  min?: number;
  max?: number;
  /** The number that it opens with. */
  defaultVal?: number;
  /** What is counted, in the plural. */
  numberLabel?: string;
  /** Adds a slider, for numbers too large to be counted up to. */
  isSlider?: boolean;
  onSave(value: number): void;
  /** Called after a save too, and when the sheet has gone by itself. */
  closeBottomSheet(): void;
};

type NumberSelectorSheetProps = ContentProps & { forwardRef: Ref<SheetHandle> };

/** Asks for a number. */
export const NumberSelectorSheet = ({ forwardRef, ...content }: NumberSelectorSheetProps) => (
  <SettingSheet
    forwardRef={forwardRef}
    title={content.title}
    handleComponent={Grip}
    // A drag belongs to the thumb.
    enableContentPanningGesture={!content.isSlider}
    onDismiss={content.closeBottomSheet}
  >
    <Content {...content} />
  </SettingSheet>
);

function Content({
  title,
  icon,
  min = 0,
  max = 999,
  defaultVal = min,
  numberLabel,
  isSlider,
  onSave,
  closeBottomSheet,
}: ContentProps) {
  const [value, setValue] = useState(defaultVal);

  return (
    <View style={styles.content}>
      <NumberSelector
        label={title}
        icon={icon}
        value={value}
        min={min}
        max={max}
        numberLabel={numberLabel && pluralize(numberLabel, value)}
        onChange={setValue}
      />
      {isSlider && (
        <Slider
          minimumValue={1}
          maximumValue={max}
          step={1}
          value={value}
          onValueChange={setValue}
          accessibilityLabel={title}
          style={styles.slider}
        />
      )}
      <SettingSheetButton
        onPress={() => {
          onSave(value);
          closeBottomSheet();
        }}
      >
        Save
      </SettingSheetButton>
    </View>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: presets[4],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  slider: { alignSelf: 'stretch' },
});
