import { CommonActions } from '@react-navigation/native';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RootNavigation } from '@/core/navigation/RootNavigation';
import { userStore } from '@/core/stores/userStore';
import { HostEarningsTabStackNavigator } from '@/screens/App/host/navigators/HostEarningsTabStackNavigator';
import { offerPopups } from '../../../../../sandbox/accounts/popups';
import { demoUser, listingById } from '../../../../../sandbox/data/lookups';

type Overview = { data: { pool_id: number; period: string } };

beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

/** Each listing has earned a thousand times its id in all, and ten times its id in a week. */
async function open() {
  const app = await renderWithApp(<HostEarningsTabStackNavigator />, {
    as: 'host',
    answers: {
      performanceOverview: ({ data: { pool_id, period } }: Overview) => ({
        views: 1090,
        bookings: 1,
        earnings: pool_id * (period === 'WEEK' ? 10 : 1000),
        repeat_guests: 0,
        unique_guests: 1,
      }),
    },
  });
  await settleSheets();
  const { faults, world } = app.marketplace;
  return {
    ...app,
    world,
    faults,
    async openFor(initialListingId: string) {
      act(() => app.navigation.dispatch(CommonActions.navigate('EarningsHome', { initialListingId })));
      await settleSheets();
    },
  };
}

const button = (name: string | RegExp) => screen.getByRole('button', { name });
const expectShown = (title: string, earnings: string) => {
  expect(button(/select another listing$/)).toHaveAccessibleName(`${title}, select another listing`);
  expect(screen.getByText(earnings)).toBeOnTheScreen();
};

async function press(name: string | RegExp) {
  fireEvent.press(button(name));
  await settleSheets();
}

async function choose(listing: string) {
  await press(/select another listing$/);
  await press(listing);
  await settleSheets();
}

const POOL = 'Olive Grove Saltwater Pool';
const COURT = 'Jasmine Terrace Pickleball';

test('figures follow the timeframe, the listing that is picked and each link, even to the same one', async () => {
  const { openFor } = await open();
  expectShown(POOL, '$1,000');
  expect(screen.getByText('1,090 views')).toBeOnTheScreen();
  expect(screen.getByText('1 booking')).toBeOnTheScreen();

  await press('Select timeframe, All time');
  fireEvent.press(screen.getByText('Last 7 days'));
  await settleSheets();
  expectShown(POOL, '$10');
  await press('Select timeframe, Last 7 days');
  fireEvent.press(screen.getByText('Cancel'));
  await settleSheets();

  await choose(COURT);
  expectShown(COURT, '$20');
  await openFor('1');
  expectShown(POOL, '$10');
  await choose(COURT);
  await openFor('1');
  expectShown(POOL, '$10');

  act(() => userStore.getState().updateUser({ country_code: 'CA' }));
  expectShown(POOL, 'CAD $10');

  await press('See transactions');
  expect(screen.getByRole('tab', { name: 'Transactions' })).toBeSelected();
});

test('a listing that does not load gives way to the former one', async () => {
  const { faults } = await open();
  faults.fail({ operation: 'performanceOverview' });
  faults.fail({ operation: 'GetListingBookabilityScore' });
  await choose(COURT);
  expectShown(POOL, '$1,000');
});

test('what did not load is no zero, and comes with a retry', async () => {
  const { faults, openFor } = await open();
  faults.fail({ operation: 'performanceOverview' });
  faults.fail({ operation: 'GetListingBookabilityScore' });
  await openFor('2');
  expect(screen.getByText('Your earnings did not load.')).toBeOnTheScreen();
  expect(screen.getByText('We could not load your Vexta score. Try again later.')).toBeOnTheScreen();
  expect(screen.queryByText(/\$/)).toBeNull();

  faults.clear();
  for (const retry of screen.getAllByRole('button', { name: 'Try again' })) fireEvent.press(retry);
  await settleSheets();
  expectShown(COURT, '$2,000');
  expect(screen.getByTestId('bookability-score')).toBeOnTheScreen();
});

test('a part of the score leads to its tips, and a tip that was followed is gone on return', async () => {
  const { world, navigation } = await open();
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  async function comeBackTo(title: string) {
    act(() => navigation.dispatch(CommonActions.navigate('EarningsLedger')));
    await settleSheets();
    Object.assign(listingById(world, 1) ?? {}, { title });
    act(() => navigation.goBack());
    await settleSheets();
  }

  await comeBackTo('Pool');
  await press('Why is this my score?');
  await press(/^Branding/);
  expect(screen.getByRole('tab', { selected: true })).toHaveAccessibleName('Branding');
  await press('Edit title');
  expect(navigate).toHaveBeenCalledWith('ManageListingTitleDescription', { listingId: '1' });

  await comeBackTo(POOL);
  expect(screen.getByText("You're all caught up. Great job!")).toBeOnTheScreen();
});

test('the score is introduced once', async () => {
  const { world, sent } = await open();
  offerPopups(world, demoUser(world, 'host').id, ['vexta_score']);
  act(() => userStore.getState().setUserPopups([{ id: '10', name: 'vexta_score', isSeen: false }]));
  await settleSheets();
  await press('Thanks!');
  expect(screen.queryByText('Meet your Vexta score')).toBeNull();
  await press('What is the Vexta score?');
  await press('Thanks!');
  expect(sent('setPopupVal')).toHaveLength(1);
});
