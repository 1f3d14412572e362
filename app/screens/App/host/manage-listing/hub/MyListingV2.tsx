/*
 * Draws the hub for one of a host's listings: a head with the listing selector, the tabbed
 * settings, a deck below the to-dos and the sheets that lie over them. The content loaded for the
 * listing feeds the head, the rows and the copy, while useHubView keeps the open tab and the
 * search, by which buildManageRows makes the rows. Presses go through the shared targets, which
 * reach the seasonal sheets by their refs. Apart from all this, HubGreetings decides which unasked
 * greeting may come up, one at a time.
 */
import { main } from 'korvane';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { SheetHandle } from '@/components';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { useIsInFront } from '@/components/sheet/queue/useIsInFront';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ManageCategory } from '@/core/enums/manage';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { PopupNames } from '@/core/popups/PopupNames';
import { useUserStore } from '@/core/stores/userStore';
import { HostingGuideIntroBottomSheet } from '@/domain/hosting/guide/HostingGuideIntroBottomSheet';
import { useHostHeaderActions } from '@/domain/hosting/header/useHostHeaderActions';
import { CopyEntryKey } from '@/domain/hosting/manage/CopyEntryKey';
import { useHubTargets } from '@/domain/hosting/manage/useHubTargets';
import { HostTabLayout } from '@/domain/hosting/my-listings/HostTabLayout';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { SpringReleaseIntroBottomSheet } from '@/domain/hosting/seasonal/SpringReleaseIntroBottomSheet';
import { WorldCupFlow, type WorldCupFlowHandle } from '@/domain/hosting/seasonal/WorldCupFlow';
import { ListingSelectorV2 } from '@/domain/listing-selector/ListingSelectorV2';
import { buildManageRows } from './content/buildManageRows';
import { ManageListingContent } from './content/ManageListingContent';
import { HubContentSkeleton } from './HubContentSkeleton';
import { HubDeck } from './HubDeck';
import { HubHead } from './HubHead';
import { rememberHubTitle, useKnownHubTitle } from './hubTitles';
import { LegacyHostDashboardSheet } from './LegacyHostDashboardSheet';
import { findCopy, useHubContent } from './useHubContent';

type Props = {
  listing: HostListing;
  /** All of the host's listings. */
  listings: readonly HostListing[];
  onSelectedListingIdChange(id: string): Promise<void>;
  showHostingGuideIntro?: boolean;
  /** Called once the guide has been offered. */
  onConsumedHostingGuideIntro?(): void;
};

/** All that a host can do and set for one listing, as the server describes it. */
export function MyListingV2({
  listing,
  listings,
  onSelectedListingIdChange,
  showHostingGuideIntro = false,
  onConsumedHostingGuideIntro,
}: Props) {
  const isFocused = useIsScreenFocused();
  // Depends on focus alone, so the view is reported again on each return to the screen, but not
  // when the host switches listings while staying on it.
  useEffect(() => {
    if (isFocused) SegmentService.client?.hostViewedPerfDashboard({});
  }, [isFocused]);

  const type = listing.listingType?.name;
  const { headerRight, hostingGuideSheet, presentHostingGuide } = useHostHeaderActions({
    listingId: listing.id,
    listingType: type,
  });
  const springRelease = useRef<SheetHandle>(null);
  const worldCup = useRef<WorldCupFlowHandle>(null);
  // The refs are read when a target is opened, not while rendering, since they are still null
  // until the sheets below have mounted.
  const targets = useHubTargets(listing, {
    openGuide: presentHostingGuide,
    openSpringRelease: () => springRelease.current?.present(),
    openWorldCup: () => worldCup.current?.presentIntro(),
  });

  const { content, hasFailed, load } = useHubContent(listing.id);
  const { activeTab, searchQuery, ...view } = useHubView(listing.id);
  // The first notification that is marked auto and has both a target and an id; others are passed
  // over, and without content there is none.
  const autoNotification = content?.notifications.find(({ auto, target, id }) => auto && target && id);

  const toldTitle = findCopy(content, CopyEntryKey.Title);
  const knownTitle = useKnownHubTitle(type);
  // Remembered by listing type, so that the next listing of this type can show its title before
  // its own content has arrived.
  useEffect(() => {
    if (toldTitle) rememberHubTitle(type, toldTitle);
  }, [toldTitle, type]);

  // The title falls back from the server's copy to the one remembered for the type, and then to
  // the fixed one. The fixed one waits until loading has ended in content or failure; before that
  // the title stays undefined, so that no general title flashes up ahead of the real one.
  const head = (
    <HubHead
      title={toldTitle ?? knownTitle ?? (hasFailed || content ? main.mobileTitle : undefined)}
      actions={headerRight}
      completion={content?.percentageCompletion}
    >
      <ListingSelectorV2
        listings={listings}
        selectedListing={listing}
        showListingStatus
        onSelectListingId={onSelectedListingIdChange}
        onStartSelecting={() => SegmentService.client?.hostPressedSwitchListing({})}
      />
    </HubHead>
  );

  // Content is checked before hasFailed, so the failure notice only shows when there is nothing
  // else to show. The key on WorldCupFlow mounts it afresh for another listing, so no state of its
  // own carries over.
  return (
    <>
      <HostTabLayout>
        <ManageListingContent
          {...view}
          activeTab={activeTab}
          searchQuery={searchQuery}
          listingId={listing.id}
          listHeader={head}
          placeholder={
            content ? undefined : hasFailed ? (
              <FailedPageContext value>
                <LoadFailure message="Your settings did not load." onRetry={load} />
              </FailedPageContext>
            ) : (
              <HubContentSkeleton />
            )
          }
          listData={buildManageRows({
            listing: content,
            searchQuery,
            activeTab,
            onPress: targets.openManageTarget,
          })}
          listFooter={
            content && activeTab === ManageCategory.Todos && !view.isSearchOpen ? (
              <HubDeck listing={listing} content={content} targets={targets} />
            ) : undefined
          }
          categories={content?.categories ?? []}
          placeholderCopy={findCopy(content, CopyEntryKey.SearchPlaceholder) ?? main.searchPlaceholder}
          emptyTodosTabCopy={content?.emptyTodosTabCopy}
          rawTodosCount={content?.todos.length ?? 0}
        />
      </HostTabLayout>
      <HubGreetings
        isGuideDue={showHostingGuideIntro}
        onGuideOffered={() => onConsumedHostingGuideIntro?.()}
        onReadGuide={presentHostingGuide}
        runAutoNotification={
          autoNotification &&
          (() =>
            targets.openManageTarget({
              targetScreen: autoNotification.target,
              idempotencyKey: autoNotification.autoIdempotencyKey,
            }))
        }
      />
      {hostingGuideSheet}
      <SpringReleaseIntroBottomSheet
        ref={springRelease}
        onSeeAllUpdates={() => {
          // The intro goes first, so that it does not stay open along with the guide.
          springRelease.current?.dismiss();
          presentHostingGuide();
        }}
      />
      <WorldCupFlow key={listing.id} ref={worldCup} listingId={listing.id} listingType={type} />
    </>
  );
}

type View = { activeTab: ManageCategory; searchQuery: string; isSearchOpen: boolean };

const FIRST: View = { activeTab: ManageCategory.Todos, searchQuery: '', isSearchOpen: false };

/** Where in the hub the host is. Another listing begins with its to-dos. */
function useHubView(listingId: string) {
  // The listing that the view belongs to is kept beside it, and taken out here so that it is not
  // passed on with the rest.
  const [{ of, ...view }, setView] = useState({ ...FIRST, of: listingId });
  // Set while rendering, not in an effect: React then renders again before it paints, so the new
  // listing never appears with the old one's tab or search. The check fails on that second pass,
  // which ends the loop.
  if (of !== listingId) setView({ ...FIRST, of: listingId });
  // Merges into the latest state, so that two changes in one event, such as clearing the query and
  // closing the search, both hold.
  const change = (changes: Partial<View>) => setView((known) => ({ ...known, ...changes }));

  return {
    ...view,
    setActiveTab: (activeTab: ManageCategory) => change({ activeTab }),
    setSearchQuery: (searchQuery: string) => change({ searchQuery }),
    setIsSearchOpen: (isSearchOpen: boolean) => change({ isSearchOpen }),
  };
}

type Greeting = 'dashboard' | 'guide' | 'notification';

type HubGreetingsProps = {
  isGuideDue: boolean;
  /** Called once the guide is shown, so that it is no longer due. */
  onGuideOffered(): void;
  onReadGuide(): void;
  /** Opens what the server wants the host to see, if anything. */
  runAutoNotification?: () => void;
};

/** The sheets that come over the hub by themselves: one after another, and never over another tab. */
function HubGreetings({ isGuideDue, onGuideOffered, onReadGuide, runAutoNotification }: HubGreetingsProps) {
  const isInFront = useIsInFront();
  const isDashboardNew = useUserStore((state) => !state.userSeenPopup(PopupNames.ONBOARDING_V2_POPUP));
  // Kept apart from what is due: the guide stops being due as soon as it is offered, yet its sheet
  // must stay until the host dismisses it.
  const [current, setCurrent] = useState<Greeting>();
  const [past, setPast] = useState<readonly Greeting[]>([]);

  // The guide is not looked up in the past greetings. It relies on the parent to lower isGuideDue
  // in answer to onGuideOffered; otherwise it would come up again after each dismissal.
  const isDue = {
    dashboard: isDashboardNew && !past.includes('dashboard'),
    guide: isGuideDue,
    notification: !!runAutoNotification && !past.includes('notification'),
  };
  // The order of this array is the order of the greetings. With all three due, the dashboard comes
  // first, the guide once that is dismissed, and the notification last.
  const next = (['dashboard', 'guide', 'notification'] as const).find((greeting) => isDue[greeting]);
  // Being in front matters only for starting: a greeting that is already current is not taken back
  // here when the hub loses its place.
  if (!current && next && isInFront) setCurrent(next);

  // Both updates land in one render, so a finished greeting is already past when the next one is
  // chosen.
  const finish = (greeting: Greeting) => {
    setPast((greetings) => [...greetings, greeting]);
    setCurrent(undefined);
  };
  // An effect event sees the latest props without being a dependency. runAutoNotification is a new
  // function on each render of the hub and would otherwise start the effect again. The
  // notification has no sheet here to be dismissed, so it finishes as soon as it has run.
  const begin = useEffectEvent(() => {
    if (current === 'guide') onGuideOffered();
    if (current !== 'notification') return;
    runAutoNotification?.();
    finish('notification');
  });
  useEffect(() => {
    if (current) begin();
  }, [current]);

  if (current === 'dashboard') return <LegacyHostDashboardSheet onDismiss={() => finish('dashboard')} />;
  if (current !== 'guide') return null;
  return <HostingGuideIntroBottomSheet onReadGuide={onReadGuide} onDismiss={() => finish('guide')} />;
}
