/*
 * Shows a form row with the chosen day, and opens a sheet with a month calendar from it. No day is
 * kept here: presses go through `onDayPress` to the owner, who sends back `markedDates` and
 * `value`. Closing the sheet by its cross tells the owner nothing, so a day marked but not saved
 * stays marked until the owner changes it.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { presets } from 'korvane';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LinedFooter } from '@/components/frames/LinedFooter';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import { SheetCross } from '@/components/sheet/parts/SheetCross';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { useScreenHeight } from '@/components/utils/device/useScreenHeight';
import { FormCalendarComponent, type FormCalendarComponentProps } from './FormCalendarComponent';
import { FormSheetRow, type FormSheetRowProps } from './FormSheetRow';

/** What a month of six weeks takes, with all that stands around it. */
const CONTENT_HEIGHT = 600;

type FormCalendarProps = FormSheetRowProps &
  FormCalendarComponentProps & {
    /** Over the calendar. */
    customHeader?: ReactNode;
    /**
     * Gets no day, so the owner must already hold the one last pressed.
     */
    onSave(): void;
  };

/** Chooses a day in a sheet. The owner marks the pressed day, and takes it over on "Save". */
export function FormCalendar({
  label,
  description,
  value,
  showDivider,
  customHeader,
  onSave,
  ...calendar
}: FormCalendarProps) {
  const sheet = useRef<SheetHandle>(null);
  // Three quarters of the screen are enough from a height of 800 on: 800 * 0.75 is 600, which is
  // not below the content's height, and the sheet takes 75%. A height of 700 gives 525, and the
  // sheet takes 92%.
  const isLowScreen = useScreenHeight() * 0.75 < CONTENT_HEIGHT;

  // The sheet is told to close before the owner hears of it, so the closing does not depend on
  // what `onSave` does.
  const save = () => {
    sheet.current?.dismiss();
    onSave();
  };

  return (
    <>
      <FormSheetRow
        label={label}
        description={description}
        value={value}
        showDivider={showDivider}
        onPress={() => sheet.current?.present()}
      />
      <BottomSheet
        isModal
        forwardRef={sheet}
        snapPoints={[isLowScreen ? '92%' : '75%']}
        wavePreset="waveOnly"
        backdropBehavior="close"
        accessibilityLabel={label}
      >
        <BottomSheetScrollView showsVerticalScrollIndicator={false} style={styles.body}>
          <View style={styles.heading}>
            <SheetCross onPress={() => sheet.current?.dismiss()} />
            {customHeader}
          </View>
          <FormCalendarComponent {...calendar} />
        </BottomSheetScrollView>
        <LinedFooter style={styles.footer}>
          <Button preset="smallPrimary" text="Save" onPress={save} />
        </LinedFooter>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1 },
  heading: {
    alignItems: 'flex-start',
    gap: presets[2],
    paddingVertical: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  footer: { alignItems: 'flex-end', paddingVertical: presets[2] },
});
