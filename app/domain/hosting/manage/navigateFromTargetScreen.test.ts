/*
 * Checks where each target leads, by calling `navigateFromTargetScreen` with mocks in place of the
 * navigation, the onboarding step and the mutation. The helper `open` supplies a full set of
 * options, and a test overrides only those that it is about. The return value tells whether the
 * target is known, while the recorded calls tell what has opened.
 */
import { TargetScreen } from '@/core/enums/manage';
import { navigateToOnboardingScreen } from '@/core/onboarding/navigateToOnboardingScreen';
import { navigateFromTargetScreen, type TargetOptions } from './navigateFromTargetScreen';

jest.mock('@/core/onboarding/navigateToOnboardingScreen');

const navigate = jest.fn();
/**
 * Rejects on each call, so every test also shows that a target opens although its key was not
 * recorded. Clearing the mocks drops their calls but keeps this behaviour.
 */
const setIdempotencyKey = jest.fn(async () => {
  throw new Error('The server sleeps.');
});

/**
 * The two ids differ on purpose: an expected '7' shows that the target used `selectedListingId`,
 * and an '8' that it used the loaded record.
 */
function open(targetScreen: string | undefined, options: Partial<TargetOptions> = {}) {
  return navigateFromTargetScreen({
    targetScreen: targetScreen as TargetScreen,
    idempotencyKey: 'seen',
    selectedListingId: '7',
    selectedListing: { id: '8', listingType: { name: 'pickleball' } },
    navigation: { navigate },
    setIdempotencyKey,
    isProTab: false,
    ...options,
  });
}

beforeEach(() => jest.clearAllMocks());

test('every target is known, and nothing else is', () => {
  // Filtering, rather than asserting in a loop, makes a failure print the names of the targets
  // that were refused.
  expect(Object.values(TargetScreen).filter((target) => !open(target))).toEqual([]);
  jest.clearAllMocks();
  // Every object inherits `toString`, so this one would pass as a target if the tables were
  // searched with `in` instead of `Object.hasOwn`.
  expect([undefined, 'FromNextYear', 'toString'].filter((target) => open(target))).toEqual([]);
  expect(navigate).not.toHaveBeenCalled();
  expect(setIdempotencyKey).not.toHaveBeenCalled();
});

const CALENDAR = { poolId: '7', isTab: false, linkHandlingID: expect.any(Number) };
const isProTab = true;
const isEarningsV2Enabled = true;
const inHostTab = (screen: string, params: object, options?: object) => [
  'HostView',
  { screen: 'HostTab', params: { screen, params, ...options } },
];

// The last column holds the arguments of the one expected `navigate` call, or undefined if nothing
// may open. `Title` takes '8' from the record and falls back to '7' without one, while
// `Membership` turns '7' into the number 7.
test.each<[TargetScreen, Partial<TargetOptions>, unknown[] | undefined]>([
  ['Title', {}, ['ManageListingTitleDescription', { listingId: '8' }]],
  ['Title', { selectedListing: null }, ['ManageListingTitleDescription', { listingId: '7' }]],
  ['HostServices', { selectedListing: null, selectedListingId: null }, undefined],
  ['HostServices', {}, ['ManageHostServices', { listingId: '8', listingType: 'pickleball' }]],
  ['SecurityDeposits', {}, ['SecurityDepositSetup', { listingId: '7' }]],
  ['Membership', {}, ['MembershipSetup', { listingID: 7 }]],
  ['Membership', { selectedListingId: null }, undefined],
  ['Calendar', {}, ['HostView', { screen: 'CalendarTab', params: CALENDAR }]],
  ['Calendar', { isProTab }, ['CalendarScreen', CALENDAR]],
  ['Payments', {}, ['HostView', { screen: 'ProfileTab' }]],
  ['MarketingPromotions', {}, ['MarketingPromotions']],
  [
    'MarketingPromotions',
    { isProTab },
    ['HostView', { screen: 'ProTab', params: { listingId: '7', initialTab: 'fans' } }],
  ],
  ['Earnings', { isProTab }, inHostTab('Dashboard', { initialListingId: '7', initialTab: 'Performance' })],
  ['Earnings', { isEarningsV2Enabled }, inHostTab('Earnings', { poolId: '7' }, { initial: false })],
  ['Earnings', { isEarningsV2Enabled, isProTab }, inHostTab('EarningsHome', { initialListingId: '7' })],
  ['Earnings', { selectedListingId: null }, undefined],
  ['CustomUrl', { customUrl: 'https://a.test/b' }, ['WebViewComponent', { url: 'https://a.test/b' }]],
  ['CustomUrl', { customUrl: 'javascript:alert(1)' }, undefined],
])('%s with %j opens %j', (target, options, opened) => {
  // True even where nothing opens: a known target that lacks its id or a usable address still
  // counts as known.
  expect(open(target, options)).toBe(true);
  expect(navigate.mock.calls).toEqual(opened ? [opened] : []);
});

test('a setting opens on its step, for the listing that the caller holds', () => {
  // This is the mock's own list, so it grows with the calls below.
  const opened = jest.mocked(navigateToOnboardingScreen).mock.calls;
  open('Parking');
  open('GuestCheckInFlow');
  const parking = { listingId: '7', listingType: 'pickleball', screenName: 'Onboarding_V2_GuestParking' };
  expect(opened).toEqual([
    [{ ...parking, enteredFrom: 'HostExistingListingManagementV2' }],
    [{ ...parking, enteredFrom: 'HostOnboardingFlow' }],
  ]);

  // Without an id no step opens, so the count stays at 2.
  open('Parking', { selectedListingId: undefined });
  expect(opened).toHaveLength(2);
});

test('a page and a popup record their key, whether or not that succeeds', () => {
  const onPopupWorldCup = jest.fn();
  const onHostGuide = jest.fn();
  open('PopupWorldCup', { onPopupWorldCup });
  open('CustomUrl', { selectedListing: null });
  open('PopupSpringRelease', { idempotencyKey: '' });
  open('HostGuide', { onHostGuide });
  expect(onPopupWorldCup).toHaveBeenCalledTimes(1);
  expect(onHostGuide).toHaveBeenCalledTimes(1);
  // Four targets open but two keys are recorded: the empty key is skipped, and `HostGuide` records
  // none. The second call has no listing record, hence no `listingId`.
  expect(setIdempotencyKey.mock.calls).toEqual([
    [{ variables: { key: 'seen', listingId: 8 } }],
    [{ variables: { key: 'seen' } }],
  ]);
});
