/*
 * Walks a host through the promo code stack against the sandbox marketplace: finding codes,
 * sharing them, and what is offered once a new code is live. Each test mounts the stack for
 * listing 1 through `open`, next to a plain fans screen that prints its route params, and acts
 * through `press`. The share sheet is spied on, so the message handed to it is what gets checked.
 * A newly live code travels through `hostAnalyticsStore`, which outlives a single render, so the
 * tests also check that it is emptied again.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { addHours } from 'date-fns';
import { Text } from 'react-native';
import { config } from '@/core/config';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import type { ListingPromocode } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { shareSheet } from '@/platform/share';
import { listingById } from '../../../../../sandbox/data/lookups';
import { PromoCodesStack } from './PromoCodesStack';

const Stack = createNativeStackNavigator<RootStackParamList>();
const Fans = ({ route }: { route: { params?: object } }) => (
  <Text>{`Fans ${JSON.stringify(route.params)}`}</Text>
);

// `Date` stays real because expiry dates are reckoned from the current time. Microtasks and
// `nextTick` stay real so that work queued through them runs without the test moving the clock.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick', 'Date'] }));
afterEach(() => jest.useRealTimers());

/**
 * Waits for the heading and for the sheets to settle, so a test starts from a list that is ready
 * to press.
 */
async function open() {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen
        name="PromoCodesManagement"
        component={PromoCodesStack}
        initialParams={{ listingId: '1' }}
      />
      <Stack.Screen name="FansChooseAudience" component={Fans} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  await screen.findByRole('heading', { name: 'Your promo codes' });
  await settleSheets();
  return app;
}

/**
 * The query waits for the button, so this can follow a navigation directly. It fails if two
 * buttons match. Rows are named by a pattern, as their label goes on after the code.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settleSheets();
};

test('a host finds each code by whether it still works, and shares only those', async () => {
  const share = jest.spyOn(shareSheet, 'open');
  const { navigation, marketplace } = await open();
  expect(screen.queryByText('H-FIRST20')).toBeNull();
  screen.getByText(/^3\/20 redemptions • Expires/);
  await press(/^H-NEIGHBORS/);
  screen.getByText('• Limit 3 redemptions per guest');
  await press('Share promo code');
  // The message is checked whole: the name, the percentage and a link that ends in the listing's
  // plain id.
  expect(share.mock.calls[0]?.[0].message).toBe(
    `Use code H-NEIGHBORS to get 25% off my listing on Lagunex! ${config.WEB_URL_US}pooldetails/1`,
  );

  await act(async () => navigation.goBack());
  // The listing turns stealthy after a first share, and the next link must end in `s1` instead of
  // `1`. A link remembered from the first share would fail here.
  listingById(marketplace.world, 1).stealth = true;
  await press(/^H-NEIGHBORS/);
  await press('Share promo code');
  expect(share.mock.lastCall?.[0].message).toMatch(/pooldetails\/s1$/);

  await act(async () => navigation.goBack());
  fireEvent.press(screen.getByRole('radio', { name: 'Inactive' }));
  await settleSheets();
  expect(screen.queryByText('H-NEIGHBORS')).toBeNull();
  // Two ways of being inactive: this code has uses left (17 of 50) but its date has passed, while
  // the next has a date to come but is used up (20 of 20).
  screen.getByText(/^10% off \| 17\/50 redemptions \| Expired/);
  screen.getByText(/^20\/20 redemptions • Expires/);
  await press(/^H-FIRST20/);
  screen.getByText('THIS PROMO CODE IS INACTIVE');
  expect(screen.queryByRole('button', { name: 'Share promo code' })).toBeNull();
});

test('on a slow connection a code is shared once, and not over another screen', async () => {
  // The first test spies on the same method, so earlier calls are cleared before this one counts
  // them.
  const share = jest.spyOn(shareSheet, 'open').mockClear();
  const { navigation, marketplace } = await open();
  // Holds back the answer that the link waits for, which keeps the button busy until the faults
  // are cleared.
  marketplace.faults.stall({ operation: 'getListingStealthMode' });
  // Of a listing whose link is not known yet.
  const params = {
    promoObjectOrCode: {
      id: '900',
      name: 'H-NEW',
      isValid: true,
      discountPercent: 10,
      redemptionCount: 0,
      maxRedemptions: 5,
      expirationDate: addHours(new Date(), 73).toISOString(),
    } as ListingPromocode,
    selectedListingId: '2',
    codes: [],
  };
  await act(async () =>
    navigation.navigate('PromoCodesManagement', { listingId: '2', screen: 'PromoCodeDetail', params }),
  );
  await press('Share promo code');
  expect(screen.getByRole('button', { name: 'Share promo code' })).toBeBusy();
  // Pressed twice and then left behind: when the link does arrive, another screen is in front, so
  // the sheet must stay closed.
  await press('Share promo code');
  await act(async () => navigation.navigate('FansChooseAudience', { listingId: '2' }));
  marketplace.faults.clear();
  await settleSheets();
  expect(share).not.toHaveBeenCalled();

  // Once back, a single press opens the sheet once, so the abandoned share has left neither a busy
  // button nor a sheet to come.
  await act(async () => navigation.goBack());
  await press('Share promo code');
  expect(share).toHaveBeenCalledTimes(1);
});

/**
 * In the order in which they are withdrawn: `slice(0, ways)` keeps the first one, two or all
 * three.
 */
const WAYS = ['Copy link', 'Share directly to Fans', 'Display on listing'];

// 10% for 73 hours gets all three ways. At 5%, or with 71 hours left, only the link remains. At
// 100% the code cannot be featured, which takes away the last way but leaves the fans.
test.each([
  [10, 73, 3],
  [5, 73, 1],
  [10, 71, 1],
  [100, 73, 2],
])('a new code of %i%% for %i hours is offered %i ways', async (discountPercent, hours, ways) => {
  await open();
  // The store has no listing selected: the one that the code is for counts.
  const promo = {
    id: '900',
    name: 'H-NEW',
    discountPercent,
    expirationDate: addHours(new Date(), hours).toISOString(),
    canBeFeatured: discountPercent >= 10 && discountPercent <= 95,
  } as ListingPromocode;
  // Setting the code in the store while the stack is open is what brings up the offer.
  await act(async () => hostAnalyticsStore.getState().setLatestLivePromoCode(promo));
  await settleSheets();
  const offered = WAYS.filter((name) => screen.queryByRole('button', { name: new RegExp(`^${name}`) }));
  expect(offered).toEqual(WAYS.slice(0, ways));

  // With one way left there is no fans button, so the host puts it off instead. Either answer must
  // empty the store.
  await press(ways > 1 ? /^Share directly to Fans/ : 'Share later');
  expect(hostAnalyticsStore.getState().latestLivePromoCode).toBeNull();
  if (ways > 1) screen.getByText('Fans {"listingId":"1"}');
});

test('a code that nobody has heard of yet is not announced on the list that is opened next', async () => {
  const { navigation } = await open();
  await act(async () =>
    hostAnalyticsStore.getState().setLatestLivePromoCode({ id: '900' } as ListingPromocode),
  );
  // Resetting the root removes the whole stack without any answer from the host, and that alone
  // must clear the code.
  await act(async () => navigation.resetRoot({ index: 0, routes: [{ name: 'FansChooseAudience' }] }));
  expect(hostAnalyticsStore.getState().latestLivePromoCode).toBeNull();
});
