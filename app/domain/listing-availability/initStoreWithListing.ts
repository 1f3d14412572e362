/*
 * Translates a listing's record into the shape of the settings store and hands it over as the
 * incoming settings. The store then decides which of the host's unsaved changes outlive that, so a
 * repeated call for the same listing keeps them.
 */
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { dayOfInstant } from './dayOfInstant';
import type { OwnListingSettings } from './listingSettingsStore';
import { statusNumberToEnum } from './listingStatusInput';

/** Takes over a listing as the server has it by now. */
export function initStoreWithListing(store: OwnListingSettings, listing: HostListing) {
  // Missing hours become 05:00 to 23:30, not the store's own 09:00 to 21:00. The reason and the
  // two analytics flags are not read from the record, but start afresh.
  store.getState().setIncomingSettings({
    listingId: listing.id,
    isInstantBook: listing.default_instant_booking,
    maxInstantGuestCount: listing.instant_group_size,
    advanceBookingNotice: listing.advance_notice,
    futureBookingLimit: listing.availability_window,
    bookingBufferTime: listing.min_buffer_time,
    availableFrom: listing.available_from || '05:00:00',
    availableTo: listing.available_to || '23:30:00',
    availableDays: listing.available_days,
    minBookingLength: listing.min_booking_length,
    maxGuests: listing.max_guests,
    listingStatus: statusNumberToEnum(listing.status),
    pauseStart: dayOfInstant(listing.pause_start, listing.time_zone) ?? null,
    pauseEnd: dayOfInstant(listing.pause_end, listing.time_zone) ?? null,
    isStealth: listing.stealth_mode,
    listingType: listing.listingType?.name,
    statusReason: null,
    stillShowAdvancedNotice: false,
    stillShowFutureBookings: false,
  });
}
