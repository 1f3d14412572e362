/*
 * Maps the slug of a tip to what its button opens: a screen of the app, a page outside it, or a
 * share dialog with the listing's link. The caller looks up the slug in `tipDestinations` and
 * calls what it finds with the listing's id and, where known, its details and type. Most entries
 * need the id at most; prices, amenities and sharing also use the details. The list of supported
 * slugs is built from the table's keys, so a new entry is shown without another change. Only
 * 'stripe' is added by hand, and a lookup of it in the table gives undefined.
 */
import {
  HostAdditionalPoolDetailsEnteredEnteredFrom as EnteredFrom,
  HostPressedCreatePromoCodeEnteredFrom,
} from '@/core/analytics/plan/enums';
import { config } from '@/core/config';
import { LAGUNEX_ZENDESK } from '@/core/constants';
import type { ListingType } from '@/core/enums/listing';
import { askServer } from '@/core/graphql/askServer';
import { clientRef } from '@/core/graphql/clientRef';
import type { ListingDetailsForTipsAndPerformanceQuery } from '@/core/graphql/generated';
import { hostPassesEntry } from '@/core/links/hostPassesEntry';
import { Localization } from '@/core/localization/Localization';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { openRouteEntry } from '@/core/navigation/RouteEntry';
import { showError } from '@/core/toast/showError';
import { openBusinessKit } from '@/domain/hosting/sharing/openBusinessKit';
import { isPool } from '@/domain/listing-onboarding/isPool';
import { listingDetailsForTipsAndPerformance } from '@/domain/listings/tipDocuments';
import { getPricingScheme } from '@/domain/pricing/getPricingScheme';
import { links } from '@/platform/links';
import { returnToTips } from './returnToTips';

/**
 * What the query gives for a listing, without null, so that each use says for itself whether the
 * details may still be on their way.
 */
export type TipListing = NonNullable<ListingDetailsForTipsAndPerformanceQuery['myPool']>;

/**
 * One shape for all destinations. The details are optional, since a button can be pressed before
 * they have loaded, and a destination that needs less simply takes fewer parameters.
 */
type Open = (listingId: string, listing?: TipListing | null, listingType?: ListingType) => void;

/**
 * Read once, when the module loads. If `navigate` is replaced on `RootNavigation` later, as a spy
 * does, the functions here still call the earlier one.
 */
const { navigate } = RootNavigation;

/**
 * Named like the screens' parameter, so that it can be passed in short form.
 */
const enteredFrom = EnteredFrom.PerformanceTips;
/** The tracking plan's older name for the same place. */
const ENTERED_FROM_TEXT = 'performanceTips';

/**
 * Asked for at each call, so that a link follows the region of that moment. The address has to end
 * in a slash, since the path is joined to it directly.
 */
const site = () => Localization().getValuesFromRegion().webUrl;

/** Does nothing if the phone can't open the page. */
const openPage = (address: string) => void links.open(address).catch(() => {});

/** Shares the listing's address by a page of the given one. In stealth mode, it has another than the public one. */
const shareBy =
  (toAddress: (link: string, listingType?: ListingType) => string): Open =>
  async (listingId, loaded, listingType) => {
    // Both null and undefined lead to a request, so a press made before the details have loaded
    // still shares the right link.
    const listing = loaded ?? (await askForListing(listingId));
    // Reached without a client, without an answer, or when the answer holds no pool. No link is
    // built then, because its form depends on the details.
    if (!listing) return showError('Your link could not be shared. Please try again.');
    // Spelled with a capital, unlike the link that guests share.
    const link = `${site()}poolDetails/${listing.stealth_mode ? 's' : ''}${listingId}`;
    // For listing 12 the link ends in `poolDetails/s12` in stealth mode and in `poolDetails/12`
    // otherwise.
    openPage(toAddress(link, listingType));
  };

/**
 * The id is a string in the app but an Int in the query, hence `Number`. Without a client, nothing
 * is asked and the result is falsy, which `shareBy` treats like a pool that wasn't found.
 */
const askForListing = async (listingId: string) =>
  clientRef.client &&
  (await askServer(clientRef.client, listingDetailsForTipsAndPerformance, { id: Number(listingId) }))?.myPool;

export const openPhotos: Open = (listingId) =>
  navigate('ListingPhotosScreen', { listingId, enteredFrom, fromTips: true });

/**
 * Without the details, the scheme is left undefined rather than guessed from a price that isn't
 * known yet. `onDone` is handed over as a function, so the pricing screen decides when the host
 * goes back.
 */
export const openPrices: Open = (listingId, listing) =>
  navigate('TieredPricing', {
    listingId,
    enteredFrom,
    pricingScheme: listing ? getPricingScheme(listing.currentPoolPrice) : undefined,
    onDone: returnToTips,
  });

const openGuests: Open = (listingId) => navigate('Guests', { listingId, enteredFrom });

/**
 * It is put into a query by `encodeURI`, which leaves `&` and `#` as they are. Either of them in
 * this text or the next would cut the message short.
 */
const INVITATION =
  'Hey neighbors! Looking to teach your kids to swim, a place to host a birthday party, or to chill out on a hot day with your friends? Book my pool on Lagunex.';
/** Where nobody learns to swim. */
const INVITATION_ELSEWHERE =
  'Hey neighbors! Looking for a place to host a birthday party, or to chill out on a hot day with your friends? Book my space on Lagunex.';

/** What a tip's button opens. Payouts are missing, since their address has to be asked for. */
export const tipDestinations: Partial<Record<string, Open>> = {
  'upload-quality-photos': openPhotos,
  'more-photos': openPhotos,
  'competitive-pricing': openPrices,
  'tiered-pricing': openPrices,
  'up-guest-count': openGuests,
  'allow-kids-infants': openGuests,
  'premium-amenities': (listingId, listing) =>
    navigate('SpaceAmenities', {
      listingId,
      poolId: listingId,
      pool: listing,
      fromMyPool: true,
      enteredFrom: ENTERED_FROM_TEXT,
    }),
  'restroom-access': (listingId) => navigate('DynamicForm', { screen: 'restroom', listingId }),
  'instant-availability': (listingId) => navigate('HowLagunexWorks', { listingId }),
  'open-weekend-availability': (listingId) =>
    navigate('GeneralSettings', { poolId: listingId, enteredFrom: ENTERED_FROM_TEXT }),
  promocodes: (listingId) =>
    navigate('PromoCodesManagement', {
      listingId,
      fromScreen: HostPressedCreatePromoCodeEnteredFrom.PopUp,
    }),
  'send-fans-message': (listingId) => navigate('FansChooseAudience', { listingId }),
  'start-selling-memberships': (listingId) => openRouteEntry(RootNavigation, hostPassesEntry(listingId)),

  // This page and the next three are the same for every listing, so they take no arguments.
  affiliate: () => openPage(`${LAGUNEX_ZENDESK}/articles/16888312034451--Lagunex-Affiliate-Program`),
  'pro-host': () => openPage(config.PRO_HOST_URL),
  'host-community': () => openPage(config.HOST_COMMUNITY_URL),
  'google-places': () =>
    openPage('https://business.google.com/create/new?gmbsrc=ww-ww-et-gs-z-gmb-v-z-h~bhc-core-u%7Cmybb'),
  facebook: shareBy(
    (link) => `https://www.facebook.com/dialog/share?app_id=${config.FB_APP_ID}&display=popup&href=${link}`,
  ),
  nextdoor: shareBy((link, listingType) => {
    // The type of the listing comes from the caller, as the details asked for by `shareBy` aren't
    // handed on to this function.
    const invitation = isPool(listingType) ? INVITATION : INVITATION_ELSEWHERE;
    // The whole address is encoded at once: spaces in the invitation become `%20`, while `?`, `=`
    // and `&` keep their meaning between the parameters.
    return encodeURI(`https://nextdoor.com/sharekit/?source=lagunex&body=${invitation} ${link}`);
  }),
  'promotional-postcard': openBusinessKit,
};

/** A newer server may send others. */
export const SUPPORTED_TIPS = ['stripe', ...Object.keys(tipDestinations)];
