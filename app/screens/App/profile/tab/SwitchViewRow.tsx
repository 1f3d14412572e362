/*
 * Offers the switch to whichever of the guest and host views is not the current one. `isHostView`
 * picks the row, and its press runs `switchTo`.
 */
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { type AppView, appStore } from '@/core/stores/appStore';
import { HostingRow } from './HostingRow';

/** The view that is left goes, so that the back button cannot lead into it. */
function switchTo(view: AppView) {
  // The store is told before the navigation is reset, and both get their target from the same
  // `view`.
  appStore.getState().handleAppView(view);
  RootNavigation.resetTo(view === 'host' ? 'HostView' : 'GuestView');
}

export const SwitchViewRow = ({ isHostView }: { isHostView: boolean }) =>
  isHostView ? (
    <HostingRow
      icon="arrows-left-right"
      title="Switch to guest view"
      caption="Find a place for your own afternoon."
      onPress={() => switchTo('guest')}
    />
  ) : (
    <HostingRow
      icon="arrows-left-right"
      title="Switch to host view"
      caption="Your bookings, calendar and earnings."
      onPress={() => switchTo('host')}
    />
  );
