/*
 * Runs the steps of messaging fans against a sandbox marketplace, from the choice of groups to the
 * sent message, and checks the screen, the requests and the fans store. The flow is opened for one
 * listing while another is selected, so a mix-up of the two would show. Sandbox operations can be
 * made to fail, lose their answer or stall; such faults must be set before the step that runs the
 * operation gets to it.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { refetchOpenQueries } from '@/core/graphql/refetchOpenQueries';
import type { RootStackParamList } from '@/core/navigation/routes';
import { stackDefaults } from '@/core/navigation/stackDefaults';
import { sheetsStore } from '@/core/stores/sheetsStore';
import { UNCERTAIN } from '@/core/toast/tellRefusal';
import { fansStoreStore, messageTo } from '@/domain/hosting/fansStore';
import { listingPromoCodesQuery } from '@/domain/hosting/promo-codes/promoCodeDocuments';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import { listingById } from '../../../../../sandbox/data/lookups';
import { cartOffersOf, USUAL_OFFER } from '../../../../../sandbox/marketing/abandonedCarts';
import { addCode, codesOf } from '../../../../../sandbox/marketing/promoCodes';
import type { Marketplace } from '../../../../../sandbox/marketplace';
import { renderFansMessagingStack } from './renderFansMessagingStack';

const Stack = createNativeStackNavigator<RootStackParamList>();
const POOL = '1';
const COURT = '2';

// The rules would otherwise cover the first step, and a prompt left by an earlier test would pass
// for a new one.
beforeEach(() => sheetsStore.setState({ showFansMessageIntro: false, showAbandonCartPrompt: false }));

async function open(prepare?: (marketplace: Marketplace) => void) {
  const app = await renderWithApp(
    <Stack.Navigator {...stackDefaults}>
      <Stack.Screen name="HostView">{() => <Text>Your marketing</Text>}</Stack.Screen>
      {renderFansMessagingStack(Stack)}
    </Stack.Navigator>,
    { as: 'host' },
  );
  // Run before the first step opens, so that its queries already meet the prepared data and
  // faults.
  prepare?.(app.marketplace);
  // The host has another listing selected than the one whose fans are to be told.
  hostAnalyticsStore.getState().setSelectedListingId(COURT);
  await act(async () => app.navigation.navigate('FansChooseAudience', { listingId: POOL }));
  return { ...app, routeName: () => app.navigation.getCurrentRoute()?.name };
}

/**
 * Waits for the element to appear, then lets the updates that follow the press settle. The cast
 * only satisfies the type of findByRole; other roles such as checkbox work too.
 */
const press = async (name: string | RegExp, role = 'button') => {
  const pressed = await screen.findByRole(role as 'button', { name });
  await act(async () => fireEvent.press(pressed));
};

/**
 * Goes from the first step to the last and leaves the message there unsent.
 */
async function write(text: string) {
  await press('Continue');
  await press(/H-SUNNY15/, 'checkbox');
  fireEvent.changeText(await screen.findByLabelText('Your message'), text);
}

test('the chosen fans of the listing hear once, whichever one is selected, and however often it is pressed', async () => {
  const events = watchEvents();
  const { sent, routeName } = await open();
  // All groups with fans are preselected, so this press takes one timers out.
  await press(/^One timers/, 'checkbox');
  await write('  ');
  expect(screen.getByRole('button', { name: 'Send message' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Your message'), 'The water is warm!');
  // The pills follow the order of display, with Leads first, whatever the order in the store.
  const pills = screen.getAllByText(/^(Leads|Followers|One timers|Repeat guests) \(\d+\)$/);
  expect(pills.map(({ props }) => props.children.replace(/ \(.*/, ''))).toEqual([
    'Leads',
    'Followers',
    'Repeat guests',
  ]);
  // The sum of the numbers in the pills has to be the number in the toast.
  const count = pills.reduce((sum, { props }) => sum + Number(/\d+/.exec(props.children)), 0);

  const button = screen.getByRole('button', { name: 'Send message' });
  // Nothing is awaited between the two presses, so the second one comes while the first is still
  // being handled.
  fireEvent.press(button);
  fireEvent.press(button);
  await screen.findByText(`You sent a promo code to ${count} Fans via chat and email.`);
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // A single request, with the groups in their stored order: abandoned_carts comes last here,
  // though its pill is shown first.
  expect(sent('sendGroupMessage').map(({ variables }) => variables)).toEqual([
    {
      data: {
        pool_id: POOL,
        promo_code_id: expect.any(String),
        message: 'The water is warm!',
        group_types: ['guest_leads', 'repeat_guests', 'abandoned_carts'],
      },
    },
  ]);
  expect(events.mock.calls.filter(([name]) => name === 'fansComposeMessageCTAPressed')).toHaveLength(1);
  // Cleared after leaving, hence the wait. toEqual ignores keys that are undefined, so the emptied
  // text and code need no mention.
  await waitFor(() => expect(messageTo(POOL)(fansStoreStore.getState())).toEqual({ guestTypes: [] }));
  expect(sheetsStore.getState().showAbandonCartPrompt).toBe(true);
});

test('after a lost answer it can be sent again; a refusal keeps all that was entered', async () => {
  // With an active cart offer there is nothing to suggest after sending.
  const { navigation, marketplace, routeName } = await open(({ world }) =>
    cartOffersOf(world).set(Number(POOL), { ...USUAL_OFFER, isActive: true }),
  );
  await write('The water is warm!');
  marketplace.faults.lose({ operation: 'sendGroupMessage', times: 1 });
  await press('Send message');
  await screen.findByText(UNCERTAIN);
  // The lost answer cleared nothing, so the same draft can be sent by pressing again.
  await press('Send message');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // Nothing to suggest: guests who leave the checkout get an offer already.
  expect(sheetsStore.getState().showAbandonCartPrompt).toBe(false);

  await act(async () => navigation.navigate('FansChooseAudience', { listingId: POOL }));
  // A second message to the same fans right after the first is refused by the sandbox, with words
  // of its own that the toast shows.
  await write('One more thing');
  await press('Send message');
  await screen.findByText(/once a week/);
  // A refusal returns before the leaving and the clearing, so the step, the text and the code are
  // all still there.
  expect(routeName()).toBe('FansPromoMessage');
  expect(screen.getByLabelText('Your message')).toHaveProp('value', 'One more thing');
  expect(messageTo(POOL)(fansStoreStore.getState()).promoCode?.name).toBe('H-SUNNY15');
});

test('the rules allow what the message can hold, and nobody is offered what they may have', async () => {
  sheetsStore.setState({ showFansMessageIntro: true });
  // The host does have the offer, but the query for it fails. The settings stay undefined, which
  // must not be taken for lacking it.
  const { routeName } = await open(({ faults, world }) => {
    cartOffersOf(world).set(Number(POOL), { ...USUAL_OFFER, isActive: true });
    faults.fail({ operation: 'listingAbandonedCartSettingsQuery' });
  });
  const { children: rule } = (await screen.findByText(/^Keep announcements to/)).props;
  await press('Got it');
  await write('The water is warm!');
  // The number is read out of the rule's text, so changing either the rule or the limit alone
  // breaks this test.
  expect(screen.getByLabelText('Your message')).toHaveProp('maxLength', Number(/\d+/.exec(rule)));
  await press('Send message');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  expect(sheetsStore.getState().showAbandonCartPrompt).toBe(false);
});

test('a late answer leaves the next message as it is', async () => {
  const { navigation, marketplace } = await open();
  await write('The water is warm!');
  // The answer is held back until the faults are cleared, which leaves time to begin another
  // message.
  marketplace.faults.stall({ operation: 'sendGroupMessage' });
  await press('Send message');
  const next = { name: 'FansChooseAudience', params: { listingId: POOL } } as const;
  // Replaces the whole stack, so the step that sent the message is gone and the first step mounts
  // anew.
  await act(async () => navigation.resetRoot({ index: 0, routes: [next] }));
  // The new preselection has to be in the store before the old answer arrives, or there would be
  // nothing to protect.
  await screen.findByRole('checkbox', { name: /^Followers/, checked: true });
  marketplace.faults.clear();
  await screen.findByText(/^You sent a promo code to/);
  expect(screen.getByRole('checkbox', { name: /^Followers/ })).toBeChecked();
});

test('fans and codes that did not load are neither none nor sent to', async () => {
  // Fails once only, so that the retry succeeds.
  const { marketplace } = await open(({ faults }) => faults.fail({ operation: 'getFans', times: 1 }));
  await screen.findByText('We couldn’t load your fans.');
  // No groups have been preselected without counts, so there is nobody to continue with.
  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled();
  await press('Try again');
  await screen.findByRole('checkbox', { name: /^Leads/, checked: true });

  // Set between the steps: the codes are first asked for when the second step opens.
  marketplace.faults.fail({ operation: 'listingPromocodes', times: 1 });
  await press('Continue');
  await screen.findByText('We couldn’t load your promo codes.');
  await press('Try again');
  await screen.findByRole('checkbox', { name: /H-SUNNY15/ });
});

test('only codes that are worth a message are offered, and one that is used up meanwhile is not sent', async () => {
  const now = Date.now();
  const { navigation, marketplace, client } = await open(({ world }) => {
    const add = (code: string, percentOff: number, hours: number) =>
      addCode(world, listingById(world, Number(POOL)), {
        code,
        percentOff,
        redeemBy: new Date(now + hours * 3_600_000),
        maxRedemptions: 5,
      });
    // The first two each miss one condition: 5 percent is too little, and 71 hours fall short of
    // three days, which are 72. The third has 10 percent and 73 hours, and just passes both.
    add('H-SMALL', 5, 200);
    add('H-SHORT', 20, 71);
    add('H-ENOUGH', 10, 73);
  });
  await press('Continue');
  const offered = await screen.findAllByRole('checkbox', { name: /H-/ });
  // H-ENOUGH and two codes that the sandbox has for this listing.
  expect(offered).toHaveLength(3);
  await press(/H-ENOUGH/, 'checkbox');
  // Choosing the code that is already chosen must lead on to the last step again.
  await act(async () => navigation.goBack());
  await press(/H-ENOUGH/, 'checkbox');
  fireEvent.changeText(await screen.findByLabelText('Your message'), 'Last call');
  expect(screen.getByRole('button', { name: 'Send message' })).toBeEnabled();

  const { world } = marketplace;
  // Far beyond the 5 redemptions allowed for H-ENOUGH, so each code of the listing is used up.
  for (const code of codesOf(world, listingById(world, Number(POOL)))) code.timesRedeemed = 999;
  // The last step is open and holds the code in its draft; only the refetched list can tell it
  // that the code is no longer valid.
  await act(async () => refetchOpenQueries(client, [listingPromoCodesQuery]));
  await screen.findByText('This promo code can no longer be used.');
  expect(screen.getByRole('button', { name: 'Send message' })).toBeDisabled();
});

test('a message waits for its own listing until it is sent', async () => {
  const { navigation, routeName } = await open(({ world }) => {
    const redeemBy = new Date(Date.now() + 200 * 3_600_000);
    const code = { code: 'H-COURT', percentOff: 20, redeemBy, maxRedemptions: 5 };
    addCode(world, listingById(world, Number(COURT)), code);
  });
  const field = () => screen.findByLabelText('Your message');
  await write('The water is warm!');
  // Going back unmounts the last step, so the text can only return from the store.
  await act(async () => navigation.goBack());
  await press(/H-SUNNY15/, 'checkbox');
  expect(await field()).toHaveProp('value', 'The water is warm!');

  // Starts over from the host's view, with none of the earlier steps left in the stack. The
  // pattern fits the code of either listing, as each offers just one of the two.
  const begin = async (listingId: string) => {
    await act(async () => navigation.resetRoot({ index: 0, routes: [{ name: 'HostView' }] }));
    await act(async () => navigation.navigate('FansChooseAudience', { listingId }));
    await press('Continue');
    await press(/H-(SUNNY15|COURT)/, 'checkbox');
  };
  // The other listing starts with an empty text, while the first one's draft waits untouched.
  await begin(COURT);
  expect(await field()).toHaveProp('value', '');
  await begin(POOL);
  expect(await field()).toHaveProp('value', 'The water is warm!');

  await press('Send message');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // Sending has cleared the text, so the next message to the same listing begins empty.
  await begin(POOL);
  expect(await field()).toHaveProp('value', '');
});

test('each message keeps its steps, its fans and its code while another is written on top of it', async () => {
  const { navigation, sent, routeName } = await open(({ world }) => {
    const redeemBy = new Date(Date.now() + 200 * 3_600_000);
    const code = { code: 'H-COURT', percentOff: 20, redeemBy, maxRedemptions: 5 };
    addCode(world, listingById(world, Number(COURT)), code);
  });
  const routes = () => navigation.getRootState()?.routes ?? [];
  // The two listings get different choices, so that one leaking into the other would show in the
  // requests.
  await press(/^One timers/, 'checkbox');
  await write('The water is warm!');
  await act(async () => navigation.goBack());
  // The host's view and the first two steps of the pool's message, which are to stay beneath the
  // other one.
  const covered = routes();

  await act(async () => navigation.navigate('FansChooseAudience', { listingId: COURT }));
  await press(/^Followers/, 'checkbox');
  await press('Continue');
  await press(/H-COURT/, 'checkbox');
  // Opening the first step for another listing adds it on top instead of returning to the one
  // already open, so exactly three routes lie above.
  expect(routes().slice(0, -3)).toEqual(covered);
  fireEvent.changeText(await screen.findByLabelText('Your message'), 'The court is dry!');
  await press('Send message');
  // Leaving takes away the court's steps alone and uncovers the pool's promo code step.
  await waitFor(() => expect(routes()).toEqual(covered));

  await press(/H-SUNNY15/, 'checkbox');
  expect(await screen.findByLabelText('Your message')).toHaveDisplayValue('The water is warm!');
  await press('Send message');
  await waitFor(() => expect(routeName()).toBe('HostView'));
  // In the order of sending, the court first. The pool still goes without one timers, and the
  // press on Followers for the court hasn't touched its groups.
  expect(sent('sendGroupMessage').map(({ variables }) => variables.data)).toEqual([
    expect.objectContaining({ pool_id: COURT, message: 'The court is dry!' }),
    expect.objectContaining({
      pool_id: POOL,
      group_types: ['guest_leads', 'repeat_guests', 'abandoned_carts'],
    }),
  ]);
});

test('who comes back to a message that went out meanwhile chooses whom to write to next', async () => {
  const { navigation, marketplace, routeName } = await open();
  await write('The water is warm!');
  marketplace.faults.stall({ operation: 'sendGroupMessage' });
  await press('Send message');
  // Covers the waiting step without removing it, so it is no longer in front when the answer
  // comes.
  await act(async () => navigation.navigate('FansChooseAudience', { listingId: COURT }));
  marketplace.faults.clear();
  await screen.findByText(/^You sent a promo code to/);
  // Back on the last step of the sent message, whose choice has been cleared; a way to choose fans
  // is offered there.
  await act(async () => navigation.goBack());
  await press('Choose fans');
  await waitFor(() => expect(routeName()).toBe('FansChooseAudience'));
  // The pool from the route, not the court, which is still the selected listing.
  expect(navigation.getCurrentRoute()?.params).toEqual({ listingId: POOL });
});
