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

const { Live, CommercialLive, AwaitingApproval, Paused } = ListingStatus;

/** A record without a status counts as waitlisted; one whose status is null belongs to no set. */
const hasStatus =
  (...statuses: (number | null)[]) =>
  ({ status = ListingStatus.Waitlisted }: WithStatus) =>
    statuses.includes(status);

export const isListingLive = hasStatus(Live, CommercialLive, AwaitingApproval);
/** Open for bookings, so without the listings that wait for approval. */
export const isOnlyLive = hasStatus(Live, CommercialLive);
export const isListingPaused = hasStatus(Paused);
export const isLiveOrPaused = hasStatus(Live, CommercialLive, Paused);
