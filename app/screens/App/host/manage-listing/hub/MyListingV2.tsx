import { main } from 'korvane';
import { useEffect, useRef } from 'react';
import type { SheetHandle } from '@/components';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { SegmentService } from '@/core/analytics/SegmentService';
import { ManageCategory } from '@/core/enums/manage';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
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
import { findCopy } from './findCopy';
import { HubContentSkeleton } from './HubContentSkeleton';
import { HubDeck } from './HubDeck';
import { HubGreetings } from './HubGreetings';
import { HubHead } from './HubHead';
import { rememberHubTitle, useKnownHubTitle } from './hubTitles';
import { useHubContent } from './useHubContent';
import { useHubView } from './useHubView';

type Props = {
  listing: HostListing;
  /** The host's others, too. */
  listings: readonly HostListing[];
  onSelectedListingIdChange(id: string): Promise<void>;
  showHostingGuideIntro?: boolean;
  /** The guide has been offered. */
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
  const targets = useHubTargets(listing, {
    openGuide: presentHostingGuide,
    openSpringRelease: () => springRelease.current?.present(),
    openWorldCup: () => worldCup.current?.presentIntro(),
  });

  const { content, hasFailed, load } = useHubContent(listing.id);
  const { activeTab, searchQuery, ...view } = useHubView(listing.id);
  const autoNotification = content?.notifications.find(({ auto, target, id }) => auto && target && id);

  const toldTitle = findCopy(content, CopyEntryKey.Title);
  const knownTitle = useKnownHubTitle(type);
  useEffect(() => {
    if (toldTitle) rememberHubTitle(type, toldTitle);
  }, [toldTitle, type]);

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
          springRelease.current?.dismiss();
          presentHostingGuide();
        }}
      />
      <WorldCupFlow ref={worldCup} listingId={listing.id} />
    </>
  );
}
