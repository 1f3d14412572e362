import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/components/sheet/BottomSheet';
import type { BottomSheetProps } from '@/components/sheet/BottomSheetProps';
import { SheetHeading } from '@/components/sheet/SheetHeading';
import { useSheetHandle } from '@/components/sheet/useSheetHandle';
import type { CalendarDay, MarkedDates } from './calendarDays';
import { MonthList, type MonthListProps } from './MonthList';
import { OptionBar } from './OptionBar';
import { useMarkedDates } from './useMarkedDates';
import { type CalendarOption, widenDay } from './widenDay';

const TITLE = 'Select a date';
const SNAP_POINTS = ['95%'];

export type CalendarSheetProps = Omit<BottomSheetProps, 'children' | 'onDismiss'> &
  Pick<MonthListProps, 'minDate' | 'maxDate' | 'pastScrollRange'> & {
    /** As "yyyy-MM-dd". A press replaces them on screen until another list is passed. */
    selectedDays: readonly string[];
    disabledDays?: MarkedDates;
    /** Shows the options that widen a press to a weekend or to the days around it. */
    isPill?: boolean;
    /** The sheet stays open: dismissing it is up to the owner. */
    dayPress?(day: CalendarDay, option: CalendarOption): void;
    /** Once for each opening, however it ends. */
    onDismiss?(): void;
  };

export function CalendarSheet({
  forwardRef,
  selectedDays,
  disabledDays,
  minDate,
  maxDate,
  pastScrollRange,
  isModal = true,
  isPill = true,
  dayPress,
  onChange,
  onDismiss,
  onClose,
  ...rest
}: CalendarSheetProps) {
  const sheet = useSheetHandle(forwardRef);
  const insets = useSafeAreaInsets();
  const { markedDates, select } = useMarkedDates(selectedDays, disabledDays);
  const [pill, setPill] = useState<CalendarOption>('Exact date');
  const option = isPill ? pill : 'Exact date';
  const hasReported = useRef(false);

  const handleDayPress = (day: CalendarDay) => {
    const dates = widenDay(day, option);
    if (dates.length === 0) return;
    select(dates);
    dayPress?.(day, option);
  };

  const reportDismissal = () => {
    if (hasReported.current) return;
    hasReported.current = true;
    onDismiss?.();
  };

  const handleClosePress = () => {
    sheet.current?.dismiss();
    reportDismissal();
  };

  const handleChange: BottomSheetProps['onChange'] = (index, ...position) => {
    if (index >= 0) hasReported.current = false;
    // An inline sheet has no other way to say that it was dragged shut.
    else if (!isModal) reportDismissal();
    onChange?.(index, ...position);
  };

  const handleGone = () => {
    hasReported.current = false;
    onClose?.();
  };

  return (
    <BottomSheet
      snapPoints={SNAP_POINTS}
      accessibilityLabel={TITLE}
      rawContent
      {...rest}
      forwardRef={sheet}
      isModal={isModal}
      onChange={handleChange}
      onDismiss={reportDismissal}
      onClose={handleGone}
    >
      {/* The frame of an inline sheet keeps clear of the safe area by itself. */}
      <View style={[styles.content, isModal && { paddingBottom: insets.bottom }]}>
        <SheetHeading title={TITLE} onClose={handleClosePress} />
        <MonthList
          markedDates={markedDates}
          minDate={minDate}
          maxDate={maxDate}
          pastScrollRange={pastScrollRange}
          mutesWeekdays={option === 'Weekend Only'}
          onDayPress={handleDayPress}
        />
        {isPill && <OptionBar chosen={option} onChoose={setPill} />}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
});
