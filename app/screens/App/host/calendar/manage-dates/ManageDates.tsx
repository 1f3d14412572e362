/*
 * Lets the host change availability, prices and blocked hours for the selected days together.
 * Listing, days and month summaries come from the calendar store; useDetailedSchedule turns the
 * first two into a schedule, from which the menu, the list and the sheets are drawn. Changes go
 * through useScheduleChanges, whose callbacks put the answer back into that schedule, close the
 * sheets and explain days that stay closed. When the screen is left, the month behind it is
 * renewed only after pending changes have settled.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Card, colors, presets } from 'korvane';
import { useEffect, useEffectEvent, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import type { SheetHandle } from '@/components/sheet/SheetHandle';
import { horizontalSpacing } from '@/components/theme/spacing';
import { toUtcMidnight } from '@/components/utils/time/serverTimes';
import { SegmentService } from '@/core/analytics/SegmentService';
import {
  AvailabilitySettingsForwardScreen as ForwardScreen,
  ListingAvailabilityOverrideStatus,
  ListingAvailabilityStatus,
  UnavailabilitySource,
} from '@/core/enums/availability';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { tellFailedRefresh } from '@/core/toast/tellFailedRefresh';
import { MenuOption } from '@/domain/listing-availability/MenuOption';
import { systemAlert } from '@/platform/systemAlert';
import { UnavailabilityBottomSheet } from '@/screens/App/host/calendar/blocks/UnavailabilityBottomSheet';
import type { CalendarRoutes } from '@/screens/App/host/calendar/CalendarRoutes';
import { type DaySummary, useCalendarStore } from '@/screens/App/host/calendar/calendarStore';
import type {
  DetailedSchedule,
  OverrideInput,
  ScheduleEvent,
} from '@/screens/App/host/calendar/scheduleDocuments';
import { AvailabilityBottomSheet } from './AvailabilityBottomSheet';
import { describeAvailability, summarizeSchedule } from './describeSchedule';
import { Header } from './Header';
import { Schedule } from './Schedule';
import { useDetailedSchedule } from './useDetailedSchedule';
import { useLeaveWithoutDays } from './useLeaveWithoutDays';
import { useScheduleChanges } from './useScheduleChanges';

type Props = NativeStackScreenProps<CalendarRoutes, 'ManageDates'>;

/**
 * Stands in for the counts while there is no schedule yet, so that the list can be drawn in its
 * loading state.
 */
const NO_EVENTS = { reservationCount: 0, blockCount: 0 };

/** The price, availability and schedule of the selected days, which the host changes for all of them at once. */
export function ManageDates({ navigation, route }: Props) {
  const { bottom } = useSafeAreaInsets();
  const listing = useCalendarStore((calendar) => calendar.listing);
  const days = useCalendarStore((calendar) => calendar.selectedDays);
  const summaries = useCalendarStore((calendar) => calendar.summaries);
  // The two sheets are opened and closed through these handles, not through state; choosing to
  // block hours swaps the first for the second.
  const choices = useRef<SheetHandle>(null);
  const blockedHours = useRef<SheetHandle>(null);

  const { schedule, listedDays, isLoading, hasFailed, reload, lookAgain, show, forgetBlock } =
    useDetailedSchedule(listing, days);
  // Without a schedule both values are undefined, which leaves the menu line without a summary and
  // the sheet without a current choice.
  const { currentState, summary } = schedule ? describeAvailability(schedule) : {};
  const scheduleData = schedule && summarizeSchedule(schedule, days);

  // Receives lookAgain so that a change whose answer was lost can be checked against the schedule
  // instead of being called a failure.
  const { save, saveAnswer, deleteBlock, isChanging, whenSettled } = useScheduleChanges({
    zone: listing?.time_zone,
    // Works from what was sent, not from the current selection, since the host may have taken days
    // out while the save was pending.
    onSaved(saved, sent) {
      SegmentService.client?.hostCalendarBottomCardAdjustedStatus({
        changedStatus: {
          dates: sent.days.map(toUtcMidnight),
          newStatus: sent.listingStatus,
          originalStatus: currentState,
        },
        listingId: sent.listingId,
      });
      // The answer is shown before the sheets go, so the screen beneath them is already up to
      // date. Both are dismissed because either can have started the save.
      show(saved, sent);
      choices.current?.dismiss();
      blockedHours.current?.dismiss();
      // The callback is for the way back from the settings: what is changed there can open or
      // close days, so the schedule and the month are both renewed.
      tellStillClosed(saved, sent, summaries, () => {
        reload();
        route.params?.onNavigateBack?.();
      });
    },
    // The block is dropped from the shown schedule at once, and the reload then brings in whatever
    // else has changed.
    onDeleted(id) {
      forgetBlock(id);
      reload();
    },
    lookAgain,
  });
  // One flag for loading and saving, so the menu, the list and both sheets show as busy together.
  const isBusy = isLoading || isChanging;

  useLeaveWithoutDays(navigation.goBack);

  // An effect event sees the latest route parameters and whenSettled, so the listener below need
  // not be added again on each render.
  const refreshMonth = useEffectEvent(() => {
    void whenSettled().then(() => route.params?.onNavigateBack?.());
  });
  // Covers every way of leaving, such as the close button or a back gesture. addListener returns
  // its own unsubscribe function, which serves as the cleanup.
  useEffect(() => navigation.addListener('beforeRemove', () => refreshMonth()), [navigation]);

  // Only a refresh that the host asked for reports its failure here; the loaded schedule stays on
  // screen meanwhile.
  async function pull() {
    const isRenewed = await reload();
    // Days without a schedule say so themselves.
    if (schedule && !isRenewed) void tellFailedRefresh("We couldn't refresh these dates. Please try again.");
  }

  function openChoices() {
    SegmentService.client?.hostCalendarPressedAvailability({});
    choices.current?.present();
  }

  function openPrices() {
    // Both are needed for the price screen; the check also narrows their types for the call below.
    if (!schedule || !scheduleData) return;
    SegmentService.client?.hostCalendarPressedPrice({});
    navigation.navigate('PriceDetails', {
      scheduleData,
      schedules: schedule.schedules,
      refresh: reload,
      // Passes on an empty result as it is, so the price screen can tell "no answer" from a
      // summarized schedule.
      async lookAgain() {
        const found = await lookAgain(days);
        return found && summarizeSchedule(found, days);
      },
    });
  }

  // Blocking part of a day needs hours first, so that choice only swaps the sheets and saves
  // nothing. The other choices are complete and are saved at once for the selected days.
  function choose(listingStatus: ListingAvailabilityOverrideStatus) {
    if (listingStatus === ListingAvailabilityOverrideStatus.PARTIALLY_UNAVAILABLE) {
      choices.current?.dismiss();
      blockedHours.current?.present();
    } else if (listing) {
      save({ listingId: listing.id, days, listingStatus, ignoreOverlappingBookings: true });
    }
  }

  // Resolves to false without a request if the event has no id, as with one that is not a block,
  // or if no listing is set.
  async function remove({ unavailabilityEventId: id, from, to }: ScheduleEvent) {
    if (!id || !listing) return false;
    SegmentService.client?.hostCalendarPressedRemoveBlock({
      dates: days.map(toUtcMidnight),
      startHour: from,
      endHour: to,
      listingId: listing.id,
    });
    // The days go along with the id, because the same deletion may have to be looked up in their
    // schedule.
    return deleteBlock(String(id), days);
  }

  return (
    <View style={styles.screen}>
      <Header onGoBack={() => SegmentService.client?.hostCalendarPressedExitManageDate({})} />
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={pull} />}
        contentContainerStyle={[styles.body, { paddingBottom: bottom + presets[4] }]}
      >
        {hasFailed ? (
          <FailedPageContext value>
            <LoadFailure message="The schedule for these dates didn't load." onRetry={reload} />
          </FailedPageContext>
        ) : (
          <>
            <Card style={styles.options}>
              <MenuOption
                headline="Manage Availability"
                subheadline={summary}
                loading={isBusy}
                disabled={!schedule}
                onPress={openChoices}
              />
              <MenuOption
                headline="Price"
                subheadline="Offer discounts or surges for these dates"
                loading={isBusy}
                disabled={!schedule}
                onPress={openPrices}
                style={styles.last}
              />
            </Card>
            <Schedule
              scheduleData={scheduleData ?? NO_EVENTS}
              schedules={listedDays}
              fetchingDetails={isBusy}
              selectedListing={listing}
              onDeleteUnavailabilityEvent={remove}
              onReservationChange={reload}
            />
          </>
        )}
      </ScrollView>
      <AvailabilityBottomSheet
        forwardRef={choices}
        currentState={currentState}
        loading={isBusy}
        onAvailabilityOptionPress={choose}
      />
      <UnavailabilityBottomSheet
        forwardRef={blockedHours}
        selectedListing={listing}
        selectedDays={days}
        modalData={saveAnswer}
        loading={isBusy}
        onAddUnavailabilityEvent={save}
        onReservationChange={reload}
      />
    </View>
  );
}

/**
 * Maps a reason for closure to its explanation and to the settings page that can end it. It is
 * partial: a source without an entry gets the general wording and no particular page.
 */
const CLOSERS: Partial<Record<UnavailabilitySource, { reason: string; forwardScreen: ForwardScreen }>> = {
  [UnavailabilitySource.AVAILABLE_DAYS]: {
    reason: 'Guests can book on your open days only.',
    forwardScreen: ForwardScreen.AvailabilityOnboarding,
  },
  [UnavailabilitySource.FUTURE_BOOKING_LIMIT]: {
    reason: "Guests can't book that far ahead yet.",
    forwardScreen: ForwardScreen.ReservationOnboarding,
  },
  [UnavailabilitySource.PAUSED]: {
    reason: 'Your listing is off season then.',
    forwardScreen: ForwardScreen.ListingStatus,
  },
};

/**
 * Turning Instant Book on or off doesn't open a day that the listing's settings keep closed. Says so, and offers to
 * open those settings.
 */
function tellStillClosed(
  { availabilityStatus }: DetailedSchedule,
  { listingId, days, listingStatus }: OverrideInput,
  summaries: Record<string, DaySummary>,
  onNavigateBack: () => void,
) {
  // Only these two statuses are meant to open days; after blocking, a closed day is the expected
  // result and needs no alert.
  const isToOpen = listingStatus === 'INSTANT_BOOK' || listingStatus === 'REQUEST_BOOK';
  if (!isToOpen || availabilityStatus !== ListingAvailabilityStatus.UNAVAILABLE) return;

  // The set leaves one entry if the days share a reason. Two paused days give one source and its
  // own text; a paused day and one without a summary give two, and so the general text.
  const [source, ...others] = new Set(days.map((day) => summaries[day]?.unavailabilitySource));
  // An undefined source, from days without a summary, also ends up without a closer.
  const closer = source && others.length === 0 ? CLOSERS[source] : undefined;

  systemAlert.show(
    days.length > 1 ? 'These dates stay closed' : 'This date stays closed',
    closer?.reason ?? 'Your availability settings decide when guests can book.',
    [
      { text: 'Not now', style: 'cancel' },
      {
        text: 'Change settings',
        // Goes through the root navigator, as the settings lie outside the calendar's own routes.
        // Without a closer, forwardScreen is undefined.
        onPress: () =>
          RootNavigation.navigate('AvailabilitySettings', {
            listingId,
            forwardScreen: closer?.forwardScreen,
            onNavigateBack,
          }),
      },
    ],
    { cancelable: true },
  );
}

/**
 * The body grows to at least the height of the screen, which gives the failure message the full
 * area. The card has no padding, so its options reach the edges, and the last one drops its
 * dividing line.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors['background-secondary'] },
  body: {
    flexGrow: 1,
    gap: presets[4],
    paddingTop: presets[3],
    paddingHorizontal: horizontalSpacing.midLarge,
  },
  options: { padding: 0 },
  last: { borderBottomWidth: 0 },
});
