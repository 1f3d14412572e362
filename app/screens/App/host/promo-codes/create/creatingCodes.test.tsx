/*
 * Drives the promo code screens as a host would, from opening the stack to where a saved code
 * leads, against a sandbox marketplace. `open` renders the app and navigates; `press`, `fillIn`
 * and `save` then work the form. Results are read in three places: the codes in the sandbox world,
 * the names of the open routes, and the two stores that screens outside this stack read. Faults
 * set on the marketplace make single operations fail or lose their answer.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { HostPressedCreatePromoCodeEnteredFrom as EnteredFrom } from '@/core/analytics/plan/enums';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { fansStoreStore, messageTo } from '@/domain/hosting/fansStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { PromoCodesStack } from '@/screens/App/host/promo-codes/PromoCodesStack';
import { listingById } from '../../../../../../sandbox/data/lookups';
import { codesOf } from '../../../../../../sandbox/marketing/promoCodes';

const Stack = createNativeStackNavigator<RootStackParamList>();
const POOL = '1';
const COURT = '2';
const LATE = new Date('2031-07-02T23:30:00');

// The clock starts half an hour before midnight, so that "today" is still open but runs out within
// the hour that one case lets pass.
beforeEach(() => jest.useFakeTimers({ now: LATE, doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => jest.useRealTimers());

async function open(
  params: RootStackParamList['PromoCodesManagement'],
  prepare?: (app: Awaited<ReturnType<typeof renderWithApp>>) => void,
) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <Text>Your listings</Text>}</Stack.Screen>
      <Stack.Screen name="PromoCodesManagement" component={PromoCodesStack} />
      <Stack.Screen name="FansPromoMessage">{() => <Text>Your message</Text>}</Stack.Screen>
    </Stack.Navigator>,
    { as: 'host', now: () => new Date() },
  );
  // Runs after the app is up but before the promo code screens open, so a fault set here already
  // meets their first request for the list.
  prepare?.(app);
  await act(async () => app.navigation.navigate('PromoCodesManagement', params));
  const { world } = app.marketplace;
  return {
    ...app,
    // Read anew from the world at each call, so a test sees what the server holds at that moment,
    // whatever the screens show.
    codes: (id = COURT) => codesOf(world, listingById(world, Number(id))),
    /** The names of all open routes, those of the stack within theirs. */
    routes: () =>
      app.navigation
        .getRootState()
        ?.routes.flatMap(({ name, state }) => [name, ...(state?.routes.map((inner) => inner.name) ?? [])]),
  };
}

/**
 * Finding the button waits for it to appear, so a press can directly follow a step that opens a
 * screen or sheet.
 */
const press = async (name: string | RegExp) => {
  fireEvent.press(await screen.findByRole('button', { name }));
  await settleSheets();
};

/**
 * 2500 is above the largest limit on purpose: the field cuts it to 1000, which the tests then
 * expect.
 */
async function fillIn(name: string) {
  fireEvent.changeText(await screen.findByLabelText('Code name'), name);
  fireEvent.changeText(screen.getByLabelText('Redemption limit'), '2500');
}

const save = () => press('Save code');
const form = { screen: 'CreatePromoCode' } as const;

test('a first code is made once, runs until the end of today, and is announced on the list', async () => {
  const { codes, sent, routes } = await open({ listingId: COURT });
  await waitFor(() => expect(routes()).toContain('PromoCodesIntro'));
  await press('Get started');
  expect(screen.getByRole('button', { name: 'Save code' })).toBeDisabled();
  // Cleaning turns this into capitals and drops the hyphen, the "É" and the "!", which leaves
  // OASIS20; the saved code is H-OASIS20.
  await fillIn('oasis-é20!');

  await press(/^Discount amount/);
  fireEvent.press(screen.getByText('20% discount'));
  await press('Done');
  // The row's label now carries the choice, which shows that "Done" brought it back to the form.
  await press(/^Discount amount, 20% discount/);
  await press('Done');

  await press(/^Expiration, Saturday - August 2, 2031/);
  // The calendar opens on the default day in August. July holds the first open day, so from there
  // no earlier month can be reached, and July 1 is closed.
  await press('Previous month');
  expect(screen.getByRole('button', { name: 'Previous month' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Tuesday, July 1, 2031' })).toBeDisabled();
  await press('Wednesday, July 2, 2031');
  await press('Save');

  const button = screen.getByRole('button', { name: 'Save code' });
  // Pressed twice with nothing awaited in between, unlike with `press`, so the second press comes
  // before the first save has an answer. One mutation may be sent all the same.
  fireEvent.press(button);
  fireEvent.press(button);
  await waitFor(() => expect(routes()).toEqual(['HostView', 'PromoCodesManagement', 'PromoCodesList']));
  expect(sent('createListingPromocode')).toHaveLength(1);
  expect(codes()).toMatchObject([
    {
      code: 'H-OASIS20',
      percentOff: 20,
      maxRedemptions: 1000,
      usesPerGuest: 1,
      redeemBy: new Date('2031-07-02T23:59:59'),
    },
  ]);
  expect(hostAnalyticsStore.getState().latestLivePromoCode?.name).toBe('H-OASIS20');
  await screen.findAllByText(/H-OASIS20/);
});

// The columns are the day picked, the hours that pass before saving, the expected end and
// `minDaysAway`. No day means that the form's default stays; no expected end means that the save
// is refused.
test.each<[string | undefined, number, string | undefined, number]>([
  [undefined, 0, '2031-08-02T23:59:59', 0],
  ['Thursday, July 3, 2031', 0, '2031-07-03T23:59:59', 0],
  ['Wednesday, July 2, 2031', 1, undefined, 0],
  // Codes for fans last at least three days.
  ['Saturday, July 5, 2031', 0, '2031-07-05T23:59:59', 3],
])('a code until %s, saved %i hours later', async (day, hours, redeemBy, minDaysAway) => {
  const { codes } = await open({ listingId: COURT, ...form, minDaysAway });
  await fillIn('NIGHT');
  if (day) {
    await press(/^Expiration/);
    await press('Previous month');
    await press(day);
    await press('Save');
  }
  // One hour after 23:30 is 00:30 on July 3, so a code until July 2 has run out while its form was
  // open. No code may be made then, and the form says why.
  jest.setSystemTime(LATE.getTime() + hours * 3_600_000);
  await save();
  expect(codes().map((code) => code.redeemBy)).toEqual(redeemBy ? [new Date(redeemBy)] : []);
  if (!redeemBy) screen.getByText('The expiration date has passed. Please choose a later one.');
});

// The first case sets two flags at once: the fans flow must win over the plain way back, as
// `leaveWithPromoCode` asks for it first.
test.each<[string, RootStackParamList['PromoCodesManagement'], string[]]>([
  [
    'the message to fans, also where the way back is open',
    { ...form, isFansPromoFlow: true, goBackToPreviousScreen: true, minDiscount: 10 },
    ['HostView', 'FansPromoMessage'],
  ],
  [
    'the message of the featured code',
    { ...form, params: { isFeaturedPromoFlow: true } },
    ['HostView', 'PromoCodesManagement', 'FeaturedPromoCodeMessage'],
  ],
  ['the screen before', { ...form, goBackToPreviousScreen: true }, ['HostView']],
])('a new code leads to %s', async (_where, params, expected) => {
  const { routes, codes } = await open({ listingId: COURT, ...params });
  await fillIn('LEAD');
  await press(/^Discount amount/);
  // Has to be read while the sheet with the options is open, before "Done" closes it.
  const mayBeFree = !!screen.queryByText('100% discount');
  await press('Done');
  await save();
  await waitFor(() => expect(routes()).toEqual(expected));
  // A code for fans, or for everyone, takes off at least 10%, and never all.
  expect([codes()[0]?.percentOff, mayBeFree]).toEqual(expected.length > 1 ? [10, false] : [5, true]);
  // Only the way to the list announces a code in this store, and none of these cases takes it. The
  // fans store is likewise filled in the fans flow alone.
  expect(hostAnalyticsStore.getState().latestLivePromoCode).toBeNull();
  expect(messageTo(COURT)(fansStoreStore.getState()).promoCode?.name).toBe(
    expected.includes('FansPromoMessage') ? 'H-LEAD' : undefined,
  );
});

test('a name that is taken is told at its field, and what was entered stays', async () => {
  // This listing already has a code of that name, so the server refuses the first save.
  const { codes, marketplace } = await open({ listingId: POOL, ...form });
  await fillIn('SUNNY15');
  await save();
  screen.getByText(/^This code name is already in use\./);
  // Entered as 2500 and cut to 1000 before the refusal, which must not clear it.
  expect(screen.getByLabelText('Redemption limit')).toHaveProp('value', '1000');
  fireEvent.changeText(screen.getByLabelText('Code name'), 'SUNNY16');
  // The new code is in the list, even if that can't be fetched again.
  marketplace.faults.fail({ operation: 'listingPromocodes' });
  await save();
  await waitFor(() => expect(codes(POOL)[0]?.code).toBe('H-SUNNY16'));
  await press('Share later');
  await screen.findByRole('button', { name: /^H-SUNNY16/ });
});

test('a code whose answer was lost is found, and not made again', async () => {
  const { marketplace, codes, routes } = await open({ listingId: COURT, ...form });
  await fillIn('LOST');
  // The first save makes the code but loses the answer, and the look-up that follows fails too.
  // The form can't tell what happened, so it says so and stays open.
  marketplace.faults.lose({ operation: 'createListingPromocode', times: 1 });
  marketplace.faults.fail({ operation: 'listingPromocodes', message: 'Closed.', times: 1 });
  await save();
  await screen.findByText(UNCERTAIN);
  expect(routes()).toContain('CreatePromoCode');

  // The server now refuses the name as taken. The look-up works this time and finds the code from
  // the first save, so the form leaves as after a success.
  await save();
  await waitFor(() => expect(routes()).toContain('PromoCodesList'));
  expect(codes()).toHaveLength(1);
});

test('codes that did not load are no empty list, and the entry counts once, when they have', async () => {
  const track = watchEvents();
  const entry = { listingId: POOL, shouldTrack: true, fromScreen: EnteredFrom.Manage };
  // Set through `prepare`, since the list is requested as soon as the entry opens.
  const { routes } = await open(entry, ({ marketplace }) =>
    marketplace.faults.fail({ operation: 'listingPromocodes', message: 'Closed.', times: 1 }),
  );
  await screen.findByText("We couldn't load your promo codes.");
  expect(track).not.toHaveBeenCalled();

  await press('Try again');
  await waitFor(() => expect(routes()).toContain('PromoCodesList'));
  // Counted after the second load and not at the failed one, with the listing's id as a number.
  expect(track.mock.calls).toEqual([
    ['hostPressedManagePromoCode', { listingId: 1, enteredFrom: 'Marketing' }],
  ]);
});
