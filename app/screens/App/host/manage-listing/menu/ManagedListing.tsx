/*
 * Shows the hub of one listing: a frame with its title, status and picture around a menu of rows.
 * The listing is loaded first, and the passes, the review marks and the selection in the stores
 * all wait for it. The answers on open steps go to the to-do store, while the menu is put together
 * on each render from the listing, the passes and the marks. A realtime resync asks for all of
 * these again.
 */
import { presets } from 'korvane';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { SheetHandle } from '@/components';
import { findCover } from '@/components/image/findCover';
import { FailedPageContext, LoadFailure } from '@/components/loader/LoadFailure';
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { FeatureFlags } from '@/core/flags/FeatureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useQuery } from '@/core/graphql/hooks';
import { ownErrors } from '@/core/graphql/ownErrors';
import { useIsScreenFocused } from '@/core/navigation/useIsScreenFocused';
import { useRealtimeResync } from '@/core/realtime/useRealtimeResync';
import { IntroducingMembershipsCard } from '@/domain/hosting/introducing-memberships/IntroducingMembershipsCard';
import { usePassIntroduction } from '@/domain/hosting/introducing-memberships/usePassIntroduction';
import { SectionList } from '@/domain/hosting/menu/SectionList';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import { ThirdPartySitesSheet } from '@/domain/hosting/ThirdPartySitesSheet';
import { listingPostOnboardingSteps, listingWakeupChecklist } from '@/domain/hosting/to-dos/toDoDocuments';
import { type ReviewBadge, type ReviewBadges, useToDoStore } from '@/domain/hosting/to-dos/toDoStore';
import { useNeedsReview } from '@/domain/hosting/to-dos/useNeedsReview';
import { getHourBundles } from '@/domain/passes/host/hourBundles';
import { hostPassesV2 } from '@/domain/passes/hostPassDocuments';
import { buildHubMenu } from './buildHubMenu';
import { getListingDetailsForManageScreen, type ListingToManage } from './getListingDetailsForManageScreen';
import { HubFrame, HubSkeleton } from './HubFrame';

type Props = { listingId: string; onOwnListings(): void };

/** The hub of one listing, whose id has to be its `key`. */
export function ManagedListing({ listingId, onOwnListings }: Props) {
  // Asks the server on every mount. A reload raises `loading` again, so a retry after a failure
  // goes back to the skeleton instead of leaving the message in place.
  const details = useQuery(getListingDetailsForManageScreen, {
    variables: { id: Number(listingId) },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
  });
  // What was loaded stays while it is renewed, and when it cannot be.
  const answer = details.data ?? details.previousData;
  // An answer whose `myPool` is null differs from no answer at all. The first means that the host
  // has no such listing and leads to the list of their own, the second leads to a retry.
  const listing = answer?.myPool ?? undefined;

  const sellsPasses = useFeatureFlag(FeatureFlags.MEMBERSHIPS, { onlyProd: true });
  // Waits for the listing, so that no passes are asked for by an id that turns out not to be the
  // host's.
  const passes = useQuery(hostPassesV2, {
    variables: { input: { listingId: Number(listingId) } },
    skip: !sellsPasses || !listing,
    fetchPolicy: 'network-only',
  });
  // Undefined until a first answer has come, and also when it failed. An empty set of passes is an
  // answer, too.
  const held = (passes.data ?? passes.previousData)?.hostPasses;

  const isIntroducing = usePassIntroduction('manage-listing', listingId);

  const reloadTags = useReviewTags(listing);
  const needsReview = useNeedsReview(listingId);
  const { reload } = details;
  // The condition on the passes repeats that of `skip` above, so that a resync does not fetch them
  // where the hub has no use for them.
  useRealtimeResync(() => {
    reload();
    reloadTags();
    if (sellsPasses && listing) passes.reload();
  });

  // Another screen may have selected another listing since. Written only then, since each write drops what an open
  // editor has not saved.
  const isFocused = useIsScreenFocused();
  // A boolean, since the listing is a new object after a renewal and would run the effect again
  // without need.
  const isOwn = !!listing;
  // The stores are read when the effect runs and are not subscribed to. If this hub shows '3' and
  // a screen above it selects '2', nothing happens until the hub regains focus; then both stores
  // go back to '3'. A listing that is not the host's is not selected.
  useEffect(() => {
    if (!isFocused || !isOwn) return;
    for (const store of [listingStore, hostAnalyticsStore]) {
      const { selectedListingId, setSelectedListingId } = store.getState();
      if (selectedListingId !== listingId) setSelectedListingId(listingId);
    }
  }, [isFocused, isOwn, listingId]);

  const thirdPartySites = useRef<SheetHandle>(null);
  // Awaited, since the introduction's card stands above the menu and would push it from under a finger.
  if (listing ? isIntroducing === undefined : details.loading) return <HubSkeleton />;
  // Loading is over here, so this is either a refusal or a failure. Below this block the listing
  // is there and `isIntroducing` is decided.
  if (!listing) {
    return (
      <HubFrame>
        <FailedPageContext value>
          {answer ? (
            <LoadFailure
              message="This listing isn’t one of yours."
              buttonText="See your listings"
              onRetry={onOwnListings}
            />
          ) : (
            <LoadFailure message="Your listing did not load." onRetry={reload} />
          )}
        </FailedPageContext>
      </HubFrame>
    );
  }

  // `hasPasses` has three values. Two hour bundles give true and none gives false; without an
  // answer it is undefined during loading and true after a failure. With the flag off it is true
  // as well, but the section is hidden then.
  const menu = buildHubMenu({
    listing,
    sellsPasses,
    // Without an answer, "Manage" is right for both: whoever has no passes finds there how to set some up.
    hasPasses: held ? getHourBundles(held).length > 0 : passes.loading ? undefined : true,
    needsReview,
    reloadTags,
    // The ref is read at the press, not while the menu is built, because the sheet is mounted only
    // after this render.
    openThirdPartySites: () => thirdPartySites.current?.present(),
  });
  return (
    <>
      <HubFrame
        isLoaded
        title={listing.title}
        status={listing.status}
        picture={findCover(listing.images)?.url}
      >
        <SectionList
          data={menu}
          listingId={listingId}
          addHorizontalSpacing
          headerComponent={
            isIntroducing ? (
              <IntroducingMembershipsCard disableTop section="manage-listing" listingId={listingId} />
            ) : (
              <View style={{ height: presets[4] }} />
            )
          }
        />
      </HubFrame>
      <ThirdPartySitesSheet sheetRef={thirdPartySites} listingId={Number(listingId)} />
    </>
  );
}

/**
 * Marks the rows that the host is to look at: the listing's first steps, and once these are done, its wake-up
 * checklist. Returns the way to ask again.
 */
function useReviewTags(listing: ListingToManage | undefined) {
  const listingId = listing?.id ?? '';
  // Decides which of the two queries below runs, so at most one is active. When a reload of the
  // listing turns this to true, the steps are no longer asked for and the checklist begins.
  const isPastFirstSteps = !!listing?.are_post_onboarding_steps_completed;

  const steps = useQuery(listingPostOnboardingSteps, {
    variables: { input: { listingId } },
    skip: !listing || isPastFirstSteps,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    // The answer is a union. A member other than the expected one leaves the badges in the store
    // as they were.
    onCompleted({ listingPostOnboardingSteps: answer }) {
      if (answer.__typename !== 'GetListingPostOnboardingStepsResponse') return;
      const badges = toBadges(
        answer.listingPostOnboardingSteps.map(({ isCompleted, postOnboardingStep: { name } }) => [
          name,
          { needsReview: !isCompleted, listingId },
        ]),
      );
      // Without any steps this hands over undefined, not an empty object.
      useToDoStore.getState().setBadges(badges);
    },
  });

  const checklist = useQuery(listingWakeupChecklist, {
    variables: { input: { listingIds: [listingId] } },
    skip: !isPastFirstSteps,
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    context: ownErrors.context,
    // One id is asked for, so the first checklist is the listing's. An empty list gives undefined
    // and ends at the check below, before the store is touched.
    onCompleted({ listingWakeupChecklist: answer }) {
      const first = answer.__typename === 'WakeupChecklistResults' ? answer.checklist[0] : undefined;
      if (first?.__typename !== 'WakeupChecklist') return;
      const badges = toBadges(
        first.items.map(({ name, isCompleted }) => {
          // The stickers are judged by the checklist's own `hasStickers`, whatever the item says.
          // With `hasStickers` true and `isCompleted` false, the item counts as done and needs no
          // review.
          const isDone = name === WakeupChecklistItemName.ReviewStickers ? first.hasStickers : isCompleted;
          return [name, { needsReview: !isDone, listingId, isWakeUp: true }];
        }),
      );
      useToDoStore.getState().setBadges(badges);
    },
  });

  // Reloads the query that is not skipped, and does nothing before the listing is there. The
  // function is new on each render and acts on the listing of that render.
  return () => {
    if (listing) (isPastFirstSteps ? checklist : steps).reload();
  };
}

/**
 * Keyed by the name of the step or item: an unfinished step 'x' becomes { x: { needsReview: true,
 * … } }. Of two entries with one name, the later wins.
 */
const toBadges = (entries: [string, ReviewBadge][]): ReviewBadges | undefined =>
  entries.length > 0 ? Object.fromEntries(entries) : undefined;
