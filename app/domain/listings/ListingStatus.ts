import { appStore } from '@/core/stores/appStore';

/** The server's codes. A real `enum`, so that a code gives its name back: `ListingStatus[8]` is "Paused". */
export enum ListingStatus {
  Live = 1,
  /** Created, but its onboarding is not finished. */
  Waitlisted = 2,
  /** Unlisted by its host, who still manages it. */
  Deactivated = 3,
  /** Waits for the marketplace, and counts as live meanwhile. */
  AwaitingApproval = 4,
  CommercialLive = 5,
  CommercialWaitlisted = 6,
  Rejected = 7,
  Paused = 8,
}

type WithStatus = { status?: number | null };

const { Live, Waitlisted, Deactivated, AwaitingApproval, CommercialLive, CommercialWaitlisted, Paused } =
  ListingStatus;

/** A record without a status counts as waitlisted; one whose status is null belongs to no set. */
const hasStatus =
  (...statuses: (number | null)[]) =>
  ({ status = Waitlisted }: WithStatus) =>
    statuses.includes(status);

export const isListingLive = hasStatus(Live, CommercialLive, AwaitingApproval);
/** Open for bookings, so without the listings that wait for approval. */
export const isOnlyLive = hasStatus(Live, CommercialLive);
export const isListingPaused = hasStatus(Paused);
export const isLiveOrPaused = hasStatus(Live, CommercialLive, Paused);
/** Created, but never opened: its host still has steps to do. */
export const isListingPending = hasStatus(Waitlisted, CommercialWaitlisted);
export const isListingBeingOnboarded = hasStatus(Waitlisted, CommercialWaitlisted, AwaitingApproval);

/** The host has been through the first steps, and manages the listing in either generation. */
export const isListingFinished = hasStatus(Live, Deactivated, AwaitingApproval, CommercialLive, Paused);
const isWaitlisted = hasStatus(Waitlisted);

type WithProgress = WithStatus & { onboardingPercentageComplete?: number | null };

/** How far a listing's first steps have come. An older one may lack the figure, and goes by its status. */
export const getPercentageComplete = (listing: WithProgress) =>
  listing.onboardingPercentageComplete ?? (isListingFinished(listing) ? 100 : 0);

/** Under `onboardingV2` a host manages a listing from its first step on. */
export const isManagebleUnder = (onboardingV2: boolean) => (listing: WithStatus) =>
  isListingFinished(listing) || (onboardingV2 && isWaitlisted(listing));

/** Goes by the switch as it stands at the call. A component that is to follow it takes `isManagebleUnder`. */
export const isListingManageble = (listing: WithStatus) =>
  isManagebleUnder(appStore.getState().onboardingV2)(listing);

/** Unlike the rules above, these leave out a listing without a status. */
export const findIncompleteListings = <Listing extends WithStatus>(listings?: readonly Listing[] | null) =>
  listings?.filter((listing) => listing.status !== undefined && isListingPending(listing)) ?? [];

export const findIncompleteListing = <Listing extends WithStatus>(listings?: readonly Listing[] | null) =>
  findIncompleteListings(listings).at(0);
