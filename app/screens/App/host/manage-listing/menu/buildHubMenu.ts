/*
 * Turns a listing and what is known about it into three sections of rows, as plain data for a
 * SectionList. It holds no state and calls no hooks; whatever changes comes in as an argument, and
 * the caller builds the menu anew. Rows name a screen and its params, except the one for third
 * party sites, which calls back to open a sheet. A row is marked either by `isReview`, worked out
 * here, or by `onboardingBadgeStep`, which names a single step.
 */
import { HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import { WakeupChecklistItemName } from '@/core/enums/manage';
import { PostOnboardingStepName } from '@/core/enums/onboarding';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import type { MenuSection } from '@/domain/hosting/menu/MenuSection';
import type { useNeedsReview } from '@/domain/hosting/to-dos/useNeedsReview';
import { isLiveOrPaused } from '@/domain/listings/ListingStatus';
import type { ListingToManage } from './getListingDetailsForManageScreen';
import { hasSpaceFeatures } from './hasSpaceFeatures';

type Input = {
  listing: ListingToManage;
  sellsPasses: boolean;
  /**
   * Undefined as long as it is not known. The row for setting up is then visible but marked as
   * awaited. Since the two rows test opposite conditions, exactly one of them is visible at a
   * time.
   */
  hasPasses: boolean | undefined;
  needsReview: ReturnType<typeof useNeedsReview>;
  /**
   * Passed on to the Space screen as `afterSave`, so that the marks can be asked for again from
   * there.
   */
  reloadTags(): void;
  openThirdPartySites(): void;
};

/**
 * First steps and wake-up items may stand in one call of `needsReview`. Availability names one
 * step and two items, so its row can be marked in both phases of a listing.
 */
const Step = PostOnboardingStepName;
const Item = WakeupChecklistItemName;
const enteredFrom = EnteredFrom.HostExistingListingManagement;

/** The menu of a listing's hub, in the first generation of the host's tabs. */
export function buildHubMenu({
  listing,
  sellsPasses,
  hasPasses,
  needsReview,
  reloadTags,
  openThirdPartySites,
}: Input): MenuSection[] {
  const listingId = listing.id;
  // The screens for passes take a number under `listingID`, while the other rows pass the id
  // unchanged under `listingId`. The spelling matters, as these are the names of the params.
  const passes = { listingID: Number(listingId) };

  // The Space row heeds the features and stickers only for kinds of space that have such a form.
  // Otherwise the mark would send the host to a screen with nothing to fill in.
  return [
    {
      title: 'Passes',
      isHidden: !sellsPasses,
      data: [
        {
          label: 'Set up Passes',
          icon: 'PassesColored',
          isNew: true,
          isAwaited: hasPasses === undefined,
          visible: !hasPasses,
          navigationKey: 'MembershipSetup',
          navigationParams: passes,
        },
        {
          label: 'Manage',
          icon: 'PassesColored',
          visible: !!hasPasses,
          navigationKey: 'MembershipManagement',
          navigationParams: passes,
        },
      ],
    },
    {
      title: 'Listing info',
      showTopSpace: true,
      ...(isLiveOrPaused(listing) && {
        titleRight: 'Preview listing',
        // Present only for a live or paused listing: for others the spread adds nothing, and the
        // section has neither the link nor its handler.
        onTitleRightPress: () =>
          RootNavigation.navigate('PoolDetailsLong', {
            poolId: listingId,
            fromScreen: enteredFrom,
            isSearched: false,
          }),
      }),
      data: [
        {
          label: 'Gallery & Description',
          icon: 'PhotoUpload',
          navigationKey: 'ManageProfileScreen',
          navigationParams: { listingId },
          isReview: needsReview(Step.Description),
        },
        {
          label: 'Space',
          icon: 'House',
          navigationKey: 'ManageSpaceScreen',
          navigationParams: { listingId, afterSave: reloadTags },
          isReview:
            needsReview(Step.Privacy, Step.Parking) ||
            (hasSpaceFeatures(listing.listingType?.name) &&
              needsReview(Step.SpaceFeatures, Item.ReviewStickers)),
        },
        {
          label: 'Amenities',
          icon: 'Star',
          navigationKey: 'SpaceAmenities',
          navigationParams: { enteredFrom, listingId },
          onboardingBadgeStep: Step.Amenities,
        },
      ],
    },
    {
      title: 'Host settings',
      showTopSpace: true,
      data: [
        {
          label: 'Guests',
          icon: 'CheckedUser',
          navigationKey: 'Guests',
          navigationParams: { enteredFrom, listingId },
          onboardingBadgeStep: Step.GuestRules,
        },
        {
          label: 'Pricing',
          icon: 'DollarOutlined',
          navigationKey: 'ManagePoolPricingScreen',
          navigationParams: { listingId },
        },
        {
          label: 'Availability',
          icon: 'CalendarWithDots',
          navigationKey: 'AvailabilitySettings',
          navigationParams: { isEditing: true, listingId },
          isReview: needsReview(
            Step.Availability,
            Item.ReviewGeneralAvailabilitySettings,
            Item.ReviewAdvancedAvailabilitySettings,
          ),
        },
        {
          label: 'Booking',
          icon: 'CheckList',
          navigationKey: 'ManageHostPreferences',
          navigationParams: { listingId },
          isReview: needsReview(Step.Access, Step.Rules),
        },
        {
          label: 'Cancellation policy',
          icon: 'CalendarX',
          navigationKey: 'CancellationPolicy',
          navigationParams: { listingId },
        },
        { label: 'Third party sites address Opt-in', icon: 'Share', onPress: openThirdPartySites },
      ],
    },
  ];
}
