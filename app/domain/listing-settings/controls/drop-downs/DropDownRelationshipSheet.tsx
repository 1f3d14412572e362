import { presets, Slider, Typography } from 'korvane';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Grip } from '@/components/sheet/parts/Grip';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { Localization } from '@/core/localization/Localization';
import { SettingSheet } from '@/domain/listing-settings/controls/sheets/SettingSheet';
import { SettingSheetButton } from '@/domain/listing-settings/controls/sheets/SettingSheetButton';
import { numberToTimeLabel } from './numberToTimeLabel';
import type { Pair } from './pairs';

type Props = {
  forwardRef: Ref<SheetHandle>;
  title: string;
  /** Written after a distance. Feet are shown in the region's own unit. */
  unit: string;
  /** Hours of the day, in halves; or a whole length. */
  mode: 'time' | 'distance';
  /** Both ends on one track, the start below the end. */
  isCoupled: boolean;
  min: number;
  max: number;
  /** The pair when coupled, else the one number. */
  value: number | Pair;
  onChange(value: number | Pair): void;
  onHandleSave(): void;
  closeBottomSheet?(): void;
};

/** Sets one end of a pair, or both at once, on a track. */
export function DropDownRelationshipSheet({
  forwardRef,
  title,
  unit,
  mode,
  isCoupled,
  min,
  max,
  value,
  onChange,
  onHandleSave,
  closeBottomSheet,
}: Props) {
  const step = mode === 'time' ? 0.5 : 1;
  const describe = (number: number) => {
    if (mode === 'time') return numberToTimeLabel(number);
    return unit === 'ft' ? Localization().formatSize(number, 'short') : `${number} ${unit}`.trim();
  };

  return (
    <SettingSheet
      forwardRef={forwardRef}
      title={title}
      handleComponent={Grip}
      // A drag belongs to the thumbs.
      enableContentPanningGesture={false}
      onDismiss={closeBottomSheet}
    >
      <View style={styles.content}>
        <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.centred}>
          {title}
        </Typography>
        <Typography variant="title" size="xl" weight="extrabold" style={styles.centred}>
          {/* A line breaks between two values, not within one. */}
          {[value]
            .flat()
            .map((each) => describe(each).replace(' ', '\u00A0'))
            .join(' - ')}
        </Typography>
        <Slider<number | Pair>
          value={value}
          onValueChange={onChange}
          minimumValue={min}
          maximumValue={max}
          step={step}
          minimumDistance={isCoupled ? step : 0}
          accessibilityLabel={title}
          describeValue={describe}
        />
        <SettingSheetButton onPress={onHandleSave}>Save</SettingSheetButton>
      </View>
    </SettingSheet>
  );
}

const styles = StyleSheet.create({
  content: {
    gap: presets[4],
    paddingBottom: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  centred: { textAlign: 'center' },
});
