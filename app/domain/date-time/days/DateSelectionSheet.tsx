import type { Ref } from 'react';
import { BottomSheet, type SheetHandle } from '@/components';
import { MonthCalendar, type MonthCalendarProps } from './MonthCalendar';

type Props = MonthCalendarProps & {
  forwardRef?: Ref<SheetHandle>;
  isModal?: boolean;
  onDismiss?(): void;
  /** The month stands in its place on the screen. */
  doNotRenderInSheet?: boolean;
};

const SNAP_POINTS = ['50%', '90%'];

/** A month to choose a day from. */
export function DateSelectionSheet({
  forwardRef = null,
  isModal = false,
  onDismiss,
  doNotRenderInSheet = false,
  ...calendar
}: Props) {
  const month = <MonthCalendar {...calendar} />;
  if (doNotRenderInSheet) return month;
  return (
    <BottomSheet
      forwardRef={forwardRef}
      isModal={isModal}
      snapPoints={SNAP_POINTS}
      wavePreset="waveOnly"
      dismissPreset="leftX"
      onDismiss={onDismiss}
    >
      {month}
    </BottomSheet>
  );
}
