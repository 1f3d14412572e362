import { SegmentService } from '@/core/analytics/SegmentService';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { calendarStore } from '@/screens/App/host/calendar/calendarStore';
import { selectDay } from './selectDay';
import { settingsThatClose } from './settingsThatClose';

/** Selects a day or lets go of it. One that the settings close leads to them, unless it has guests to look at. */
export function pressDay(day: string, onNavigateBack: () => void) {
  const { summaries, selectedDays, dateSelectionType } = calendarStore.getState();

  const forwardScreen = settingsThatClose(summaries[day]);
  if (forwardScreen && !summaries[day]?.hasBookings) {
    const listingId = listingStore.getState().selectedListing?.id;
    RootNavigation.navigate('AvailabilitySettings', { listingId, forwardScreen, onNavigateBack });
    return;
  }

  const next = selectDay(selectedDays, day, dateSelectionType);
  if (!selectedDays.includes(day)) SegmentService.client?.hostCalendarSelectedDate({});
  calendarStore.setState({ selectedDays: next, selectedDates: next.map((each) => new Date(each)) });
}
