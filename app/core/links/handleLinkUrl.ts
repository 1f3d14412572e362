/*
 * Turns the text of a link into a typed target, with whether it needs a signed-in user and the
 * campaign words it carries. The site folder and the fragment are cut off first, then the campaign
 * is read and removed, and the first entry of RULES whose pattern matches the rest reads its
 * parameters from the split path and query. No state is kept between links. Text that no rule
 * matches, or that lacks an id its rule insists on, becomes Empty.
 */
import { config } from '@/core/config';
import { checkNilOrEmpty } from './checkNilOrEmpty';
import { type DeepLinkParts, parseDeepLink } from './parseDeepLink';

/**
 * Members are numbered from 0, so Empty is falsy: compare with the member instead of testing for
 * truth. A new member also needs an entry in LinkParams, or LinkTarget does not compile.
 */
export enum LinkType {
  /** The link names nothing that the app opens. */
  Empty,
  GuestVerification,
  HostOnboarding,
  Invite,
  ListingDetails,
  Message,
  NotificationSettings,
  ReservationDetails,
  ReviewHost,
  Reviews,
  Reservations,
  Host,
  Search,
  Profile,
  Calendar,
  Favorites,
  Ghost,
  PurchaseLagunexPremium,
  NotificationsScreen,
  HostOnboardingPhotosV2,
  HostManagePhotosV2,
  HostManageVideoTourV2,
}

export type LinkParams = {
  [LinkType.Empty]: undefined;
  [LinkType.GuestVerification]: undefined;
  [LinkType.HostOnboarding]: { listingIdForOnboarding?: string };
  [LinkType.Invite]: undefined;
  [LinkType.ListingDetails]: { listingId: string; prefersBooking: 'subscription' | 'onetime'; lfl?: string };
  [LinkType.Message]: { otherParticipantId: string };
  [LinkType.NotificationSettings]: undefined;
  [LinkType.ReservationDetails]: {
    reservationId: string;
    openInitiateRefundModal?: true;
    openRequestRefundModal?: true;
  };
  [LinkType.ReviewHost]: { reservationId: string };
  [LinkType.Reviews]: { reservationId: string };
  [LinkType.Reservations]: { isHostPage: boolean; status?: string };
  [LinkType.Host]: {
    tab: string;
    listingId?: string;
    subMenu?: string;
    formId?: string;
    forwardScreen?: string;
    showOffSeason?: string;
  };
  [LinkType.Search]: { category?: string; useCase?: string };
  [LinkType.Profile]: { isManagePasses: boolean };
  [LinkType.Calendar]: { listingId?: string };
  [LinkType.Favorites]: { collectionId?: string };
  [LinkType.Ghost]: { accessToken: string };
  [LinkType.PurchaseLagunexPremium]: undefined;
  [LinkType.NotificationsScreen]: { timestamp: string; customData: string };
  [LinkType.HostOnboardingPhotosV2]: { listingIdForOnboarding?: string };
  [LinkType.HostManagePhotosV2]: { listingId?: string };
  [LinkType.HostManageVideoTourV2]: { listingId?: string };
};

type UtmParams = Record<'source' | 'medium' | 'campaign' | 'term' | 'content' | 'campaignId', string | null>;

/**
 * Spreads the enum into a union with one object type for each member, so that a check of `type`
 * also narrows `params`.
 */
type LinkTarget = { [Type in LinkType]: { type: Type; params: LinkParams[Type] } }[LinkType];

type ParsedLink = LinkTarget & {
  requiresAuth: boolean;
  /** Empty when the link carries no campaign key. */
  utmParams: Partial<UtmParams>;
};

type Path = DeepLinkParts['pathParams'];
type Query = DeepLinkParts['queryParams'];
type Rule = { test: RegExp; requiresAuth: boolean; read(path: Path, query: Query): LinkTarget };

const target = <Type extends LinkType>(type: Type, params: LinkParams[Type]) => ({ type, params });

const EMPTY = target(LinkType.Empty, undefined);

/** The server's ids are 32-bit numbers. */
const GREATEST_ID = 2 ** 31 - 1;
const LONGEST_CAMPAIGN_WORD = 500;

/** Tried in order, on the whole text of the link: host and query count too. */
const RULES: Rule[] = [
  { test: /finished_onboard_stripe_account/, requiresAuth: false, read: () => EMPTY },
  {
    test: /purchase-lagunex-premium/,
    requiresAuth: false,
    read: () => target(LinkType.PurchaseLagunexPremium, undefined),
  },
  {
    test: /messages|conversations/,
    requiresAuth: true,
    // path[1] is the first word of the path, so path[2] is what follows it: /messages/7 gives 7.
    // Without that segment, senderId is read, then otherPartyId.
    read: (path, query) =>
      withId(path[2] ?? query.senderId ?? query.otherPartyId, (otherParticipantId) =>
        target(LinkType.Message, { otherParticipantId }),
      ),
  },
  { test: /reservation-details/, requiresAuth: true, read: readReservationLink },
  {
    test: /\/hosts\/onboarding\/v2\//,
    requiresAuth: true,
    // In /hosts/onboarding/v2/12 the id lies one place further on than in /hosts/onboarding/12.
    // The next pattern matches both forms, so this rule has to come before it.
    read: (path) => target(LinkType.HostOnboardingPhotosV2, { listingIdForOnboarding: readId(path[4]) }),
  },
  {
    test: /\/hosts\/onboarding/,
    requiresAuth: true,
    read: (path) => target(LinkType.HostOnboarding, { listingIdForOnboarding: readId(path[3]) }),
  },
  {
    test: /\/host\/\d+\/video-tour\/?(\?|$)/,
    requiresAuth: true,
    // The broader /host rule further down matches this link too, so this one must be tried
    // earlier. A number above GREATEST_ID still opens the screen, but without a listing.
    read: (path) => target(LinkType.HostManageVideoTourV2, { listingId: readId(path[2]) }),
  },
  {
    test: /\/host\/\d+\/photos\/?(\?|$)/,
    requiresAuth: true,
    read: (path) => target(LinkType.HostManagePhotosV2, { listingId: readId(path[2]) }),
  },
  // Hosts also share it with a capital D.
  { test: /pooldetails/i, requiresAuth: false, read: readListingLink },
  {
    test: /reviews-host/,
    requiresAuth: true,
    read: (path) => withId(path[2], (reservationId) => target(LinkType.ReviewHost, { reservationId })),
  },
  {
    test: /reviews/,
    requiresAuth: true,
    read: (path) => withId(path[2], (reservationId) => target(LinkType.Reviews, { reservationId })),
  },
  { test: /invite/, requiresAuth: true, read: () => target(LinkType.Invite, undefined) },
  {
    test: /notification-settings/,
    requiresAuth: true,
    read: () => target(LinkType.NotificationSettings, undefined),
  },
  {
    test: /notifications-screen/,
    requiresAuth: false,
    read: (_, { timestamp = String(Date.now()), customData = 'lagunex_test_notification' }) =>
      target(LinkType.NotificationsScreen, { timestamp, customData }),
  },
  {
    test: /guest-verification/,
    requiresAuth: true,
    read: () => target(LinkType.GuestVerification, undefined),
  },
  {
    test: /reservations\/(past|upcoming|pending)\/(guest|host)/,
    requiresAuth: true,
    // /reservations/past/host gives the status "past" and the host's page. It also contains /host,
    // so this rule has to stand before that one.
    read: (path) => target(LinkType.Reservations, { isHostPage: path[3] === 'host', status: path[2] }),
  },
  { test: /\/host/, requiresAuth: true, read: readHostLink },
  {
    test: /profile/,
    requiresAuth: true,
    read: (path) => target(LinkType.Profile, { isManagePasses: path[2] === 'manage-passes' }),
  },
  {
    test: /\/calendar/,
    requiresAuth: true,
    read: (path) => target(LinkType.Calendar, { listingId: readId(path[2]) }),
  },
  {
    test: /favs|favorites/,
    requiresAuth: false,
    read: (path) => target(LinkType.Favorites, { collectionId: readId(path[2]) }),
  },
  { test: /\/ghost/, requiresAuth: false, read: readGhostLink },
  {
    test: /\/s/,
    requiresAuth: false,
    // Named query values win over the path: /s/pools/party offers "pools" and "party", while
    // ?category=spa replaces the first. The pattern fits any word that starts with s after a
    // slash, which is why the rule comes last.
    read: (path, query) =>
      target(LinkType.Search, {
        category: checkNilOrEmpty(query.category ?? query.space_type ?? path[2]),
        useCase: checkNilOrEmpty(query.useCase ?? query.use_case ?? path[3]),
      }),
  },
];

/** A region's site can lie in a folder of its host, and its links then name that first. */
function withoutSiteFolder(link: string) {
  const [, host = '', page] = link.match(/^(\w+:\/\/[^/?#]+)(\/.*)/s) ?? [];
  if (!page) return link;
  const folder = [config.WEB_URL_AU, config.WEB_URL_US]
    .map((site) => site.replace(/^\w+:\/\/[^/]+/, ''))
    .find((path) => path.length > 1 && page.startsWith(path));
  // The slash added here replaces the one that ends the folder, so a configured site with a folder
  // must end in a slash: "/au/" turns /au/messages/7 into /messages/7.
  return folder ? `${host}/${page.slice(folder.length)}` : link;
}

/** For whoever looks for a word anywhere in a link: the name of a campaign can hold any. */
export const withoutCampaign = (link: string) => link.replace(/(?<=[?&])utm_[^&]*(&|$)/g, '');

/** What a link names. One that cannot be read is `Empty`. */
export function handleLinkUrl(address: string): ParsedLink {
  const [wholeLink = ''] = withoutSiteFolder(address).split('#');
  const utmParams = readUtmParams(parseDeepLink(wholeLink)?.queryParams ?? {});
  // The rules look at the whole text, so utm_campaign=invite would otherwise open the invitation.
  // The campaign words must therefore be read before this line.
  const link = withoutCampaign(wholeLink);
  const parts = parseDeepLink(link);
  // The first match is final, even if its reader then gives Empty. The patterns must stay without
  // the g flag: with it, `test` remembers a position, and the outcome would depend on the link
  // before.
  const rule = parts && RULES.find(({ test }) => test.test(link));
  // An unmatched link asks for auth, whereas a matched one that turns out Empty keeps the setting
  // of its rule.
  if (!rule) return { ...EMPTY, requiresAuth: true, utmParams };
  return { ...rule.read(parts.pathParams, parts.queryParams), requiresAuth: rule.requiresAuth, utmParams };
}

/** Gives only what can be an id: for anything else, the person would read an error of the server's. */
function readId(text: string | undefined) {
  // The text itself is returned, so leading zeros stay. 2147483647 passes, while 2147483648, "12a"
  // and an empty text give undefined.
  return text && /^\d+$/.test(text) && Number(text) <= GREATEST_ID ? text : undefined;
}

function withId(text: string | undefined, read: (id: string) => LinkTarget) {
  const id = readId(text);
  return id ? read(id) : EMPTY;
}

function readUtmParams(query: Query): Partial<UtmParams> {
  // Cut to a length, since they are stored and go out with every event from then on.
  const readWord = (key: string) => checkNilOrEmpty(query[key]?.slice(0, LONGEST_CAMPAIGN_WORD), null);
  const utm = {
    source: readWord('utm_source'),
    medium: readWord('utm_medium'),
    campaign: readWord('utm_campaign'),
    term: readWord('utm_term'),
    content: readWord('utm_content'),
    campaignId: readWord('Id'),
  };
  // As soon as one word is found, the whole record is given, with its unused keys too. Otherwise
  // the object has no keys, which tells callers that there was no campaign.
  return query.utm_campaignId || Object.values(utm).some(Boolean) ? utm : {};
}

function readReservationLink(path: Path, query: Query) {
  return withId(path[2], (reservationId) =>
    target(LinkType.ReservationDetails, {
      reservationId,
      ...(query.openInitiateRefundModal ? { openInitiateRefundModal: true } : {}),
      ...(query.openRequestRefundModal ? { openRequestRefundModal: true } : {}),
    }),
  );
}

function readListingLink(path: Path, { booking, lfl }: Query) {
  const prefersBooking = booking === 'membership' ? 'subscription' : 'onetime';
  // Shared links write the id as s1. The first s is removed before the check, so s1 and 1 both
  // name listing 1.
  return withId(path[2]?.replace('s', ''), (listingId) =>
    target(LinkType.ListingDetails, { listingId, prefersBooking, lfl }),
  );
}

function readHostLink([, , segment, page]: Path, query: Query) {
  // The spread must stay last, because it overrides two values above: for /host/12/pool-passes the
  // tab would otherwise be "12" and the listing would come from the query. An empty `tab` in the
  // query falls through to the segment, then to "performance".
  return target(LinkType.Host, {
    tab: query.tab || segment || 'performance',
    listingId: readId(query.listingId),
    subMenu: checkNilOrEmpty(query.subMenu),
    formId: checkNilOrEmpty(query.formId),
    forwardScreen: checkNilOrEmpty(query.forwardScreen),
    showOffSeason: checkNilOrEmpty(query.showOffseason || query.showOffSeason),
    ...(page === 'pool-passes' && segment ? { tab: page, listingId: readId(segment) } : {}),
  });
}

function readGhostLink(_: Path, { a }: Query) {
  try {
    // decodeURIComponent throws on a broken escape such as a lone "%". Without the catch, that
    // error would leave handleLinkUrl instead of giving Empty.
    return a ? target(LinkType.Ghost, { accessToken: decodeURIComponent(a) }) : EMPTY;
  } catch {
    return EMPTY;
  }
}
