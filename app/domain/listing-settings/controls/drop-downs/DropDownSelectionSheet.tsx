/*
 * Draws a bottom sheet with one radio pill per choice and a Save button in a footer below the
 * scrolling list. The outer component keeps the frame of the sheet and passes everything else on
 * to the list inside it. The list holds the pick in its own state, starting from the default, so a
 * tap on a pill changes nothing for the caller. Only Save lets the pick out: it looks the value up
 * among the choices, hands the result over and then asks to be closed.
 */
import { colors, Pill, presets, Typography } from 'korvane';
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Grip } from '@/components/sheet/parts/Grip';
import { SheetScroll } from '@/components/sheet/parts/SheetScroll';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { SettingSheet } from '@/domain/listing-settings/controls/sheets/SettingSheet';
import { SettingSheetButton } from '@/domain/listing-settings/controls/sheets/SettingSheetButton';

type SheetChoice = { value?: string | null; description?: string | null; disabled?: boolean };
/**
 * What the caller receives: unlike in the incoming choices, the value is sure to be a string here.
 */
type PickedChoice = { value: string; description?: string | null };

type Props = {
  forwardRef: Ref<SheetHandle>;
  title: string;
  option: { selectOptions?: readonly SheetChoice[] | null };
  /** The value that each opening begins with. */
  defaultValue?: string | null;
  /** Hears nothing when no choice was picked. */
  onHandleSave(choice?: PickedChoice): void;
  /**
   * Called after each save, also when nothing was picked.
   */
  closeBottomSheet(): void;
};

/** A list of choices above a button that takes the picked one. */
export const DropDownSelectionSheet = ({ forwardRef, title, ...list }: Props) => (
  <SettingSheet rawContent forwardRef={forwardRef} title={title} snapPoints={['60%']} handleComponent={Grip}>
    <ChoiceList title={title} {...list} />
  </SettingSheet>
);

/** Built anew for each opening, so what was picked and not saved is gone. */
function ChoiceList({
  title,
  option,
  defaultValue,
  onHandleSave,
  closeBottomSheet,
}: Omit<Props, 'forwardRef'>) {
  const { bottom } = useSafeAreaInsets();
  // The default is read only when the list mounts; a later change of the prop doesn't move the
  // pick.
  const [picked, setPicked] = useState(defaultValue);
  // Choices whose value is null or missing are dropped, because the value is both the key of a
  // pill and what the pick is compared with. An empty string is still a string and stays.
  const choices = (option.selectOptions ?? []).filter(
    (choice): choice is SheetChoice & PickedChoice => typeof choice.value === 'string',
  );

  function save() {
    // With the choices "a" and "b", a pick of "b" hands over that whole choice, while a default of
    // "c" finds none and hands over undefined.
    onHandleSave(choices.find((choice) => choice.value === picked));
    closeBottomSheet();
  }

  return (
    <View style={styles.sheet}>
      <Typography role="heading" variant="title" size="sm" weight="bold" style={styles.title}>
        {title}
      </Typography>
      <SheetScroll role="radiogroup" aria-label={title} contentContainerStyle={styles.choices}>
        {choices.map(({ value, description, disabled }) => (
          <Pill
            key={value}
            role="radio"
            selected={value === picked}
            disabled={disabled}
            onPress={() => setPicked(value)}
            style={styles.choice}
          >
            {description || value}
          </Pill>
        ))}
      </SheetScroll>
      <View style={[styles.footer, { paddingBottom: presets[3] + bottom }]}>
        <SettingSheetButton onPress={save}>Save</SettingSheetButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: { paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3], textAlign: 'center' },
  choices: { gap: 12, paddingHorizontal: horizontalSpacing.midLarge, paddingBottom: presets[3] },
  // A long one wraps.
  choice: { height: 'auto', minHeight: 52 },
  footer: {
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopWidth: 1,
    borderTopColor: colors['border-secondary'],
    backgroundColor: colors.white,
  },
});
