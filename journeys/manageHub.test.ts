/*
 * Opens the rows of the host's hub for a listing that is not a pool, and checks that each leads to
 * the right screen, shows no pool wording and returns to the hub. The targets and menu tables
 * drive the two long tests, through open on the way in and saveAsItIs or a step back on the way
 * out. The sandbox's request log is the shared evidence: a test notes its length once the listing
 * is chosen, and strayed later looks for requests about another listing.
 */
import type { Page } from 'playwright-core';
import type { TargetScreen } from '@/core/enums/manage';
import { demoUser, listingById } from '../sandbox/data/lookups';
import { manageItems } from '../sandbox/hosting/manageItems';
import { recordKey } from '../sandbox/hosting/recordedKeys';
import type { Sandbox } from '../sandbox/startSandbox';
import { openApp } from './support/openApp';
import { openLink } from './support/openLink';
import { poolWords } from './support/poolWords';
import { press, see, seeNo, tab } from './support/see';

const now = '2031-07-02T10:00-07:00';
/**
 * COURT is the listing of the first-generation test, and HOT_TUB that of the other two. Both are
 * ids in the sandbox's world, and the numbers that strayed finds in the requests are compared with
 * them.
 */
const COURT = 2;
const COURT_NAME = 'Jasmine Terrace Pickleball';
const HOT_TUB = 3;

const hostPhone = (onboardingV2: boolean, prepare: (sandbox: Sandbox) => void) =>
  ({
    as: 'host',
    now,
    storage: { 'app-store': { appView: 'host', onboardingV2, proTab: false } },
    // The flags here repeat what the storage above holds, so the phone and the server agree on the
    // generation from the start. prepare runs last and can therefore override them.
    before(sandbox: Sandbox) {
      const { marketplace } = sandbox;
      marketplace.setFlag('onboarding_v2', onboardingV2);
      marketplace.setFlag('pro_tab_mobile', false);
      prepare(sandbox);
    },
  }) as const;

/** The requests that name another listing than this one, but for what a screen beneath the hub asks again. */
function strayed({ marketplace }: Sandbox, since: number, listingId: number) {
  // Name and variables together form the text, so the same operation asked for another listing
  // counts as a different request.
  const texts = marketplace.requests.map(({ operationName, variables }) =>
    JSON.stringify({ operationName, variables }),
  );
  // A request from before the switch may be repeated word for word without counting as strayed.
  const former = new Set(texts.slice(0, since));
  return texts.slice(since).filter((text) => {
    // Finds the number after listingId or pool_id, or after id where that is the first variable.
    // For example, "variables":{"id":1 yields 1, with or without quotes around the number.
    const named = [...text.matchAll(/"(?:variables":{"id|listingId|pool_id)":"?(\d+)/g)];
    // One foreign id is enough to count. A request that names no listing has nothing to compare
    // and is passed over.
    return named.some(([, id]) => Number(id) !== listingId) && !former.has(text);
  });
}

/** What a row opens: the heading of its screen, and if it shows any, something that only this listing has. */
type Destination = [heading: string | undefined, own?: string | RegExp];

/** No listing here is a pool, and none is called one. */
async function open(page: Page, row: string | RegExp, [heading, own]: Destination) {
  await press(page, row);
  // Only what stands still and in front could be clicked.
  if (heading) await page.getByRole('heading', { name: heading, exact: true }).click({ trial: true });
  if (own) await see(page, own);
  // The row is part of both sides, so that a failure says which row the pool words were found
  // behind.
  expect([row, await poolWords(page)]).toEqual([row, []]);
}

/** "Save" without a change leads back, has the app renew what it knows of the listing, and stores what was there. */
async function saveAsItIs(page: Page, { marketplace }: Sandbox, listingId: number, hub: string) {
  // The world's object may be changed in place, so a deep copy is needed. A mere reference would
  // be compared with itself and would always match.
  const stored = structuredClone(listingById(marketplace.world, listingId));
  const since = marketplace.requests.length;
  // The lookahead rules out "Save & exit" but accepts names that go on differently, such as "Save
  // parking settings".
  await page.getByRole('button', { name: /^Save(?! & exit)/ }).click();
  // The requests are read only once the hub is back in front, or those sent on the way back might
  // not be counted yet.
  await page.getByRole('heading', { name: hub, exact: true }).click({ trial: true });
  const asked = marketplace.requests.slice(since).map(({ operationName }) => operationName);
  expect(asked).toContain('performanceTips');
  expect(listingById(marketplace.world, listingId)).toEqual(stored);
}

const DIRECTIONS = 'Take the gravel path to the left of the house. The blue gate opens with 2418.';

/**
 * The Record type makes the compiler ask for an entry for each target screen except CustomUrl,
 * which opens a frame and is checked by itself. Where two targets share a heading, the second
 * value can tell them apart: Parking and GuestCheckInFlow both ask where guests can park, but one
 * shows "Save" and the other "Continue".
 */
const targets: Record<Exclude<TargetScreen, 'CustomUrl'>, Destination> = {
  Access: ['How do guests get in?', DIRECTIONS],
  Amenities: ['What makes your space special?'],
  AutomatedMessages: ['Automated messages'],
  Availability: ['When can guests come?'],
  BookingRestrictions: ['How would you like to host?'],
  BrandingAndSignage: ['Your welcome kit'],
  Calendar: ['Calendar'],
  CancellationPolicy: ['What if a guest cancels?'],
  Description: ['Title and description', 'Cedar Tub Under the Fig Tree'],
  Earnings: ['Earnings'],
  GuestCheckIn: ['How do guests check in?'],
  GuestCheckInFlow: ['Where can guests park?', 'Continue'],
  GuestRules: ['What is allowed at your space?'],
  GuestSettings: ['Guests', '6'],
  HostGuide: ['Hosting Guide'],
  HostServices: ['Add-ons'],
  InstantBookSettings: ['Let guests book right away?', '4 guests'],
  MarketingPromotions: ['Boost bookings with promos!'],
  Membership: ['Turn your favorite guests into regulars'],
  Notifications: ['Notification Settings'],
  Parking: ['Where can guests park?', 'Save'],
  Payments: ['Account', 'Manage Stripe'],
  Photos: ['Here’s your listing gallery!'],
  PoolDetails: ['The basics of your space'],
  PopupSpringRelease: ['The best hosting experience awaits...'],
  PopupWorldCup: ['Score big with the World Cup collection!'],
  Pricing: ['Pricing', /^You're using per-guest pricing/],
  Privacy: ['How private is your space?'],
  Promotions: ['Discounts'],
  Restroom: ['Which restroom can guests use?'],
  Rules: ['What is allowed at your space?'],
  SecurityDeposits: ['Security Deposit'],
  SpaceFeatures: ['The basics of your space'],
  StarterKit: ['Your welcome kit'],
  Title: ['Title and description', 'Cedar Tub Under the Fig Tree'],
  UserProfile: ['Edit profile'],
  Videos: ['Video tour'],
};

/** Rows are called after what they open, but no name may speak of pools. */
const rowFor = (target: string) => target.replace('Pool', 'Space');

/** What has no "Save", or keeps nothing of the listing by it. */
const withoutSave = new Set([
  'AutomatedMessages',
  'BrandingAndSignage',
  'Calendar',
  'Earnings',
  'GuestCheckInFlow',
  'HostGuide',
  'MarketingPromotions',
  'Membership',
  'Notifications',
  'Payments',
  'PopupSpringRelease',
  'PopupWorldCup',
  'SecurityDeposits',
  'StarterKit',
  'UserProfile',
  'Videos',
]);

/** Switches the hub from the pool, and answers with how many requests were sent until then. */
async function openHotTub({ page, sandbox }: { page: Page; sandbox: Sandbox }) {
  // The tab is called "My Pool" while the pool is chosen and "My Space" after the switch. Waiting
  // for the new name keeps the pool's own requests before the returned count.
  await page.getByRole('tab', { name: 'My Pool' }).click();
  await press(page, /select another listing$/);
  await press(page, /^Cedar Tub Under the Fig Tree/);
  await page.getByRole('tab', { name: 'My Space' }).waitFor();
  return sandbox.marketplace.requests.length;
}

/**
 * Records the key for the host before the app opens. Both tests that switch to the hot tub prepare
 * the world this way.
 */
const withoutNews = ({ marketplace: { world } }: Sandbox) =>
  recordKey(world, { hostId: demoUser(world, 'host').id, key: 'spring_release.seen' });

test('a host switches to another listing, and what they do there is no longer to do', async () => {
  const { page, sandbox } = await openApp(hostPhone(true, withoutNews));
  const since = await openHotTub({ page, sandbox });
  await press(page, /^Discounts/);
  await page.getByRole('checkbox', { name: /^Weekday discount/ }).click();
  await press(page, 'Save');

  // Waiting for another entry first shows that the list has been drawn. Otherwise "Discounts"
  // could be missing simply because nothing is there yet.
  await see(page, 'Add-ons');
  await seeNo(page, 'Discounts');
  expect(strayed(sandbox, since, HOT_TUB)).toEqual([]);
});

test('whatever the server names opens for the listing at hand, and leads back to the hub', async () => {
  const { page, sandbox } = await openApp(
    hostPhone(true, (opened) => {
      withoutNews(opened);
      listingById(opened.marketplace.world, HOT_TUB).instantTerms = { noticeHours: 5, verifiedOnly: true };
      // All rows share one category, so the whole table can be opened from the Marketing tab.
      const row = { category: 'Marketing', icon: 'Star', description: '', searchTerms: '' } as const;
      // Writes into the imported manageItems object itself, replacing entries of the same name.
      // rowFor turns "PoolDetails" into the title "SpaceDetails", while targetScreen keeps the
      // original name. The inner spread lets customUrl pass the check for excess properties.
      for (const name of [...Object.keys(targets), 'CustomUrl'])
        manageItems[name] = { ...row, title: rowFor(name), targetScreen: name, ...{ customUrl: opened.url } };
    }),
  );
  const since = await openHotTub({ page, sandbox });
  await tab(page, 'Marketing').click();

  for (const [target, destination] of Object.entries(targets)) {
    await open(page, rowFor(target), destination);
    // The way out depends on the screen: "Save" where it keeps something of the listing, "Go back"
    // in the calendar, the hub's tab for Earnings and Payments, and the browser's back for the
    // rest. A new target without a usable "Save" has to be added to withoutSave, or this would
    // look for the button in vain.
    if (!withoutSave.has(target)) await saveAsItIs(page, sandbox, HOT_TUB, 'Manage your space');
    else if (target === 'Calendar') await press(page, 'Go back');
    else if (target === 'Earnings' || target === 'Payments')
      await page.getByRole('tab', { name: 'My Space' }).click();
    else await page.goBack();
    // The old screen has to be gone before the next row is pressed, as its heading could otherwise
    // pass for that of the next target.
    await page.getByRole('heading', { name: destination[0], exact: true }).waitFor({ state: 'hidden' });
  }
  await press(page, 'CustomUrl');
  // The row's customUrl was set to the sandbox's own address, so the frame must start with it.
  await page.locator(`iframe[src^="${sandbox.url}"]`).waitFor();
  expect(strayed(sandbox, since, HOT_TUB)).toEqual([]);
});

/**
 * Rows that are left by a step back instead of "Save". leave looks them up by name, so the
 * spelling has to match the menu table exactly.
 */
const menuWithoutSave = new Set([
  'Set up Passes',
  'Video tour',
  'Instagram',
  'Promo codes',
  'Security Deposit',
  'Availability',
  'Third party sites address Opt-in',
]);

/** The rows of the first hub, and those of the menus behind them. */
const menu: [row: string, Destination, behind?: Record<string, Destination>][] = [
  ['Set up Passes', ['Set up Passes']],
  [
    'Gallery & Description',
    ['Listing profile'],
    {
      'Title and description': ['Edit title and description'],
      Photos: ['Add photos to your listing'],
      'Video tour': ['Add a video tour'],
      Instagram: ['Add your Instagram feed'],
    },
  ],
  [
    'Space',
    ['Your space'],
    {
      'Space details': ['Tell us about your space!'],
      'Space features': ['What makes your space special?', 'Paddles (4)'],
      Restroom: ['What kind of restroom access will your guests have?'],
      Privacy: ['How private would you say your space is?'],
      Parking: [undefined, 'How many cars can guests park on your property?'],
    },
  ],
  ['Amenities', ['What amenities are you offering to guests?']],
  ['Guests', ['How many guests would you like to welcome?']],
  [
    'Pricing',
    ['Pricing'],
    {
      Price: ['Your prices', '$32/hr'],
      'Weekday discounts': ['Offer weekday discounts'],
      'Promo codes': ['Share the love with promo codes!'],
      'Security Deposit': ['Security Deposit'],
    },
  ],
  ['Availability', ['Availability']],
  [
    'Booking',
    ['Booking'],
    {
      'Space rules': ["What's allowed at your space?"],
      'Greeting and Security': ['Will someone be home to greet guests?'],
    },
  ],
  ['Cancellation policy', ['How chill are you with cancellations?']],
  [
    'Third party sites address Opt-in',
    ['Earn more by making your listing address public on third-party sites'],
  ],
];

test('in the first generation, every row of the hub and its menus opens for its listing', async () => {
  const { page, sandbox } = await openApp(
    hostPhone(false, ({ marketplace: { world } }) => {
      // Enough for a deposit.
      listingById(world, COURT).maxGuests = 20;
    }),
  );
  // Enters by a link straight into a submenu, and the step back must then reach the hub of this
  // listing. The requests of this detour come before the count below, so strayed treats them as
  // known.
  await openLink(page, `host?listingId=${COURT}&subMenu=availability`);
  await see(page, 'Reservation settings');
  await press(page, 'Go back');
  await see(page, COURT_NAME);
  const since = sandbox.marketplace.requests.length;

  // former is the heading that has to be in front again afterwards: the submenu's for an inner
  // row, the listing's name for a row of the hub.
  async function leave(row: string, former = '') {
    if (!menuWithoutSave.has(row)) return saveAsItIs(page, sandbox, COURT, former);
    await page.goBack();
    await page.getByRole('heading', { name: former, exact: true }).waitFor();
  }

  for (const [row, destination, behind] of menu) {
    // The name is matched only at its start, because a row's accessible name may go on after its
    // title.
    await open(page, new RegExp(`^${row}`), destination);
    // A row without a submenu has no behind, and the empty object lets the loop pass over it.
    for (const [inner, innerDestination] of Object.entries(behind ?? {})) {
      await open(page, new RegExp(`^${inner}`), innerDestination);
      await leave(inner, destination[0]);
    }
    // A row without a submenu is itself the screen to leave. With one, the inner rows have each
    // returned to the submenu, so a single step leads to the hub.
    if (!behind) await leave(row, COURT_NAME);
    // Pressed, as the browser's own back only counts after a touch.
    else await press(page, 'Go back');
    // The next row stands on the hub, so its heading has to be back before the loop goes on.
    await page.getByRole('heading', { name: COURT_NAME }).waitFor();
  }
  expect(strayed(sandbox, since, COURT)).toEqual([]);
});
