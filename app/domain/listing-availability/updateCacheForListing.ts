import { clientRef } from '@/core/graphql/clientRef';
import { myPools } from '@/domain/hosting/my-listings/hostListingDocuments';
import { listingStore } from '@/domain/hosting/selected-listing/listingStore';
import type { OwnListingSettings } from './listingSettingsStore';
import { statusEnumToNumber } from './listingStatusInput';

/** Has the host's other screens show what was just saved, without asking the server for it. */
export function updateCacheForListing(store: OwnListingSettings) {
  const { incomingSettings, customSettings: settings } = store.getState();
  const listings = clientRef.client?.readQuery({ query: myPools })?.myPoolsQuery;
  const former = listings?.find(({ id }) => id === settings.listingId);
  if (!listings || !former) return;

  // The settings know less than the server: three of its eight statuses, and of a pause only the days.
  const isChanged = (name: keyof typeof settings) => settings[name] !== incomingSettings[name];
  const listing = {
    ...former,
    default_instant_booking: settings.isInstantBook,
    instant_group_size: settings.maxInstantGuestCount,
    advance_notice: settings.advanceBookingNotice,
    availability_window: settings.futureBookingLimit,
    min_buffer_time: settings.bookingBufferTime,
    available_from: settings.availableFrom,
    available_to: settings.availableTo,
    available_days: settings.availableDays,
    min_booking_length: settings.minBookingLength ?? 1,
    pause_start: isChanged('pauseStart') ? settings.pauseStart : former.pause_start,
    pause_end: isChanged('pauseEnd') ? settings.pauseEnd : former.pause_end,
    status: isChanged('listingStatus') ? statusEnumToNumber(settings.listingStatus) : former.status,
  };
  // The host may have gone on to another listing while this one was being saved.
  const { selectedListingId, setSelectedListing } = listingStore.getState();
  if (selectedListingId === listing.id) setSelectedListing(listing);
  clientRef.client?.writeQuery({
    query: myPools,
    data: { myPoolsQuery: listings.map((each) => (each === former ? listing : each)) },
  });
}
