/*
 * Runs the selector in a native stack and checks where its sheets lead and which callbacks they
 * call. `open` mounts it with three listings, 'Olive Grove' being the selected one, and returns
 * the app together with the callback mocks and `route`. The tests then move on by button name
 * through `press`, which lets the sheets settle before the next step.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderWithApp } from '@testing/renderWithApp';
import { settleSheets } from '@testing/settleSheets';
import { watchEvents } from '@testing/watchEvents';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RootStackParamList } from '@/core/navigation/routes';
import { appStore } from '@/core/stores/appStore';
import type { HostListing } from '@/domain/hosting/my-listings/myPrivateListing';
import { ListingStatus } from '@/domain/listings/ListingStatus';
import { shareSheet } from '@/platform/share';
import { ListingSelectorV2 } from './ListingSelectorV2';

const Stack = createNativeStackNavigator<RootStackParamList>();
/**
 * Shows its route's name and nothing else, as the tests only need to know which screen was
 * reached.
 */
const Elsewhere = ({ route }: { route: { name: string } }) => <Text>{route.name}</Text>;

/**
 * The cast lets a listing get by with few fields. A waitlisted one is 40 % complete and so counts
 * as unfinished; the others are at 100.
 */
const listing = (id: string, title: string, status: ListingStatus) =>
  ({
    id,
    title,
    status,
    listingType: { name: 'pool' },
    onboardingPercentageComplete: status === ListingStatus.Waitlisted ? 40 : 100,
  }) as HostListing;
const grove = listing('11', 'Olive Grove', ListingStatus.Live);
const court = listing('12', 'Fig Tree', ListingStatus.Paused);
const draft = listing('13', '', ListingStatus.Waitlisted);

/**
 * `props` are spread last and replace the defaults. A test that passes its own `onSelectListingId`
 * must check that one, since `select` is then not connected.
 */
async function open(props: Partial<Parameters<typeof ListingSelectorV2>[0]> = {}) {
  const calls = { select: jest.fn(), dismiss: jest.fn() };
  const app = await renderWithApp(
    <Stack.Navigator>
      <Stack.Screen name="HostView">
        {() => (
          <ListingSelectorV2
            listings={[grove, court, draft]}
            selectedListing={grove}
            onSelectListingId={calls.select}
            onChangeListingSheetDismissed={calls.dismiss}
            {...props}
          />
        )}
      </Stack.Screen>
      <Stack.Screen name="ListingStatus" component={Elsewhere} />
      <Stack.Screen name="Onboarding_V2_ReadyToContinue" component={Elsewhere} />
      <Stack.Screen name="Onboarding_V2_ListingType" component={Elsewhere} />
      <Stack.Screen name="Onboarding_V2_ListingSubType" component={Elsewhere} />
    </Stack.Navigator>,
    { as: 'host' },
  );
  // The navigation comes from the rendered app, so it can't be put into the store any earlier.
  act(() => appStore.setState({ onboardingV2: true, navigationRef: app.navigation }));
  await settleSheets();
  return { ...app, ...calls, route: () => app.navigation.getCurrentRoute()?.name };
}

async function press(name: string | RegExp) {
  // `getByRole` throws unless exactly one button matches, so each press also proves that the name
  // is unique at that moment.
  fireEvent.press(screen.getByRole('button', { name }));
  await settleSheets();
}

beforeEach(() => {
  // Microtasks and `nextTick` stay real, so work queued on them goes on without the fake clock
  // being advanced.
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('alone on its screen, the sheet opens at each visit, and reports only a host who leaves it without a choice', async () => {
  const { route, navigation, dismiss, select } = await open({
    listings: [draft],
    selectedListing: undefined,
    selectorOnly: true,
    autoOpenChangeListingSheet: true,
  });
  await press(/^Untitled listing/);
  expect(route()).toBe('Onboarding_V2_ReadyToContinue');
  expect(dismiss).not.toHaveBeenCalled();

  // Coming back is a new visit: the sheet opens again without a press, or there would be no
  // 'Close' to find.
  act(() => navigation.goBack());
  await settleSheets();
  await press('Close');
  // The count spans both visits, so the choice made in the first has added nothing to it.
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect(select).not.toHaveBeenCalled();
});

test("the status of a listing is changed on that listing's own screen", async () => {
  const track = watchEvents();
  const { navigation, dismiss } = await open();
  await press(/select another listing$/);
  await press('More for Fig Tree');
  await press('Change status');

  // The id is '12', from the menu's listing, although '11' is the selected one.
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'ListingStatus', params: { listingId: '12' } });
  expect(track).toHaveBeenCalledWith('hostAvailabilitySettingPressedListingStatus', { listingId: '12' });
  expect(dismiss).not.toHaveBeenCalled();
});

test('the link that a host shares is that of the listing whose menu it is', async () => {
  // Resolves at once in place of the device's share sheet, and records the message.
  const share = jest.spyOn(shareSheet, 'open').mockResolvedValue({} as never);
  await open();
  await press(/select another listing$/);
  await press('More for Fig Tree');
  await press('Share');
  expect(share.mock.lastCall?.[0].message).toMatch(/pooldetails\/12\?/);
});

test('a listing is deleted by its owner alone, who has to confirm it', async () => {
  const onDeleteListing = jest.fn();
  await open({ onDeleteListing });
  await press(/select another listing$/);
  await press('More for Untitled listing');
  await press('Delete');
  expect(onDeleteListing).not.toHaveBeenCalled();
  // The first 'Delete' was the menu's entry and this one is the alert's. Had the menu's still been
  // there, two buttons would match and the press would throw.
  await press('Delete');
  expect(onDeleteListing).toHaveBeenCalledWith('13');
});

test('another listing is begun once the unfinished ones have been offered', async () => {
  const { route } = await open();
  await press(/select another listing$/);
  // Without `onDeleteListing`, the draft has no action left and so no menu button.
  expect(screen.queryByRole('button', { name: 'More for Untitled listing' })).toBeNull();
  await press('Add new listing');
  await press('Create a new listing');
  expect(route()).toBe('Onboarding_V2_ListingSubType');
});

test('until a choice has got through, the host sees that it is on its way', async () => {
  let settle = () => {};
  // Keeps the promise open and hands its `resolve` to `settle`, so the test decides when the
  // choice gets through.
  const select = jest.fn(() => new Promise<void>((resolve) => (settle = resolve)));
  await open({ onSelectListingId: select });
  await press(/select another listing$/);
  // The `^` keeps 'More for Fig Tree' from matching too.
  await press(/^Fig Tree/);
  expect(select).toHaveBeenCalledWith('12');
  expect(screen.getByRole('button', { name: /select another listing$/ })).toBeBusy();
  await act(async () => settle());
  expect(screen.getByRole('button', { name: /select another listing$/ })).not.toBeBusy();
});
