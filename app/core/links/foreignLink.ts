import { config } from '@/core/config';
import { Localization } from '@/core/localization/Localization';
import { Region } from '@/core/localization/Region';
import { serverOf } from '@/core/localization/serverOf';
import { systemAlert } from '@/platform/systemAlert';

/** The parameters by which a link names somebody or something that only its own marketplace knows. */
const RECORDS = [
  'accessToken',
  'collectionId',
  'listingId',
  'listingIdForOnboarding',
  'otherParticipantId',
  'reservationId',
];

const withoutScheme = (address: string) => address.replace(/^[^:]+:\/\//, '');

function isOnAustralianSite(link: string) {
  const australian = withoutScheme(config.WEB_URL_AU);
  // Where the American site lies within the other, a link doesn't tell them apart: the app's own begin with the host.
  const isApart = !withoutScheme(config.WEB_URL_US).startsWith(australian);
  return isApart && withoutScheme(link).startsWith(australian);
}

/** Whether a link names a record in Australia, and this phone asks another server, where its id is somebody else's. */
export function isForeign(link: string, params: object = {}) {
  const namesRecord = Object.entries(params).some(([name, value]) => value && RECORDS.includes(name));
  const isAtHome = serverOf(Localization().getRegion()) === serverOf(Region.AU);
  return namesRecord && !isAtHome && isOnAustralianSite(link);
}

export const tellForeign = () =>
  systemAlert.show(
    "That's in Australia",
    "This link belongs to Lagunex in Australia, which has spaces and accounts of its own. You can't open it here.",
  );
