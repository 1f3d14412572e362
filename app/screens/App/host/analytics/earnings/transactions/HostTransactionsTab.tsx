/*
 * Lets the host switch between completed and upcoming transactions and narrow them to a range of
 * days. The chosen type and the picked days are the only state here; the range is derived from
 * them and from today on each render. A picked day passes through moveEnd into that state,
 * getRange turns the state into a full range, and toDays turns the range into the text that
 * TransactionsList asks with. Switches and date changes are also reported to analytics.
 */
import { parseISO } from 'date-fns';
import { colors, MIN_TARGET, presets, radius, shadows, Text, Touchable } from 'korvane';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { horizontalSpacing } from '@/components';
import { useToday } from '@/components/utils/time/deviceClock';
import { DEVICE_ZONE } from '@/components/utils/time/zones';
import { HostEarningHistSwitchTabSwitchTo, HostEarningsSwitchTabSwitchTo } from '@/core/analytics/plan/enums';
import { SegmentService } from '@/core/analytics/SegmentService';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useHasSeveralListings } from '@/domain/hosting/reservations/useHasSeveralListings';
import { useHostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { DateRangeSelector } from './DateRangeSelector';
import { TransactionsList } from './TransactionsList';
import type { TransactionType } from './transactionDocuments';
import { getRange, moveEnd, type PickedDays, type RangeEnd, toDays } from './transactionRange';

/** What the host was paid or will be, booking by booking. It covers all their listings. */
export function HostTransactionsTab() {
  const listingId = useHostAnalyticsStore((state) => state.selectedListingId);
  const hasSeveralListings = useHasSeveralListings();
  const isFocused = useIsScreenFocused();
  // Sent when the screen gains focus, and again if another listing is selected while it has focus.
  // A screen without focus sends nothing.
  useEffect(() => {
    if (!isFocused) return;
    SegmentService.client?.hostEarningsSwitchTab({
      listingId,
      switchTo: HostEarningsSwitchTabSwitchTo.Transactions,
    });
  }, [isFocused, listingId]);

  const today = parseISO(useToday(DEVICE_ZONE));
  const [type, setType] = useState<TransactionType>('completed');
  const [picked, setPicked] = useState<PickedDays>({});
  // An end that is not in picked gets its usual day, so an empty object gives the whole default
  // range, and an untouched end moves on when today does.
  const range = getRange(type, today, picked);

  // The event goes out before the early return, so a press on the tab that is already chosen is
  // reported too, yet leaves the picked days as they are.
  const chooseType = (chosen: TransactionType) => {
    const { Completed, Upcoming } = HostEarningHistSwitchTabSwitchTo;
    SegmentService.client?.hostEarningHistSwitchTab({
      listingId,
      switchTo: chosen === 'completed' ? Completed : Upcoming,
    });
    if (chosen === type) return;
    setType(chosen);
    // Picked days belong to one type: the completed range looks back from today and the upcoming
    // one ahead, so the new type starts from its default range.
    setPicked({});
  };

  // Reports the day on show for that end, which may be a default that the host never picked.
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
    // It needs both: range to see whether the day passes the other end on show, and picked to keep
    // an untouched end untouched. With completed, a start moved to June 9 stores only that start,
    // and the end goes on following today.
    setPicked(moveEnd(range, picked, end, date));
  };

  return (
    <View style={styles.panel}>
      {hasSeveralListings && (
        <Text color="secondary" style={styles.scope}>
          All your spaces
        </Text>
      )}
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

const TABS = [
  { type: 'completed', label: 'Completed' },
  { type: 'upcoming', label: 'Upcoming' },
] as const;

type TransactionTypeTabsProps = { chosen: TransactionType; onChoose(type: TransactionType): void };

/**
 * Holds no choice of its own: the tab that looks selected is the one named by chosen, so a press
 * shows only once the parent has changed its state.
 */
const TransactionTypeTabs = ({ chosen, onChoose }: TransactionTypeTabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {TABS.map(({ type, label }) => (
      <Touchable
        key={type}
        role="tab"
        aria-selected={type === chosen}
        onPress={() => onChoose(type)}
        style={[styles.tab, type === chosen && styles.chosen]}
      >
        <Text weight="semibold" color={type === chosen ? 'primary' : 'secondary'}>
          {label}
        </Text>
      </Touchable>
    ))}
  </View>
);

/**
 * Each tab carries a bottom border of 2, transparent unless chosen, so that nothing shifts when
 * the choice moves. The later style in the array wins and supplies the colour.
 */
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
  // In line with the listing's name in the other tab. The tabs below have room of their own.
  scope: { marginTop: presets[2], marginBottom: -presets[3] },
  list: { flex: 1 },
  tabs: { flexDirection: 'row', gap: presets[4] },
  tab: {
    justifyContent: 'center',
    minHeight: MIN_TARGET,
    borderBottomWidth: 2,
    borderBottomColor: colors.transparent,
  },
  chosen: { borderBottomColor: colors['border-accent'] },
});
