/*
 * Pins down how the text of a link becomes a type, its parameters, the need to sign in and the
 * campaign. The first two tables differ in `requiresAuth` and share one test body; the later tests
 * take up what must not influence the target, the sites of the regions, and the parser underneath.
 * `isForeign` is tested on the parameters that `handleLinkUrl` really returns, so the two are
 * checked together.
 */
import { config } from '@/core/config';
import { localeStore } from '@/core/localization/localeStore';
import { isForeign } from './foreignLink';
import { handleLinkUrl, LinkType } from './handleLinkUrl';
import { parseDeepLink } from './parseDeepLink';

const read = (path: string) => handleLinkUrl(`https://lagunex.test${path}`);

/**
 * A row without `params` expects none: `toEqual` treats an undefined property like a missing one.
 */
type Case = [path: string, type: keyof typeof LinkType, params?: object];

/**
 * An id may carry an `s` in front, which is dropped: `s123` gives '123'. The ghost token is
 * decoded twice: `7%257Cabc` becomes `7%7Cabc`, then `7|abc`. `100%25` becomes `100%`, which can't
 * be decoded again, so that link is Empty.
 */
const open: Case[] = [
  ['/host/finished_onboard_stripe_account', 'Empty'],
  ['/profile/purchase-lagunex-premium', 'PurchaseLagunexPremium'],
  [
    '/pooldetails/s123?booking=membership&lfl=abc',
    'ListingDetails',
    { listingId: '123', prefersBooking: 'subscription', lfl: 'abc' },
  ],
  ['/pooldetails/123', 'ListingDetails', { listingId: '123', prefersBooking: 'onetime' }],
  ['/poolDetails/123', 'ListingDetails', { listingId: '123', prefersBooking: 'onetime' }],
  ['/pooldetails/', 'Empty'],
  ['/pooldetails/palm-house', 'Empty'],
  // One more than the server's greatest id.
  ['/pooldetails/2147483648', 'Empty'],
  [
    '/notifications-screen',
    'NotificationsScreen',
    { timestamp: expect.stringMatching(/^\d{13}$/), customData: 'lagunex_test_notification' },
  ],
  ['/favs/5', 'Favorites', { collectionId: '5' }],
  ['/favs/beach', 'Favorites', {}],
  ['/ghost?a=7%257Cabc', 'Ghost', { accessToken: '7|abc' }],
  ['/ghost?a=100%25', 'Empty'],
  ['/ghost?a=', 'Empty'],
  ['/s/pool/birthday', 'Search', { category: 'pool', useCase: 'birthday' }],
  ['/s?category=&space_type=pool&use_case=party', 'Search', { useCase: 'party' }],
];

/**
 * Empty turns up here too: a link with an unusable id, or an unknown path such as `/about`, still
 * reports that it needs a sign-in. Where two sources name the same thing, one wins: `senderId`
 * over `otherPartyId`, and the path over the query, so
 * `/host/42/pool-passes?tab=earnings&listingId=1` keeps 42 and `pool-passes`.
 */
const signedInOnly: Case[] = [
  ['/messages/77', 'Message', { otherParticipantId: '77' }],
  ['/messages?senderId=77&otherPartyId=8', 'Message', { otherParticipantId: '77' }],
  ['/conversations?otherPartyId=8', 'Message', { otherParticipantId: '8' }],
  ['/messages/?senderId=77', 'Empty'],
  ['/messages/Maya', 'Empty'],
  [
    '/reservation-details/9?openInitiateRefundModal=false&openRequestRefundModal=',
    'ReservationDetails',
    { reservationId: '9', openInitiateRefundModal: true },
  ],
  ['/reservation-details', 'Empty'],
  ['/reservation-details/1e3', 'Empty'],
  ['/hosts/onboarding/v2/42', 'HostOnboardingPhotosV2', { listingIdForOnboarding: '42' }],
  ['/hosts/onboarding/42', 'HostOnboarding', { listingIdForOnboarding: '42' }],
  ['/host/123/video-tour?x=1', 'HostManageVideoTourV2', { listingId: '123' }],
  ['/host/123/photos/', 'HostManagePhotosV2', { listingId: '123' }],
  ['/host/123/photos/extra', 'Host', { tab: '123' }],
  ['/reviews-host/9', 'ReviewHost', { reservationId: '9' }],
  ['/reviews/9', 'Reviews', { reservationId: '9' }],
  ['/host?tab=reviews', 'Empty'],
  ['/invite', 'Invite'],
  ['/notification-settings', 'NotificationSettings'],
  ['/guest-verification', 'GuestVerification'],
  ['/reservations/past/host', 'Reservations', { status: 'past', isHostPage: true }],
  ['/host', 'Host', { tab: 'performance' }],
  ['/host?listingId=mine', 'Host', { tab: 'performance' }],
  [
    '/host?listingId=42&tab=marketing&showOffseason=1&formId=',
    'Host',
    { tab: 'marketing', listingId: '42', showOffSeason: '1' },
  ],
  ['/host/42/pool-passes?tab=earnings&listingId=1', 'Host', { tab: 'pool-passes', listingId: '42' }],
  ['/profile/manage-passes', 'Profile', { isManagePasses: true }],
  ['/calendar/42', 'Calendar', { listingId: '42' }],
  ['/about', 'Empty'],
  ['/pooldetails/1?lfl=%E0%A4%A', 'Empty'],
];

describe.each([
  [false, open],
  [true, signedInOnly],
])('requiresAuth %s', (requiresAuth, cases) => {
  // Rows become objects because the title's `$path` and `$type` are looked up by name, and because
  // the rows differ in length.
  test.each(cases.map(([path, type, params]) => ({ path, type, params })))(
    '$path is $type',
    ({ path, type, params }) => {
      // Without a campaign `utmParams` is an empty record, not one full of nulls. `LinkHandler`
      // relies on that: it stores only a record with keys, so a plain link leaves the stored
      // campaign alone.
      expect(read(path)).toEqual({ type: LinkType[type], params, requiresAuth, utmParams: {} });
    },
  );
});

const marketingOf42 = { tab: 'marketing', listingId: '42' };

// Many of the words in the campaigns and fragments, such as `invite`, `messages` and `favs`, are
// paths of other links, so a search through the whole address would pick the wrong kind. An
// encoded `#` belongs to its value, as in `a%23b`, while a bare one ends the query. A campaign
// that can't be decoded, `50%_off`, must not spoil the rest of the link.
test.each<[path: string, type: keyof typeof LinkType, params: object, utmParams: object]>([
  [
    '/reservation-details/9?utm_campaign=new_messages',
    'ReservationDetails',
    { reservationId: '9' },
    { campaign: 'new_messages' },
  ],
  [
    '/host?utm_source=profile&utm_campaign=reviews%26more&tab=marketing&utm_term=x&listingId=42#messages',
    'Host',
    marketingOf42,
    { source: 'profile', campaign: 'reviews&more', term: 'x' },
  ],
  ['/host?tab=market%69ng&listingId=42&utm_campaign=favs#top', 'Host', marketingOf42, { campaign: 'favs' }],
  ['/host/42/photos?utm_medium=invite', 'HostManagePhotosV2', { listingId: '42' }, { medium: 'invite' }],
  ['/host/42/photos#invite', 'HostManagePhotosV2', { listingId: '42' }, {}],
  ['/pooldetails/123#reviews', 'ListingDetails', { listingId: '123' }, {}],
  [
    '/pooldetails/s123?lfl=a%23b#:~:text=see&text=messages',
    'ListingDetails',
    { listingId: '123', lfl: 'a#b' },
    {},
  ],
  ['/pooldetails/123?utm_campaign=50%_off', 'ListingDetails', { listingId: '123' }, {}],
])('neither campaign nor fragment decides where %s leads', (path, type, params, utmParams) => {
  // `toMatchObject` ignores keys that a row doesn't name, such as `prefersBooking` on the listing
  // links or the campaign fields that are null.
  expect(read(path)).toMatchObject({ type: LinkType[type], params, utmParams });
});

test("a link of a region's site, which lies in a folder", () => {
  // The folder has to be taken off first, or `au` would be read as the first segment of the path.
  jest.replaceProperty(config, 'WEB_URL_AU', 'https://lagunex.test/au/');
  expect(read('/au/pooldetails/s12')).toMatchObject({
    type: LinkType.ListingDetails,
    params: { listingId: '12' },
  });
});

/**
 * The American address is the start of the Australian one here, so only the longer one can tell
 * the two sites apart.
 */
const FOLDER = { WEB_URL_US: 'https://lagunex.test/', WEB_URL_AU: 'https://lagunex.test/au/' };
const HOST = { WEB_URL_US: 'https://lagunex.test/', WEB_URL_AU: 'https://lagunex.test.au/' };
/**
 * With equal addresses a link says nothing about its country, so none counts as foreign.
 */
const ONE_SITE = { WEB_URL_US: 'https://lagunex.test/', WEB_URL_AU: 'https://lagunex.test/' };

// Foreign takes three things at once: an Australian address, a parameter that names a record, and
// a phone that asks another server. Each false row lacks at least one: `/s/pool` names no record,
// `formId` is not counted as one, and a phone in AU is at home.
test.each([
  ['https://lagunex.test/au/pooldetails/s12', FOLDER, 'US', true],
  ['lagunex://lagunex.test/au/favs/5', FOLDER, 'NZ', true],
  ['https://lagunex.test.au/host?listingId=4', HOST, 'CA', true],
  ['https://lagunex.test/au/pooldetails/s12', FOLDER, 'AU', false],
  ['https://lagunex.test/au/s/pool', FOLDER, 'US', false],
  ['https://lagunex.test/au/host?tab=marketing&formId=4', FOLDER, 'US', false],
  ['https://lagunex.test/pooldetails/s12', FOLDER, 'US', false],
  ['https://lagunex.test/pooldetails/s12', FOLDER, 'AU', false],
  ['https://lagunex.test/pooldetails/s12', ONE_SITE, 'US', false],
] as const)('%s, with the sites %j, on a phone in %s: foreign is %s', (link, sites, region, expected) => {
  for (const [name, site] of Object.entries(sites))
    jest.replaceProperty(config, name as keyof typeof sites, site);
  localeStore.setState({ region });
  expect(isForeign(link, handleLinkUrl(link).params)).toBe(expected);
});

test('without a host part the first segment is taken for the host', () => {
  // Here `pooldetails` becomes the host and only `123` is left as the path, which names no screen.
  expect(handleLinkUrl('lagunex://pooldetails/123').type).toBe(LinkType.Empty);
});

test('a campaign word of any length is kept short', () => {
  // Of the 200,000 letters 500 remain, which bounds what is stored for a campaign.
  const { utmParams } = read(`/about?utm_source=mail&utm_campaign=${'x'.repeat(200_000)}`);
  expect(utmParams).toMatchObject({ source: 'mail', campaign: 'x'.repeat(500) });
});

test.each([
  ['utm_source=mail&utm_term=&Id=12', { source: 'mail', campaignId: '12' }],
  ['utm_campaignId=12', {}],
])('the campaign of ?%s', (query, fields) => {
  // Once a query has a `utm_` name, every field is present and null where nothing was given. The
  // second row shows it: `utm_campaignId` fills no field, yet the result is six nulls and not an
  // empty record.
  const none = { source: null, medium: null, campaign: null, term: null, content: null, campaignId: null };
  expect(read(`/about?${query}`).utmParams).toEqual({ ...none, ...fields });
});

test('a query value ends at its own "=", keeps its "+", and gives way to a later one', () => {
  // The path begins with '' because it is split at its leading slash. The parser gives `#` no
  // meaning, so it stays in `b#top` and `2#end`; dropping the fragment is left to the caller.
  // `%20` becomes a space, and a name without a value gives ''.
  expect(parseDeepLink('lagunex://web/a/b#top?x=1=2&y=a+b%20c&flag&z=1&z=2#end')).toEqual({
    host: 'web',
    pathParams: ['', 'a', 'b#top'],
    queryParams: { x: '1', y: 'a+b c', flag: '', z: '2#end' },
  });
});
