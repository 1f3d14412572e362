/*
 * Follows what greets a guest on Home: the question about their place, then the sheets one after
 * another, and the launch screen that has to go whatever happens. The real sheets are replaced by
 * buttons and the location check by a function each test supplies, so the tests control every
 * answer. A real navigator holds the screens, because whether Home is covered decides what may
 * appear. Time is faked and moves only when a test says so.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { QueuedSheetProps } from '@/components/sheet/queue/SheetQueue';
import { hideSplashAfterPaint } from '@/core/navigation/hideSplashAfterPaint';
import type { RootRoutes } from '@/core/navigation/routes';
import { checkUserLocationStatus, type LocationStatus } from '@/domain/user-location/checkUserLocationStatus';
import { GuestOnLoadSheetsResolver } from './GuestOnLoadSheetsResolver';

jest.mock('@/core/navigation/hideSplashAfterPaint');
jest.mock('@/domain/user-location/checkUserLocationStatus');
// Jest lifts these calls above the imports. Their factories may use mockSheet because its name
// begins with mock and a function declaration is hoisted.
jest.mock('./LagunexPremiumOneTime', () => ({ LagunexPremiumOneTime: mockSheet('membership') }));
jest.mock('@/screens/App/reviews/PostBookingReview', () => ({ PostBookingReview: mockSheet('review') }));
jest.mock('./PromotionUnlockedBottomSheet', () => ({ PromotionUnlockedBottomSheet: mockSheet('promotion') }));

/** One that breaks its word and reports twice. */
function mockSheet(name: string) {
  // Loaded in here because the factories can run before this module's own imports are ready.
  const { Button } = jest.requireActual('korvane');
  return ({ onDismiss }: QueuedSheetProps) => (
    <Button
      onPress={() => {
        // The second report must not count: after membership the test expects review, not
        // promotion.
        onDismiss();
        onDismiss();
      }}
    >
      {name}
    </Button>
  );
}

const KNOWN: LocationStatus = { promptUser: false, locationPermission: 'granted' };
const UNKNOWN: LocationStatus = { promptUser: true, locationPermission: 'denied' };

const Stack = createNativeStackNavigator();
const Blank = () => null;

/**
 * Mounts the resolver as the first screen, with blank ones for the question and for a page that
 * covers Home. A visitor is rendered without the as option.
 */
async function openHome(check: () => Promise<LocationStatus>, who: 'guest' | 'visitor' = 'guest') {
  jest.mocked(checkUserLocationStatus).mockImplementation(check);
  const { navigation } = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="GuestView" component={GuestOnLoadSheetsResolver} />
      {['UserLocation', 'PoolDetailsLong'].map((name) => (
        <Stack.Screen key={name} name={name} component={Blank} />
      ))}
    </Stack.Navigator>,
    { as: who === 'guest' ? who : undefined },
  );
  // Moves no time, but lets a check that has already settled take effect.
  await pass(0);
  return {
    route: () => navigation.getCurrentRoute()?.name,
    prompt: () => navigation.getCurrentRoute()?.params as RootRoutes['UserLocation'],
    leave: () => act(() => navigation.navigate('PoolDetailsLong', { poolId: '1' })),
    goBack: () => act(() => navigation.goBack()),
  };
}

/**
 * The async form lets promises settle between timers, which the plain one would not.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * A query by role passes over hidden elements, so a sheet under another screen is not listed.
 */
const sheets = () =>
  ['membership', 'review', 'promotion'].filter((name) => screen.queryByRole('button', { name }));
const dismiss = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.mocked(hideSplashAfterPaint).mockClear();
});

test('one sheet after another, and the next only once the guest is on Home again', async () => {
  const { leave, goBack } = await openHome(async () => KNOWN);
  expect(hideSplashAfterPaint).toHaveBeenCalled();
  expect(sheets()).toEqual(['membership']);

  dismiss('membership');
  expect(sheets()).toEqual(['review']);

  // Taken before leaving, since a query by role would not find the button once Home is covered.
  const late = screen.getByRole('button', { name: 'review' });
  leave();
  fireEvent.press(late);
  // Hidden elements are included here. Otherwise a promotion sheet that opened too early under the
  // other screen would go unnoticed.
  expect(screen.queryByText('promotion', { includeHiddenElements: true })).toBeNull();
  goBack();
  expect(sheets()).toEqual(['promotion']);

  dismiss('promotion');
  expect(sheets()).toEqual([]);
});

test('a location check that fails or hangs keeps neither the launch screen nor the sheets', async () => {
  await openHome(() => Promise.reject(new Error('No such permission')));
  expect(hideSplashAfterPaint).toHaveBeenCalled();
  expect(sheets()).toEqual(['membership']);
  await screen.unmountAsync();
  jest.mocked(hideSplashAfterPaint).mockClear();

  // This promise never settles, so only a time limit can let the app go on.
  await openHome(() => new Promise(() => {}));
  expect(hideSplashAfterPaint).not.toHaveBeenCalled();
  await pass(2000);
  expect(hideSplashAfterPaint).toHaveBeenCalled();
  // Seven seconds in all, by which time the sheets have stopped waiting for the check too.
  await pass(5000);
  expect(sheets()).toEqual(['membership']);
});

test('a guest without a place is asked first; whoever leaves the question is asked no more', async () => {
  const first = await openHome(async () => UNKNOWN);
  expect(first.prompt().locationPermission).toBe('denied');
  first.goBack();
  // Leaving without an answer starts no sheets on this visit, however long the guest waits. On the
  // next one the question is skipped and the sheets begin at once.
  await pass(10_000);
  expect([first.route(), ...sheets()]).toEqual(['GuestView']);
  await screen.unmountAsync();

  const second = await openHome(async () => UNKNOWN);
  expect([second.route(), ...sheets()]).toEqual(['GuestView', 'membership']);
});

test('the question waits until nothing covers Home, and its answer starts the sheets', async () => {
  // Replaced by the promise's own resolve when the check is called, so the test can answer at a
  // moment of its choice.
  let answer = (_status: LocationStatus) => {};
  const { route, prompt, leave, goBack } = await openHome(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  leave();
  // The answer comes while another page covers Home, and the question must not open over that
  // page.
  await act(async () => answer(UNKNOWN));
  expect(route()).toBe('PoolDetailsLong');

  goBack();
  const { onBack } = prompt();
  // The answer alone is not enough: the question's screen still covers Home, so the sheets wait
  // for the step back.
  act(() => onBack?.());
  expect(sheets()).toEqual([]);
  goBack();
  expect(sheets()).toEqual(['membership']);
});

test('a visitor is asked for a place, and sees no sheets', async () => {
  const { route, prompt, goBack } = await openHome(async () => UNKNOWN, 'visitor');
  expect(route()).toBe('UserLocation');
  // The same steps that start the sheets for a guest must start none here.
  act(() => prompt().onBack?.());
  goBack();
  expect(sheets()).toEqual([]);
});
