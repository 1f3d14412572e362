import { Localization } from '@/core/localization/Localization';
import { getErrorMessage } from '@/core/logging/getErrorMessage';
import { shareSheet } from '@/platform/share';
import { systemAlert } from '@/platform/systemAlert';
import { generateShareUrl } from './generateShareUrl';

type Shared = { country_code?: string | null; stealth_mode?: boolean | null };

/**
 * Opens the phone's share sheet with the link of the listing's page. Says whether it was shared, if the phone can tell.
 */
export async function shareListing(listingId: string, listing: Shared, preferPasses?: boolean) {
  const link = generateShareUrl({
    listingId,
    region: Localization(listing.country_code).getRegion(),
    utmSource: 'pdp_share_button',
    utmMedium: 'app',
    utmCampaign: listingId,
    preferPasses,
    stealthMode: !!listing.stealth_mode,
  });
  try {
    return (await shareSheet.open({ message: link })).success;
  } catch (error) {
    systemAlert.show(getErrorMessage(error));
    return false;
  }
}
