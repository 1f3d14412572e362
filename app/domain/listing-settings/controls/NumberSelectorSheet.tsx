/*
 * Opens a modal sheet in which a number is picked with a stepper and, if wanted, a slider. Both
 * controls work on one local value, so moving either moves the other. The number reaches the
 * parent only through Save; dismissing the sheet reports that it closed and drops the change.
 */
import { Button, colors, type IconName, NumberSelector, presets, radius, Slider } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { moderateScale } from '@/components/theme/scaling';
import { horizontalSpacing } from '@/components/theme/spacing';

type ContentProps = {
  title?: string;
  icon?: IconName;
  /**
   * Defaults to 0, and max to 999, when left out.
   */
  min?: number;
  max?: number;
  /** The number that it opens with. */
  defaultVal?: number;
  numberLabel?: string;
  /** Adds a slider, for numbers too large to be counted up to. */
  isSlider?: boolean;
  /**
   * Receives the number just before closeBottomSheet is called.
   */
  onSave(value: number): void;
  /** Called after a save too, and when the sheet has gone by itself. */
  closeBottomSheet(): void;
};

/**
 * The ref lets the parent operate the sheet; the remaining props are passed on to the content.
 */
export type NumberSelectorSheetProps = ContentProps & { forwardRef: Ref<SheetHandle> };

/** Asks for a number. */
export const NumberSelectorSheet = ({ forwardRef, ...content }: NumberSelectorSheetProps) => (
  <BottomSheet
    isModal
    forwardRef={forwardRef}
    backdropBehavior="close"
    accessibilityLabel={content.title}
    onDismiss={content.closeBottomSheet}
  >
    <Content {...content} />
  </BottomSheet>
);

/**
 * The default of defaultVal refers to min, so min has to come first in this list. With a min of 3
 * and no defaultVal the sheet starts at 3, and with neither it starts at 0.
 */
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
  // The prop only seeds the state. A new defaultVal does not change the number while the content
  // stays mounted.
  const [value, setValue] = useState(defaultVal);

  return (
    <View style={styles.content}>
      <View style={styles.grip} />
      <NumberSelector
        label={title}
        icon={icon}
        value={value}
        min={min}
        max={max}
        numberLabel={numberLabel}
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
      <Button
        variant="primary"
        buttonStyle="capsule"
        fullWidth
        onPress={() => {
          // The value is handed over before closing, so the parent has it when it reacts to the
          // close.
          onSave(value);
          closeBottomSheet();
        }}
      >
        Save
      </Button>
    </View>
  );
}

/**
 * The content is centred, so the slider has to stretch itself to get the full width.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: presets[4],
    paddingTop: presets[2],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  grip: {
    width: moderateScale(40),
    height: moderateScale(6),
    borderRadius: radius.full,
    backgroundColor: colors['blackAlpha-16'],
  },
  slider: { alignSelf: 'stretch' },
});
