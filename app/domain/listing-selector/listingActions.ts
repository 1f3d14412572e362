/*
 * Checks of a listing's status that decide what its host can do with it.
 */
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { isListingBeingOnboarded, isLiveOrPaused } from '@/domain/listings/ListingStatus';

/** Guests can open its page. */
export const canShare = (listing: HostListing) => isLiveOrPaused(listing);

/**
 * Needs neither a live nor a paused listing, only one past onboarding.
 */
export const canChangeStatus = (listing: HostListing) => !isListingBeingOnboarded(listing);
