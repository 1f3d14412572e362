import {
  findIncompleteListings,
  getPercentageComplete,
  isListingPending,
} from '@/domain/listings/ListingStatus';

type SelectableFields = { status?: number | null; onboardingPercentageComplete?: number | null };
type ListedFields = SelectableFields & { id: string };

/** The host's views work on finished listings only. */
export const isManageTabSelectableListing = (listing: SelectableFields) =>
  getPercentageComplete(listing) >= 100 && !isListingPending(listing);

export const isListingIncompleteForHostFlows = (listing: SelectableFields) =>
  !isManageTabSelectableListing(listing);

export const filterManageTabSelectableListings = <Listing extends SelectableFields>(
  listings: readonly Listing[],
) => listings.filter(isManageTabSelectableListing);

export const hasOnlyIncompleteManageListings = (listings: readonly SelectableFields[]) =>
  listings.length > 0 && listings.every(isListingIncompleteForHostFlows);

/** A host finishes one listing before beginning the next. */
export const findListingBlockingNewListingCreation = <Listing extends SelectableFields>(
  listings?: readonly Listing[] | null,
) => listings?.find(isListingIncompleteForHostFlows);

/** The listing that the server remembers, as long as the host's views can work on it. */
export const resolveManageTabServerListingId = (
  listings: readonly ListedFields[],
  serverId?: string | null,
) => filterManageTabSelectableListings(listings).find(({ id }) => id === serverId)?.id;

/** All that a host can pick from, unfinished listings included. */
export function mergeManageableHostListings<Listing extends ListedFields>(
  manageable: readonly Listing[],
  inactive: readonly Listing[],
) {
  const managed = new Set(manageable.map(({ id }) => id));
  return [...manageable, ...findIncompleteListings(inactive).filter(({ id }) => !managed.has(id))];
}

export function pickManageTabPreviewListing<Listing extends ListedFields>(
  listings: readonly Listing[],
  serverId?: string | null,
) {
  const selectable = filterManageTabSelectableListings(listings);
  return selectable.find(({ id }) => id === serverId) ?? selectable.at(0);
}
