import { type ReactNode, useState } from 'react';
import { lazyPiece } from '@/components/lazyPiece';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { useAppStore } from '@/core/stores/appStore';
import { calendarEntry } from '@/domain/hosting/calendarEntry';
import type { HostingGuideFullBottomSheetProps } from '@/domain/hosting/guide/HostingGuideFullBottomSheet';
import type { GuidedListing } from '@/domain/hosting/guide/useHostingGuideCallbacks';
import { useManageListingAutoSelection } from '@/domain/hosting/selected-listing/useManageListingAutoSelection';
import { HostHeaderActions } from './HostHeaderActions';

const HostingGuideFullBottomSheet = lazyPiece<HostingGuideFullBottomSheetProps>(
  () => require('@/domain/hosting/guide/HostingGuideFullBottomSheet').HostingGuideFullBottomSheet,
);

/**
 * What the title row of a host's main screens offers under `proTab`; nothing elsewhere. A screen without a listing of
 * its own gives none, and the selected one is taken.
 */
export function useHostHeaderActions({ listingId, listingType }: Partial<GuidedListing> = {}) {
  const isShown = useAppStore(({ proTab, appView }) => proTab && appView === 'host');
  const [guided, setGuided] = useState<GuidedListing>();
  const own = listingId ? { listingId, listingType } : undefined;

  const actionsFor = (listing?: GuidedListing) => (
    <HostHeaderActions
      onCalendarPress={() => openRouteEntry(RootNavigation, calendarEntry(listing?.listingId))}
      onHostingGuidePress={listing && (() => setGuided(listing))}
    />
  );

  return {
    headerRight:
      isShown &&
      (listingId === undefined ? (
        <SelectedListingActions>{actionsFor}</SelectedListingActions>
      ) : (
        actionsFor(own)
      )),
    /** The guide's sheet, which can be drawn anywhere on the screen. */
    hostingGuideSheet: guided && (
      <HostingGuideFullBottomSheet {...guided} onDismiss={() => setGuided(undefined)} />
    ),
    /** Opens the guide for the given listing. Unlike the actions, it is there in every generation. */
    presentHostingGuide: () => setGuided(own),
  };
}

type SelectedListingActionsProps = { children(listing?: GuidedListing): ReactNode };

/** For a screen without a listing of its own. It asks for the host's listings, so mount it for hosts only. */
function SelectedListingActions({ children }: SelectedListingActionsProps) {
  const { initialized, selectedListingId, allManageable } = useManageListingAutoSelection({ isStatic: true });
  const selected = allManageable.find(({ id }) => id === selectedListingId) ?? allManageable[0];
  return children(
    initialized && selected ? { listingId: selected.id, listingType: selected.listingType?.name } : undefined,
  );
}
