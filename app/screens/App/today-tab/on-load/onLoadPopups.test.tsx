/*
 * Runs the on-load popups against a sandbox server, with a fake clock. A helper mounts one sheet
 * on a Home screen, makes the given popups due both on the server and on the phone, and returns a
 * mock onDismiss together with a reader for what the server has marked as seen. The tests then
 * press buttons, navigate or let time pass, and compare three things: which popup is on screen,
 * what counts as seen, and how often the queue was told to go on.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SandboxOptions } from '@testing/connectToSandbox';
import { renderWithApp } from '@testing/renderWithApp';
import { settleAfter } from '@testing/settleAfter';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { useOpenSheets } from '@/components/sheet/dialog/openSheets';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { featureFlagsQuery } from '@/core/flags/useFeatureFlags';
import type { RootRoutes } from '@/core/navigation/routes';
import { userStore } from '@/core/stores/userStore';
import { getUserPaymentMethods } from '@/domain/payments/cards/getUserPaymentMethods';
import {
  markPromotionUnlockedSheetPending,
  peekPendingPromotionBookingId,
} from '@/domain/referrals/promotionUnlockedSheet';
import { type ReferralMilestone, referralMilestonesStore } from '@/domain/referrals/referralMilestonesStore';
import { offerPopups, type PopupName, popupNames, popupsOf } from '../../../../../sandbox/accounts/popups';
import { demoUser } from '../../../../../sandbox/data/lookups';
import { describeOffers } from '../../../../../sandbox/membership/describeOffers';
import { LagunexPremiumOneTime } from './LagunexPremiumOneTime';
import { PromotionUnlockedBottomSheet } from './PromotionUnlockedBottomSheet';

const Stack = createNativeStackNavigator();
/**
 * Stands in for the screens that get opened over Home, of which only the navigation matters here.
 */
const Blank = () => null;

/**
 * One text per popup, by which shown() recognises it. Its result follows the order in that
 * function's list, not the order of appearance.
 */
const INTRODUCTION = 'Introducing Nivlos';
const OFFER = 'One pass, all summer';
const PROMOTION = 'PROMOTION UNLOCKED!';

type Options = SandboxOptions & {
  /** An operation that gets no answer. */
  stalled?: string;
  /** The guest has become a member elsewhere, which this phone has not heard. */
  joined?: boolean;
};

/**
 * Order matters in here: the app is rendered and its first queries are answered before an
 * operation is stalled, and the popups become due last, when the sheet is already mounted.
 */
async function open(
  Sheet: ComponentType<QueuedSheetProps>,
  due: PopupName[],
  { stalled, joined, ...options }: Options = {},
) {
  const onDismiss = jest.fn();
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Home">{() => <Sheet onDismiss={onDismiss} />}</Stack.Screen>
      {['GuestView', 'SavedCards'].map((name) => (
        <Stack.Screen key={name} name={name} component={Blank} />
      ))}
    </Stack.Navigator>,
    { as: 'guest', now: new Date('2027-06-01T12:00:00Z'), ...options },
  );
  const { client, marketplace } = app;
  // Home has both before it draws its sheets.
  await act(() => client.query({ query: featureFlagsQuery }));
  await act(() => getUserPaymentMethods(client));
  // Comes after the two queries above, which would otherwise be at risk of never finishing.
  if (stalled) marketplace.faults.stall({ operation: stalled });

  const userId = Number(userStore.getState().user?.id);
  // Changes the server's data after the guest has signed in, so the user stored on the phone still
  // looks like someone without a membership until it is refreshed.
  if (joined) {
    const membership = { kind: 'SUMMER', active: true } as const;
    Object.assign(demoUser(marketplace.world, 'guest'), { membership });
  }
  // An empty list is set as well: it tells the sheet that nothing is due, which differs from not
  // having heard yet.
  offerPopups(marketplace.world, userId, due);
  await settleAfter(() =>
    userStore
      .getState()
      .setUserPopups(due.map((name) => ({ id: `${popupNames.indexOf(name) + 1}`, name, isSeen: false }))),
  );

  const answersOf = (name: PopupName) => popupsOf(marketplace.world, userId).get(name);
  // Reads the sandbox server and not the phone's store, so a popup counts as seen only when the
  // mutation has arrived. The names come back in the order of due.
  return { ...app, onDismiss, seen: () => due.filter((name) => answersOf(name)?.has('disabled')) };
}

/**
 * Also settles what the press sets off, including the introduction's fade of 220 ms: the tests
 * expect the next popup right after it.
 */
const press = (name: string | RegExp) =>
  settleAfter(() => fireEvent.press(screen.getByRole('button', { name })));
/**
 * The async variant lets promises run between the timers, which code that awaits a delay and then
 * sets another one needs.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const shown = () => [INTRODUCTION, OFFER, PROMOTION].filter((text) => screen.queryByText(text));

// Microtasks and nextTick stay real, so that promises are settled without the clock being moved.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

describe('the membership popups', () => {
  test('come one after the other, and each is seen once it was there', async () => {
    const { onDismiss, seen } = await open(LagunexPremiumOneTime, ['nivlo', 'premium_v2']);
    // The introduction is already seen while it is still open, because it marks itself on
    // mounting.
    expect([shown(), seen()]).toEqual([[INTRODUCTION], ['nivlo']]);

    await press('Close');
    // The offer is up but not yet seen: it is marked on closing, unlike the introduction.
    expect([shown(), seen()]).toEqual([[OFFER], ['nivlo']]);
    // Both popups share one turn of the queue, so it hears nothing between them.
    expect(onDismiss).not.toHaveBeenCalled();

    await press('Close');
    expect([shown(), seen()]).toEqual([[], ['nivlo', 'premium_v2']]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('end with the introduction if that leads to the Nivlos', async () => {
    const { navigation, onDismiss } = await open(LagunexPremiumOneTime, ['nivlo', 'premium_v2']);
    await press('Find Nivlos near me');
    expect(navigation.getCurrentRoute()?.params).toMatchObject({
      screen: 'ExploreTab',
      params: { initialTab: 'nivlo', initialUseCase: 'all' },
    });
    // The offer was due as well, but must not come up over the explore tab.
    expect(shown()).toEqual([]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('close although the server does not hear of it', async () => {
    // The mutation that marks a popup never gets an answer here. If closing waited for it, the
    // offer would not follow and onDismiss would not be called.
    const { onDismiss } = await open(LagunexPremiumOneTime, ['nivlo', 'premium_v2'], {
      stalled: 'setPopupVal',
    });
    await press('Close');
    expect(shown()).toEqual([OFFER]);
    await press('Close');
    expect(shown()).toEqual([]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('stay through the choice of a card and the purchase, although that ends the offer', async () => {
    // Read anew at every premiumInfo request, so that flipping it takes the offer away from then
    // on.
    let isMember = false;
    const answers = {
      premiumInfo: () =>
        isMember ? {} : describeOffers({ viewer: undefined, region: 'us', now: () => new Date() }),
    };
    const { navigation, onDismiss, seen } = await open(LagunexPremiumOneTime, ['premium_v2'], { answers });
    await press(/^Join for/);
    await press(/^Pay with/);
    const cards = navigation.getCurrentRoute()?.params as RootRoutes['SavedCards'];
    // Returns to Home and reports back to the offer in one step, as leaving the cards screen does.
    // Until Home has focus again, the offer's finish holds back.
    await settleAfter(() => [navigation.goBack(), cards?.onBack?.()]);
    isMember = true;
    await press('Confirm and pay');
    // The server has no offer any more, yet the sheet that confirms the purchase must stay, since
    // the turn once given is kept.
    expect(screen.getByText('Get ready to save every month!')).toBeTruthy();
    expect(onDismiss).not.toHaveBeenCalled();

    await press('Continue');
    expect(seen()).toEqual(['premium_v2']);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('are over once a link has opened a screen over the offer', async () => {
    const { navigation, onDismiss } = await open(LagunexPremiumOneTime, ['premium_v2']);
    // Covers Home while the offer is open. The popup is not over yet, as its sheet might come back
    // once Home has focus.
    await settleAfter(() => navigation.navigate('GuestView'));
    expect(onDismiss).not.toHaveBeenCalled();
    await settleAfter(() => navigation.goBack());
    // As long as the offer waits for a sheet to come back after Home has regained focus. With none
    // open by then, it finishes.
    await pass(1000);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  // The columns are the test's name, the operation that stalls, and the milliseconds to wait. With
  // getMe stalled the membership stays undecided, so the sheet gives way only after a time limit,
  // which lies within the 10 seconds.
  test.each<[string, Options['stalled'] | undefined, number]>([
    ['an offer to a member', undefined, 0],
    ['an offer while nobody can tell whether the guest is one', 'getMe', 10_000],
  ])('do without %s, which stays for later', async (_, stalled, patience) => {
    const { onDismiss, seen } = await open(LagunexPremiumOneTime, ['premium_v2'], { stalled, joined: true });
    await pass(patience);
    // Not seen, so the offer may still come at a later start.
    expect([shown(), seen()]).toEqual([[], []]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  // Patience is 0 where the answer is there at once. Only the stalled query has to run into the
  // time limit.
  test.each<[string, PopupName[], Options, number]>([
    ['none is due', [], {}, 0],
    ['nothing is on offer', ['premium_v2'], { answers: { featureFlagsForUser: [] } }, 0],
    ['the offer does not come', ['premium_v2'], { stalled: 'premiumInfo' }, 10_000],
  ])('give way when %s', async (_, due, options, patience) => {
    const { onDismiss } = await open(LagunexPremiumOneTime, due, options);
    await pass(patience);
    expect(shown()).toEqual([]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });
});

describe('the unlocked promotion', () => {
  // What the invited friend gets on signing up, 15, and what the inviting guest gets for a
  // completed booking, 22.5.
  const milestones = [
    { who_gets_paid: 'REFERRED', action: 'signed_up', payout_amount: 15 },
    { who_gets_paid: 'REFERRER', action: 'completed_guest_booking', payout_amount: 22.5 },
  ].map((each) => ({ ...each, apply_to: 'ALL', is_active: true }) as ReferralMilestone);
  // Writes straight into the store, which lets a test choose the moment at which the milestones
  // become known.
  const learn = (locked: boolean) =>
    settleAfter(() => referralMilestonesStore.getState().setReferralMilestones({ locked, milestones }));

  test('waits for the milestones, names what both get, and is seen once it is closed', async () => {
    const { onDismiss, seen } = await open(PromotionUnlockedBottomSheet, ['guest_referral']);
    expect(shown()).toEqual([]);
    // Not knowing yet is no refusal: the sheet keeps its turn while the milestones are missing.
    expect(onDismiss).not.toHaveBeenCalled();

    await learn(false);
    // Whole amounts are shown without decimals, others with two: 15 becomes $15 and 22.5 becomes
    // $22.50.
    expect(screen.getByRole('heading', { name: 'Gift a friend $15\nEarn $22.50 each time.' })).toBeTruthy();

    await press('Close');
    expect([shown(), seen()]).toEqual([[], ['guest_referral']]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('closes although the server does not hear of it', async () => {
    const stalled = 'setPopupVal';
    const { onDismiss } = await open(PromotionUnlockedBottomSheet, ['guest_referral'], { stalled });
    await learn(false);
    await press('Close');
    expect(shown()).toEqual([]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });

  test('waits until the guest has closed their own sheet', async () => {
    // A single entry in the list is enough to count as an open sheet, whatever it is.
    act(() => useOpenSheets.setState({ sheets: [Symbol('a sheet of the guest')] }));
    await open(PromotionUnlockedBottomSheet, ['guest_referral']);
    await learn(false);
    expect(shown()).toEqual([]);
    await settleAfter(() => useOpenSheets.setState({ sheets: [] }));
    expect(shown()).toEqual([PROMOTION]);
  });

  test('gives way while it is locked, but waits a moment for a booking that opens it', async () => {
    const locked = await open(PromotionUnlockedBottomSheet, ['guest_referral']);
    // Locked and without a pending booking, the sheet gives way at once, with no time passing.
    await learn(true);
    expect(locked.onDismiss).toHaveBeenCalledTimes(1);
    await screen.unmountAsync();

    const userId = `${userStore.getState().user?.id}`;
    // From here on a booking is pending, so the same locked state is no longer final and the sheet
    // waits.
    await markPromotionUnlockedSheetPending(userId, '501');
    const late = await open(PromotionUnlockedBottomSheet, ['guest_referral']);
    await pass(10_000);
    expect(late.onDismiss).toHaveBeenCalledTimes(1);
    // The check has only looked at the booking. It is still there for the next start.
    expect(await peekPendingPromotionBookingId(userId)).toBe('501');
    await screen.unmountAsync();

    const track = watchEvents();
    // The third start finds the booking left by the second. Now that the milestones are unlocked,
    // the sheet opens and reports 501.
    await open(PromotionUnlockedBottomSheet, ['guest_referral']);
    await learn(false);
    expect(shown()).toEqual([PROMOTION]);
    expect(track.mock.calls).toContainEqual([
      'userReceivedPostBookingInvite',
      { bookingId: '501', isLoggedIn: true },
    ]);
    // Opening the sheet has used the booking up, so it cannot be reported twice.
    expect(await peekPendingPromotionBookingId(userId)).toBeUndefined();
  });

  test.each<[string, PopupName[], Options]>([
    ['was seen before', [], {}],
    ['is switched off', ['guest_referral'], { answers: { featureFlagsForUser: [] } }],
  ])('gives way when it %s', async (_, due, options) => {
    const { onDismiss } = await open(PromotionUnlockedBottomSheet, due, options);
    // Unlocks the offer, so that the reason for giving way is the one in the table and not a lock.
    await learn(false);
    expect(shown()).toEqual([]);
    expect(onDismiss).toHaveBeenCalledTimes(1);
  });
});
