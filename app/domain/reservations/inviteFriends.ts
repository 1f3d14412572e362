import { Localization } from '@/core/localization/Localization';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { generateShareUrl } from '@/domain/listings/generateShareUrl';
import { shareSheet } from '@/platform/share';
import { systemAlert } from '@/platform/systemAlert';

type Invitation = {
  listing: {
    id: string | number;
    title?: string | null;
    city?: string | null;
    country_code?: string | null;
    stealth_mode?: boolean | null;
  };
  /** "Saturday, July 4, 1:30 PM to 3:30 PM" */
  when: string;
  /** Where in the app it was written. */
  source: 'booking_confirmation' | 'reservation_details';
};

function writeInvitation({ listing, when, source }: Invitation) {
  const place = [listing.title, listing.city].filter(Boolean).join(', ');
  const link = generateShareUrl({
    listingId: listing.id,
    region: Localization(listing.country_code).getRegion(),
    utmSource: source,
    utmMedium: 'app',
    utmCampaign: String(listing.id),
    stealthMode: !!listing.stealth_mode,
  });
  return `Join me on ${when}, at ${place}!\n${link}`;
}

/** Tells the others when and where, through the phone's other apps. Gives whether it was shared. */
export async function inviteFriends(invitation: Invitation) {
  try {
    return (await shareSheet.open({ message: writeInvitation(invitation) })).success;
  } catch (error) {
    systemAlert.show(getErrorMessage(error));
    return false;
  }
}
