/*
 * Tests the earnings screen against a sandbox marketplace, from the chart and averages to the
 * paged transactions. Most tests open the screen through a shared helper, act by role and name as
 * a host would, let things settle and then read the screen. Answers can be replaced when the
 * screen opens, while faults stall or fail an operation later on. Listings and users are changed
 * directly in their stores, which the next test of the same screen state must not rely on.
 */
import { CommonActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { comeToFront } from '@testing/comeToFront';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { LongList } from '@/components';
import { userStore } from '@/core/stores/userStore';
import { hostAnalyticsStore } from '@/domain/hosting/selected-listing/hostAnalyticsStore';
import type { HostAnalyticsRoutes } from '@/screens/App/navigation/HostAnalyticsRoutes';
import { refuse } from '../../../../../../sandbox/context';
import { type PageArgs, pageOf } from '../../../../../../sandbox/data/paging';
import { earningsOf } from '../../../../../../sandbox/earnings/earnings';
import type { MarketplaceOptions } from '../../../../../../sandbox/marketplace';
import { HostEarningsScreen } from '../HostEarningsScreen';
import { TransactionCard } from './transactions/TransactionCard';
import type { Transaction } from './transactions/transactionDocuments';

/**
 * The dates expected below hang on this moment: "Today" is July 2, 2031.
 */
const NOW = new Date('2031-07-02T19:10:00Z');
const Stack = createNativeStackNavigator<HostAnalyticsRoutes>();

// The clock is faked, but microtasks, nextTick and setImmediate stay real, so that promises can
// still settle without a timer being advanced.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

/**
 * The answers are keyed by the field they replace, such as earningsInsights or
 * completedTransactionsV2, and are either a value or a function of the variables. Faults and sent
 * go by the name of the operation instead, such as insights or getCompletedTransactions.
 */
async function open(
  initialInsightsTab?: 'Insights' | 'Transactions',
  answers: MarketplaceOptions['answers'] = {},
) {
  // new Date() reads the faked clock, so the marketplace and the app agree on the day.
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="Earnings" component={HostEarningsScreen} initialParams={{ initialInsightsTab }} />
    </Stack.Navigator>,
    { as: 'host', now: () => new Date(), answers },
  );
  await settleSheets();
  return { ...app, faults: app.marketplace.faults };
}

/**
 * getByRole throws unless exactly one element matches, so a press also proves that the control is
 * there.
 */
async function press(role: 'button' | 'combobox' | 'radio' | 'tab', name: string | RegExp) {
  fireEvent.press(screen.getByRole(role, { name }));
  await settleSheets();
}

async function choosePeriod(name: string) {
  await press('combobox', /^Period/);
  await press('radio', name);
}

type Asked = { data: { pool_id: number; period: string } };

test('the chart is of the selected listing and period alone, and tells of a pressed bar', async () => {
  // The value grows with the listing: 1500 for listing 1 and 3000 for listing 2, so a bar tells
  // whose it is. The weekly points come with June before March, while the bars are expected from
  // March to June.
  const { faults } = await open('Insights', {
    earningsInsights: ({ data: { pool_id, period } }: Asked) => ({
      summary_value: 1,
      data_points:
        period === 'WEEKLY'
          ? [
              { date: '2031-06-23', value: 250 },
              { date: '2031-03-11', value: 1500 * pool_id },
            ]
          : [{ date: '2030-01-01', value: 900 }],
    }),
  });
  // Checks the number of bars as well as their names and order; called without names, it expects
  // no bar. The pattern takes labels such as "03/11, " and "2030, ".
  const expectBars = (...names: string[]) => {
    const bars = screen.queryAllByRole('button', { name: /^(\d\d\/\d\d|\d{4}), / });
    expect(bars).toHaveLength(names.length);
    for (const [place, name] of names.entries()) expect(bars[place]).toHaveAccessibleName(name);
  };
  expectBars('2030, $900');

  // With the weekly answer held back, the yearly bar must already be gone: bars of one period may
  // not stand under the name of another.
  faults.stall({ operation: 'insights' });
  await choosePeriod('Weekly');
  expectBars();
  faults.clear();
  await settleSheets();
  expectBars('03/11, $1.5K', '06/23, $250');

  await press('button', '03/11, $1.5K');
  screen.getByText('$1.5K week of 03/11');
  // The text of the pressed bar must go at once, before the new answer, since $1.5K was earned by
  // the other listing. Once listing 2 has loaded, the same week is told again with its own $3K,
  // without another press.
  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  expect(screen.queryByText(/week of/)).toBeNull();
  await settleSheets();
  screen.getByText('$3K week of 03/11');
});

test('what did not load can be asked for again, and is no zero; what did outlasts a later failure', async () => {
  const { faults, sent } = await open();
  // The faults are set after the first listing has loaded, so it is the move to listing 2 that
  // fails. Both cards then say so, and no dollar sum may appear, not even $0.
  faults.fail({ operation: 'insights' });
  faults.fail({ operation: 'earningsSummary' });
  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  await settleSheets();
  screen.getByText('Your earnings did not load.');
  screen.getByText('Your averages did not load.');
  expect(screen.queryByText(/\$/)).toBeNull();

  faults.clear();
  // The chart and the averages have a retry of their own, so both buttons are pressed.
  for (const retry of screen.getAllByRole('button', { name: 'Try again' })) fireEvent.press(retry);
  await settleSheets();
  screen.getByTestId('barChart');
  screen.getByText('Earnings per booking');

  // The second half fails a renewal of figures that are already on screen. The count of requests
  // proves that coming back to the tab did ask again; otherwise the chart would stay for the wrong
  // reason.
  const asked = sent('insights').length;
  faults.fail({ operation: 'insights' });
  faults.fail({ operation: 'earningsSummary' });
  await press('tab', 'Transactions');
  await press('tab', 'Insights');
  expect(sent('insights').length).toBeGreaterThan(asked);
  screen.getByTestId('barChart');
  screen.getByText('Earnings per booking');
});

test('a listing without earnings has a welcome in place of the chart; a poor week keeps the way back', async () => {
  // Counts the weekly questions. One is expected at the end, so going back to the yearly chart
  // must not ask for the week again.
  let weeks = 0;
  await open('Insights', {
    // The sum is 0 in each case, so it cannot tell them apart; the data points do. Listing 1 has a
    // yearly point of value 0 and keeps its chart, and its empty week gives a plain message.
    // Listing 2 has no points in either period and gets the welcome.
    earningsInsights: ({ data: { pool_id, period } }: Asked) => {
      if (period === 'WEEKLY') weeks += 1;
      const isEmpty = pool_id === 2 || period === 'WEEKLY';
      return { summary_value: 0, data_points: isEmpty ? [] : [{ date: '2030-01-01', value: 0 }] };
    },
  });
  await choosePeriod('Weekly');
  screen.getByText('No earnings data for this period yet.');
  await choosePeriod('Yearly');
  screen.getByTestId('barChart');
  expect(weeks).toBe(1);

  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  await settleSheets();
  screen.getByText('Your first earnings will show up here');
});

test('averages stand beside what they are of, and there are none of nothing', async () => {
  await open('Insights', {
    earningsInsights: { summary_value: 0, data_points: [] },
    // Listing 2 has 0 bookings but the same amounts as listing 1, which shows that the count alone
    // takes the averages away.
    earningsSummary: ({ data: { pool_id } }: Asked) => ({
      completed_bookings: pool_id === 2 ? 0 : 3,
      earnings_per_booking: 150,
      earnings_per_hour: 50,
      average_booking_duration_hours: 3,
      earnings_per_guest: 75,
      average_guest_count: 2.4,
    }),
  });
  // Picks out titles, sums and the guest caption in the order of the screen, so a sum beside the
  // wrong title fails the comparison. The 2.4 guests are expected as 2.
  const averages = () =>
    screen.queryAllByText(/^\$\d|^Earnings per|accomodate/).map(({ props }) => props.children);
  expect(averages()).toEqual([
    'Earnings per booking',
    '$150',
    'Earnings per hour',
    '$50',
    'Earnings per guest',
    'You usually accomodate 2 guests',
    '$75',
  ]);
  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  await settleSheets();
  expect(averages()).toEqual([]);
});

test("earnings are in the currency of the host's region, whichever listing is selected", async () => {
  await open();
  const { selectedListing, setSelectedListing } = hostAnalyticsStore.getState();
  // The listing is put in Canada first, so that a sum formatted by the listing's country would
  // show as CAD even for a user in the US.
  act(() => selectedListing && setSelectedListing({ ...selectedListing, country_code: 'CA' }));

  // Reads the screen right after the change, without settling: the sums must follow the user in
  // the store at once.
  const canadianSumsIn = (country_code: string) => {
    act(() => userStore.getState().updateUser({ country_code }));
    return screen.queryAllByText(/^CAD/);
  };
  for (const tab of ['Insights', 'Transactions']) {
    await press('tab', tab);
    expect(canadianSumsIn('US')).toEqual([]);
    expect(canadianSumsIn('CA')).not.toEqual([]);
  }
});

// An answer of null is not the same as an empty list of points: it gives the message for the
// period and not the welcome, and the summary card goes altogether.
test('where the server has no figures, none are told', async () => {
  await open('Insights', { earningsInsights: null, earningsSummary: null });
  screen.getByText('No earnings data for this period yet.');
  expect(screen.queryByText('Summary')).toBeNull();
});

test('a host of several spaces reads which one the chart is of, and that the transactions are of all', async () => {
  await open();
  act(() => hostAnalyticsStore.getState().setSelectedListingId('2'));
  await settleSheets();
  screen.getByText('Jasmine Terrace Pickleball');
  await press('tab', 'Transactions');
  screen.getByText('All your spaces');

  // Leaves the host with one listing while listing 2 stays selected. Both names must go, the one
  // above the transactions and the one above the chart.
  act(() => userStore.getState().updateUser({ listing_ids: [2] }));
  expect(screen.queryByText('All your spaces')).toBeNull();
  await press('tab', 'Insights');
  expect(screen.queryByText('Jasmine Terrace Pickleball')).toBeNull();
});

test('the way to the payout account follows the user', async () => {
  await open();
  for (const [isOnboarded, name] of [
    [false, 'Connect Stripe'],
    [true, 'Manage Stripe'],
  ] as const) {
    // The button is found by its name, so a change in the store must reach its label without the
    // screen being opened again.
    act(() => userStore.getState().updateUser({ stripe_account_onboard: isOnboarded }));
    screen.getByRole('button', { name });
  }
});

describe('transactions', () => {
  // The list is found by its component and its props are read afresh on each call. The tests call
  // onEndReached themselves in place of scrolling.
  const list = () => screen.UNSAFE_getByType(LongList<Transaction>).props;
  const ids = () => (list().data ?? []).map(({ id }: Transaction) => id);

  test('come page by page, once each, and stay when the app or their tab is opened again', async () => {
    const { sent, faults, navigation } = await open('Transactions');
    // The page sizes asked for so far, in order. The list grows by asking for more from the top, 5
    // and then 10, and not for a second page of 5.
    const asked = () =>
      sent('getCompletedTransactions').map(({ variables }) => (variables as { first: number }).first);
    expect(ids()).toHaveLength(5);

    // The end is reached twice in a row, but one request may follow: the sizes are 5 and 10, with
    // no third entry.
    for (const _ of [1, 2]) list().onEndReached?.();
    await settleSheets();
    expect(asked()).toEqual([5, 10]);
    expect(new Set(ids()).size).toBe(10);

    // Both failures are spent before the button is pressed, as that single press brings the list
    // from 10 to 15.
    faults.fail({ operation: 'getCompletedTransactions', times: 2 });
    list().onEndReached?.();
    await settleSheets();
    await press('button', 'Try again');
    const shown = ids();
    expect(shown).toHaveLength(15);

    // From here on the 15 rows must stay as they are. Coming to the front costs one request, and
    // leaving for the upcoming ones and back costs one more, hence before + 1 and before + 2.
    const before = asked().length;
    await comeToFront();
    await settleSheets();
    expect(asked()).toHaveLength(before + 1);
    expect(ids()).toEqual(shown);

    for (const type of ['Upcoming', 'Completed']) await press('tab', type);
    expect(asked()).toHaveLength(before + 2);
    expect(ids()).toEqual(shown);

    // Navigates to the screen that is already open, with a tab in the parameters. The tabs must
    // follow although nothing is mounted anew.
    await press('tab', 'Insights');
    act(() =>
      navigation.dispatch(CommonActions.navigate('Earnings', { initialInsightsTab: 'Transactions' })),
    );
    await settleSheets();
    expect(screen.getByRole('tab', { name: 'Transactions' })).toBeSelected();
    expect(ids()).toEqual(shown);

    // Five more are added below, and the first 15 keep their places.
    list().onEndReached?.();
    await settleSheets();
    expect(new Set(ids()).size).toBe(20);
    expect(ids().slice(0, 15)).toEqual(shown);
  });

  test('are all there, also where one above them has gone since', async () => {
    const { marketplace } = await open('Transactions');
    const { world } = marketplace;
    // The sandbox's own reckoning serves as the expected list, newest state first taken before a
    // booking is removed.
    const earned = earningsOf(world, 2, NOW).completed.map(({ id }) => id);
    expect(ids()).toEqual(earned.slice(0, 5));
    // Removing the second moves the later ones up by one. A second page of 5 would then begin at
    // earned[6] and miss earned[5].
    world.bookings = world.bookings.filter(({ id }) => `booking-${id}` !== earned[1]);
    list().onEndReached?.();
    await settleSheets();
    // The first 11 without the removed one are 10, which is what a question for 10 from the top
    // gives.
    expect(ids()).toEqual(earned.slice(0, 11).filter((id) => id !== earned[1]));
  });

  // Two ways for a server to hold its limit: one quietly gives fewer than asked, the other answers
  // with an error. The list must get past 20 with either.
  test.each([
    ['gives only 20 at once', (first: number) => Math.min(first, 20)],
    ['refuses more than 20', (first: number) => (first > 20 ? refuse('Ask for less.') : first)],
  ])('all come, and stay, from a server that %s', async (_, limit) => {
    const earned = Array.from({ length: 43 }, (_, id) => ({ id, date: '2031-07-01', amount: 85 }));
    await open('Transactions', {
      completedTransactionsV2: ({ first, page }: PageArgs) => pageOf(earned, { first: limit(first), page }),
    });
    // At five more a round, 5 + 8 × 5 = 45 passes the 43 in eight rounds, so nine leave one to
    // spare.
    for (let end = 0; end < 9; end += 1) {
      list().onEndReached?.();
      await settleSheets();
    }
    // A renewal of the long list must not cut it back to what fits in one answer.
    await comeToFront();
    await settleSheets();
    // The sandbox gives numbers as ids, and the list holds them as strings.
    expect(ids()).toEqual(earned.map(({ id }) => String(id)));
    screen.getByText('End of list');
  });

  // Without paginatorInfo there is no total to go by, yet the rows that came must be shown.
  test('are listed, also where nobody has counted them', async () => {
    const data = [{ id: 8, date: '2031-07-01', amount: 85 }];
    await open('Transactions', { completedTransactionsV2: { data, paginatorInfo: null } });
    expect(ids()).toEqual(['8']);
  });

  test('say whose money it is, for what, of which day, and when it was or will be paid out', async () => {
    // Both cards share a planned payout on June 20. The first also has a payment on June 22, which
    // takes its place in the text; the second has a pass, whose name is told, and no booking
    // number.
    const trx = {
      amount: 85,
      date: '2031-06-18',
      swimmer_name: 'Ana R.',
      pay_out_at: '2031-06-20T19:00:00Z',
    } as Transaction;
    await renderWithApp(
      <>
        <TransactionCard trx={{ ...trx, booking_id: '12', paid_out_at: '2031-06-22T19:00:00Z' }} />
        <TransactionCard trx={{ ...trx, pass_name: 'Sunset Pass' }} />
      </>,
      { as: 'host' },
    );
    const told = screen.getAllByText(/^Ana|Pass$|^\$|Jun \d+, 2031$|^#/).map(({ props }) => props.children);
    const [stay, pass] = [
      ['Ana R.', 'Jun 18, 2031', '$85', 'Paid Jun 22, 2031', '#12'],
      ['Ana R.', 'Jun 18, 2031', 'Sunset Pass', '$85', 'Payout Jun 20, 2031'],
    ];
    expect(told).toEqual([...stay, ...pass]);
  });

  test('without a day for the payout, a host reads that it lacks a bank account, if it does', async () => {
    const trx = { amount: 85, date: '2031-06-18' } as Transaction;
    await renderWithApp(<TransactionCard trx={trx} />, { as: 'host' });
    // The missing bank account is told for a plain false alone. While the flag is undefined
    // nothing is known, so the card shows "--".
    for (const [isOnboarded, told] of [
      [false, 'No bank account yet'],
      [true, '--'],
      [undefined, '--'],
    ] as const) {
      act(() => userStore.getState().updateUser({ stripe_account_onboard: isOnboarded }));
      screen.getByText(told);
    }
  });

  // The async act also waits for what the call sets off in microtasks.
  const reachEnd = () => act(async () => list().onEndReached?.());
  // The same two requests in both orders: a longer list and a renewal, where the first is held
  // back and overtaken by the second.
  test.each([
    ['the next ones are on their way', [reachEnd, comeToFront]],
    ['they are being renewed', [comeToFront, reachEnd]],
  ])('are not lost where %s, and another question follows', async (_, [first, second]) => {
    const { faults } = await open('Transactions');
    await reachEnd();
    await settleSheets();
    // Stalls a single request, so the second one gets its answer. The list must have its 15 rows
    // by then, and the late answer to the first must change nothing when it is let through.
    faults.stall({ operation: 'getCompletedTransactions', times: 1 });
    await first?.();
    await second?.();
    await settleSheets();
    const shown = ids();
    expect(new Set(shown).size).toBe(15);
    faults.clear();
    await settleSheets();
    expect(ids()).toEqual(shown);
  });

  test('are asked for in the days on show, which begin anew for those to come', async () => {
    const { sent, faults } = await open('Transactions');
    await press('button', 'to Today');
    // Choosing June keeps the day of the month, so July 2 becomes June 2.
    fireEvent.press(screen.getByText('June'));
    await press('button', 'Confirm');
    screen.getByRole('button', { name: 'to Jun 2, 2031' });

    // The first question for upcoming transactions fails, so the retry has to ask for the same
    // days again. The range starts from today, and the June day chosen for the completed ones is
    // not carried over.
    faults.fail({ operation: 'getUpcomingTransactions', times: 1 });
    await press('tab', 'Upcoming');
    screen.getByText('Your transactions did not load.');
    await press('button', 'Try again');
    screen.getByRole('button', { name: 'from Today' });
    expect(ids()).not.toEqual([]);

    // Gives the days of each request as "start end". Comparing sets leaves aside how often a range
    // was asked for.
    const asked = (name: string) =>
      sent(name).map(({ variables }) => {
        const { start_date, end_date } = (variables as { data: Record<string, string> }).data;
        return `${start_date} ${end_date}`;
      });
    // With "to Today" the end is July 3, one day past the clock's date; the chosen June 2 is sent
    // as it is. The start stays at April 3 in both.
    expect(new Set(asked('getCompletedTransactions'))).toEqual(
      new Set(['2031-04-03 2031-07-03', '2031-04-03 2031-06-02']),
    );
    // The upcoming range begins on July 1, a day before the clock's date, and is the same for the
    // failed request and the retry.
    expect(new Set(asked('getUpcomingTransactions'))).toEqual(new Set(['2031-07-01 2031-08-01']));
  });
});
