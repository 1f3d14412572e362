import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { readFeatureFlag } from '@/core/flags/readFeatureFlag';
import { whereabouts } from '@/core/navigation/whereabouts';
import { appStore, isFirstGeneration } from '@/core/stores/appStore';
import type { LinkParams, LinkType } from './handleLinkUrl';
import { hostPassesEntry, newerPassesEntry } from './hostPassesEntry';
import { nextLinkHandlingID, openScreen, openView } from './linkNavigation';

// The three generations of the host's tabs keep the same things in different places. What can lie on the tabs does so
// where the host has something open, such as a form, which a way to a tab would close.

type HostLink = LinkParams[LinkType.Host];

const SUB_MENUS = ['availability', 'passes', 'space-features'] as const;
const FORMS = ['restroom', 'parking', 'privacy', 'space-features'] as const;

const hasProTab = () => appStore.getState().proTab;
const isBusy = () => !!whereabouts.coveredView();
/** In the first generation, this tab leads on to a booking, and is renewed after a change there. */
const opensFromBookingsTab = () => isFirstGeneration() && !isBusy();

/** The screen that shows the host's bookings. In the newer generations, their profile may lie on it. */
export const openHostHome = () =>
  openView(
    'host',
    isFirstGeneration()
      ? { screen: 'HostBookingsTab' }
      : { screen: 'HostHomeTab', params: { screen: 'HostHomeScreen' } },
  );

export function openHostReservations(status: 'past' | 'upcoming') {
  if (opensFromBookingsTab()) return openView('host', { screen: 'HostBookingsTab', params: { status } });
  openView('host');
  openScreen('HostAllReservationsScreen', { status: status === 'past' ? 'Past' : 'Upcoming' });
}

export function openHostReservation(params: { bookingId: string; openInitiateRefundModal?: boolean }) {
  if (opensFromBookingsTab()) return openView('host', { screen: 'HostBookingsTab', params });
  openView('host');
  openScreen('ReservationDetails', { ...params, bookingId: Number(params.bookingId), isHost: true });
}

export function openHostReview(bookingId: string) {
  if (opensFromBookingsTab()) {
    return openView('host', { screen: 'HostBookingsTab', params: { bookingId, goToReview: true } });
  }
  openView('host');
  openScreen('HostBookingReview', { bookingPendingReviewOrId: bookingId });
}

export function openHostProfile(params?: { listingIdForOnboarding?: string }) {
  if (isFirstGeneration()) return openView('host', { screen: 'ProfileTab', params });
  const profile = { screen: 'ProfileScreen', params, initial: false } as const;
  openView('host', { screen: 'HostHomeTab', params: profile }, 'HostHomeScreen');
}

export function openHostCalendar(poolId?: string) {
  const params = { poolId, linkHandlingID: nextLinkHandlingID() };
  if (!hasProTab() && !isBusy()) return openView('host', { screen: 'CalendarTab', params });
  openView('host');
  openScreen('CalendarScreen', { ...params, isTab: false });
}

export function openHosting(link: HostLink) {
  const openSetting = findListingSetting(link);
  if (!openSetting || !isBusy()) openHostingTab(link);
  openSetting?.();
}

function openHostingTab({ tab, listingId }: HostLink) {
  const initialTab = (['Manage', 'Marketing'] as const).find(
    (name) => name.toLowerCase() === tab.toLowerCase(),
  );

  if (initialTab === 'Manage' && !isFirstGeneration()) {
    openView('host', { screen: 'ManageTab', params: { listingId } });
  } else if (initialTab === 'Marketing' && hasProTab()) {
    openView('host', { screen: 'ProTab', params: { listingId, initialTab: 'marketing' } });
  } else if (hasProTab() && readFeatureFlag(FeatureFlags.EARNINGS_V2)) {
    const params = { initialListingId: listingId };
    openView('host', { screen: 'HostTab', params: { screen: 'EarningsHome', params } });
  } else {
    const params = {
      initialTab: initialTab ?? 'Performance',
      initialListingId: listingId,
    } as const;
    openView('host', { screen: 'HostTab', params: { screen: 'Dashboard', params } });
  }
}

/** The setting that a hosting link may name, to be opened on top of its tab. */
function findListingSetting(link: HostLink): (() => void) | undefined {
  const { tab, listingId, subMenu, formId, forwardScreen, showOffSeason } = link;
  const goTo = SUB_MENUS.find((name) => name === subMenu) ?? (forwardScreen ? 'availability' : undefined);
  const form = FORMS.find((name) => name === formId);

  if (tab === 'pool-passes' && listingId) return () => openPasses(newerPassesEntry(listingId));
  if (showOffSeason && listingId) {
    // From there, the way back may lead home only if that closes nothing.
    return () => openScreen('GoOffseason', { listing: { id: listingId }, leadsHome: !isBusy() });
  }
  if (form) return () => openScreen('DynamicForm', { screen: form, listingId });
  if (goTo && isFirstGeneration()) {
    const linkHandlingID = nextLinkHandlingID();
    return () => openScreen('ManageListingScreen', { listingId, goTo, forwardScreen, linkHandlingID });
  }
  if (goTo === 'availability') {
    return () => openScreen('AvailabilitySettings', { listingId, isEditing: true, forwardScreen });
  }
  if (goTo === 'space-features') return () => openScreen('DynamicForm', { screen: goTo, listingId });
  if (goTo === 'passes' && listingId) return () => openPasses(hostPassesEntry(listingId));
}

const openPasses = ({ navigationKey, navigationParams }: ReturnType<typeof hostPassesEntry>) =>
  openScreen(navigationKey, navigationParams);
