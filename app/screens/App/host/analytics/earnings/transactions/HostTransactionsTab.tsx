import { parseISO } from 'date-fns';
import { colors, presets, radius, shadows } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { HostEarningHistSwitchTabSwitchTo, HostEarningsSwitchTabSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { DateRangeSelector } from './DateRangeSelector';
import { TransactionsList } from './TransactionsList';
import { TransactionTypeTabs } from './TransactionTypeTabs';
import type { TransactionType } from './transactionDocuments';
import { getRange, moveEnd, type PickedDays, type RangeEnd, toDays } from './transactionRange';

/** What the host was paid or will be, booking by booking. It covers all their listings. */
export function HostTransactionsTab() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const isFocused = useIsScreenFocused();
  useEffect(() => {
    if (!isFocused) return;
    SegmentService.client?.hostEarningsSwitchTab({
      listingId,
      switchTo: HostEarningsSwitchTabSwitchTo.Transactions,
    });
  }, [isFocused, listingId]);

  const today = parseISO(useToday());
  const [type, setType] = useState<TransactionType>('completed');
  const [picked, setPicked] = useState<PickedDays>({});
  const range = getRange(type, today, picked);

  const chooseType = (chosen: TransactionType) => {
    const { Completed, Upcoming } = HostEarningHistSwitchTabSwitchTo;
    SegmentService.client?.hostEarningHistSwitchTab({
      listingId,
      switchTo: chosen === 'completed' ? Completed : Upcoming,
    });
    if (chosen === type) return;
    setType(chosen);
    setPicked({});
  };

  const trackEditing = (end: RangeEnd) => {
    const day = range[end].toISOString();
    if (end === 'start')
      SegmentService.client?.hostEarningHistPressedStartDate({ startDate: day, listingId });
    else SegmentService.client?.hostEarningHistPressedEndDate({ endDate: day, listingId });
  };

  const chooseDay = (end: RangeEnd, date: Date) => {
    const day = date.toISOString();
    if (end === 'start')
      SegmentService.client?.hostEarningHistChangedStartDate({ newStartDate: day, listingId });
    else SegmentService.client?.hostEarningsHistChangedEndDate({ newEndDate: day, listingId });
    setPicked(moveEnd(range, picked, end, date));
  };

  return (
    <View style={styles.panel}>
      <TransactionTypeTabs chosen={type} onChoose={chooseType} />
      <DateRangeSelector
        type={type}
        today={today}
        range={range}
        onEditing={trackEditing}
        onChange={chooseDay}
      />
      <View style={styles.list}>
        <TransactionsList type={type} {...toDays(type, range, today)} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    gap: presets[3],
    marginTop: presets[4],
    paddingTop: presets[2],
    paddingHorizontal: horizontalSpacing.midLarge,
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.white,
    boxShadow: shadows.card,
  },
  list: { flex: 1 },
});
