/*
 * Writes an invitation from a confirmed booking and hands it to the phone's share sheet. Failures
 * are shown in an alert and come back as false, so a caller needs no catch of its own.
 */
import { Localization } from '@/core/localization/Localization';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import type { ConfirmedBooking } from '@/domain/booking-submission/ConfirmedBooking';
import { generateShareUrl } from '@/domain/listings/generateShareUrl';
import { shareSheet } from '@/platform/share';
import { systemAlert } from '@/platform/systemAlert';
import { formatDay, formatHours } from '@/screens/App/findpool/booking-confirmation/formatVisit';

function writeInvitation({ listing, selectedDate, ...hours }: ConfirmedBooking) {
  // Leaves out an empty title or city, so no stray comma appears.
  const place = [listing.title, listing.city].filter(Boolean).join(', ');
  const link = generateShareUrl({
    listingId: listing.id,
    region: Localization(listing.country_code).getRegion(),
    utmSource: 'booking_confirmation',
    utmMedium: 'app',
    utmCampaign: String(listing.id),
    stealthMode: listing.stealth_mode,
  });
  return `Join me on ${formatDay(selectedDate)}, ${formatHours(hours)}, at ${place}!\n${link}`;
}

/** Tells the others when and where, through the phone's other apps. Gives whether it was shared. */
export async function inviteFriends(booking: ConfirmedBooking) {
  // The text is written inside the try as well, so a failure in formatting or in the link is told
  // like one in sharing.
  try {
    // The await is needed here: a promise returned as it is would reject past the catch.
    return (await shareSheet.open(writeInvitation(booking))).success;
  } catch (error) {
    systemAlert.show(getErrorMessage(error));
    return false;
  }
}
